import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';

import { FieldLabel } from './FieldLabel';
import { FormHint } from './FormHint';

interface Props {
  label: string;
  required?: boolean;
  hint?: string;
  error?: string;
  /** Draws the control, given whether it has the focus and how to say so. */
  children: (focused: boolean, setFocused: (focused: boolean) => void) => ReactNode;
}

/** Label, control, and the one line under it. */
export function FormField({ label, required, hint, error, children }: Props) {
  const [focused, setFocused] = useState(false);
  return (
    <View>
      <FieldLabel required={required}>{label}</FieldLabel>
      {children(focused, setFocused)}
      <FieldLine hint={hint} error={error} />
    </View>
  );
}

/** An error takes the place of the hint. */
export function FieldLine({ hint, error }: Pick<Props, 'hint' | 'error'>) {
  if (error) return <FormHint tone="error">{error}</FormHint>;
  return hint ? <FormHint>{hint}</FormHint> : null;
}
