import type { ReactNode } from 'react';
import { useId, useState } from 'react';
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { useNameInRow } from '@/ui/base/rowName';

import { FieldLabel } from './FieldLabel';
import { FormHint } from './FormHint';

/** What a control says of its field to those who hear it. */
export interface FieldWords {
  accessibilityHint?: string;
  'aria-describedby'?: string;
}

interface Control {
  focused: boolean;
  /** For the text input, if that is the control. */
  input: FieldWords & Pick<TextInputProps, 'accessibilityLabel' | 'onFocus' | 'onBlur'>;
  /** For any other control. */
  words: FieldWords;
}

interface Props {
  /** Without one the field stands under a heading of its owner's. */
  label?: string;
  required?: boolean;
  hint?: string;
  error?: string;
  style?: StyleProp<ViewStyle>;
  children: (control: Control) => ReactNode;
}

/** Label, control, and the one line under it, where an error takes the place of the hint. */
export function FormField({ label, required = true, hint, error, style, children }: Props) {
  const { t } = useTranslation();
  const [focused, setFocused] = useState(false);
  const [starId, lineId] = [useId(), useId()];
  const name = useNameInRow(label ?? '');
  const starred = required && !!label;
  const line = error || hint;
  const accessibilityHint = [starred && t('common.required'), line].filter(Boolean).join('. ') || undefined;
  // A browser can mark only inputs as required and as wrong.
  const marks = { 'aria-required': starred, 'aria-invalid': !!error };

  return (
    <View style={style}>
      {!!label && (
        <FieldLabel required={required} starId={starId}>
          {label}
        </FieldLabel>
      )}
      {children({
        focused,
        input: {
          ...marks,
          accessibilityLabel: label && name,
          accessibilityHint,
          'aria-describedby': line && lineId,
          onFocus: () => setFocused(true),
          onBlur: () => setFocused(false),
        },
        words: {
          accessibilityHint,
          'aria-describedby': [starred && starId, line && lineId].filter(Boolean).join(' ') || undefined,
        },
      })}
      {!!line && (
        <FormHint tone={error ? 'error' : 'muted'} id={lineId}>
          {line}
        </FormHint>
      )}
    </View>
  );
}
