import type { TextInputProps } from 'react-native';

import { typedNumber, typedPhone, typedWhole } from '@/core/digits';

import { writeBack } from './writeBack';

const READERS = {
  'phone-pad': typedPhone,
  'number-pad': typedWhole,
  'decimal-pad': typedNumber,
  numeric: typedNumber,
};

/**
 * Whoever asks for a keyboard of figures gets figures, whatever digits and points the user's language has: whole numbers
 * from a "number-pad", others from a "decimal-pad".
 */
export function figures(input: TextInputProps): TextInputProps {
  const { keyboardType = '', value = '', maxLength, onChangeText } = input;
  const read = READERS[keyboardType as keyof typeof READERS];
  if (!read) return {};
  const hold = (text: string) => read(text, value).slice(0, maxLength);
  return {
    // It would cut a pasted number before its blanks are out.
    maxLength: undefined,
    onChange: (event) => writeBack(event, hold),
    onChangeText: (text) => onChangeText?.(hold(text)),
  };
}
