import type { TextInputProps } from 'react-native';

type ChangeEvent = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/** Else a browser would move the cursor to the end, and the next digit would go there too. */
export function writeBack({ target }: ChangeEvent, hold: (text: string) => string): void {
  const input = target as unknown as HTMLInputElement;
  const { value, selectionEnd } = input;
  const held = hold(value);
  if (held === value) return;
  const behind = value.length - (selectionEnd ?? value.length);
  input.value = held;
  input.setSelectionRange(held.length - behind, held.length - behind);
}
