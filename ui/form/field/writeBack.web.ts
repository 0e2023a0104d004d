import type { TextInputProps } from 'react-native';

type ChangeEvent = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/**
 * Writes the text back with the cursor where it was; a browser would move it to the end, and the next digit
 * with it.
 */
export function writeBack({ target }: ChangeEvent, hold: (text: string) => string): void {
  const input = target as unknown as HTMLInputElement;
  const { value, selectionEnd } = input;
  const held = hold(value);
  if (held === value) return;
  const behind = value.length - (selectionEnd ?? value.length);
  input.value = held;
  input.setSelectionRange(held.length - behind, held.length - behind);
}
