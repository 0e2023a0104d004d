import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { plainNumber, typedPhone } from '@/core/words/digits';
import { useTranslation } from '@/i18n/useTranslation';

import { useIsStored, useUnfit } from '../FormFields';

type Read = (text: string) => string | undefined;
type Input = Pick<TextInputProps, 'keyboardType' | 'value' | 'onChangeText' | 'maxLength'>;

const readers: Partial<Record<string, Read>> = {
  'phone-pad': typedPhone,
  'number-pad': (text) => plainNumber(text, 'whole'),
  'decimal-pad': (text) => plainNumber(text, 'decimal'),
  numeric: (text) => plainNumber(text, 'decimal'),
  'numbers-and-punctuation': (text) => plainNumber(text, 'signed'),
};

interface Typing extends Pick<TextInputProps, 'value' | 'onChangeText' | 'maxLength'> {
  /** Why the text can't be sent. */
  error?: string;
  /** Whoever leaves the field sees what the text was taken for. */
  settle?: () => void;
}

/**
 * Whoever asks for a keyboard of figures gets figures: whole numbers from a "number-pad", others from a "decimal-pad",
 * those that may lie below zero from "numbers-and-punctuation", and a phone number in Western digits. The field keeps
 * what is typed, and its owner gets the plain number that it means. A text that means none is handed on as it is, and
 * keeps its form from being saved. Where there is a greatest length it is that of the number: a longer one isn't taken.
 */
export function useFigures(input: Input): Typing {
  const { t } = useTranslation();
  const { keyboardType = '', value = '', onChangeText, maxLength } = input;
  const read = readers[keyboardType];
  const isStored = useIsStored(value);
  const [typed, setTyped] = useState({ text: value, value });
  const text = typed.value === value ? typed.text : value;
  // What is stored may be a number of another kind, or words, and stays until somebody changes it.
  const isUnfit = !!read && read(text) === undefined && !isStored;
  useUnfit(isUnfit);
  if (!read) return { value, onChangeText };
  return {
    value: text,
    // With a limit of 2 the input itself would cut "12.5" to "12", which nobody has typed.
    maxLength: undefined,
    onChangeText(next) {
      const plain = read(next);
      if (plain && maxLength && plain.length > maxLength) return;
      const number = plain ?? next;
      setTyped({ text: next, value: number });
      onChangeText?.(number);
    },
    error: isUnfit ? t(keyboardType === 'number-pad' ? 'form.noWholeNumber' : 'form.noNumber') : undefined,
    settle: () => setTyped({ text: value, value }),
  };
}
