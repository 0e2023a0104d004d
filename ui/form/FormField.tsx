import type { ReactNode } from 'react';
import { useId, useState } from 'react';
import { View } from 'react-native';

import { FieldLabel } from './FieldLabel';
import { FormHint } from './FormHint';

interface Props {
  label: string;
  required?: boolean;
  hint?: string;
  error?: string;
  /**
   * Draws the control, given whether it has the focus, how to say so, and what ties it to the line under it for
   * those who hear it.
   */
  children: (focused: boolean, setFocused: (focused: boolean) => void, described: object) => ReactNode;
}

/** Label, control, and the one line under it. */
export function FormField({ label, required, hint, error, children }: Props) {
  const [focused, setFocused] = useState(false);
  const lineId = useId();
  const line = error || hint;
  const described = {
    accessibilityHint: line,
    'aria-describedby': line ? lineId : undefined,
    'aria-invalid': error ? true : undefined,
  };
  return (
    <View>
      <FieldLabel required={required}>{label}</FieldLabel>
      {children(focused, setFocused, described)}
      <FieldLine hint={hint} error={error} id={lineId} />
    </View>
  );
}

/** An error takes the place of the hint. */
export function FieldLine({ hint, error, id }: Pick<Props, 'hint' | 'error'> & { id?: string }) {
  if (error) {
    return (
      <FormHint tone="error" id={id}>
        {error}
      </FormHint>
    );
  }
  return hint ? <FormHint id={id}>{hint}</FormHint> : null;
}
