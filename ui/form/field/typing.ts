import type { TextInputProps } from 'react-native';
import { Platform } from 'react-native';

import { typedNumber, typedPhone, typedSigned, typedWhole } from '@/core/words/digits';

import { writeBack } from './writeBack';

const READERS = {
  'phone-pad': typedPhone,
  'number-pad': typedWhole,
  'decimal-pad': typedNumber,
  numeric: typedNumber,
  'numbers-and-punctuation': typedSigned,
};

/** Only an iPhone has a keyboard of this name, and only Android a "numeric" one with a minus. */
const WITH_MINUS = Platform.select<TextInputProps>({
  android: { keyboardType: 'numeric' },
  web: { inputMode: 'text' },
  default: {},
});

/**
 * Whoever asks for a keyboard of figures gets figures, whatever digits and points the user's language has: whole numbers
 * from a "number-pad", others from a "decimal-pad", and those that may lie below zero from "numbers-and-punctuation".
 */
export function figures(input: TextInputProps): TextInputProps {
  const { keyboardType = '', value = '', maxLength, onChangeText } = input;
  const read = READERS[keyboardType as keyof typeof READERS];
  if (!read) return {};
  const hold = (text: string) => read(text, value).slice(0, maxLength);
  return {
    ...(keyboardType === 'numbers-and-punctuation' && WITH_MINUS),
    // It would cut a pasted number before its blanks are out.
    maxLength: undefined,
    onChange: (event) => writeBack(event, hold),
    onChangeText: (text) => onChangeText?.(hold(text)),
  };
}
