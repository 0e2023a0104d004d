import type { TextInputProps } from 'react-native';
import { Platform } from 'react-native';

import { typedPhone } from '@/core/words/digits';

import { writeBack } from './writeBack';

/** Only an iPhone has a keyboard of this name, and only Android a "numeric" one with a minus. */
const WITH_MINUS = Platform.select<TextInputProps>({
  android: { keyboardType: 'numeric' },
  web: { inputMode: 'text' },
  default: {},
});

/** A phone number has digits that everybody can read, whatever the user's keyboard types. */
export function figures(input: TextInputProps): TextInputProps {
  const { keyboardType, maxLength, onChangeText } = input;
  if (keyboardType === 'numbers-and-punctuation') return WITH_MINUS;
  if (keyboardType !== 'phone-pad') return {};
  const hold = (text: string) => typedPhone(text).slice(0, maxLength);
  return {
    // It would cut a pasted number before its blanks are out.
    maxLength: undefined,
    onChange: (event) => writeBack(event, hold),
    onChangeText: (text) => onChangeText?.(hold(text)),
  };
}
