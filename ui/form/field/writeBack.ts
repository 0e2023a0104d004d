import type { TextInputProps } from 'react-native';

type ChangeEvent = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/** Phones keep the cursor where it is when a text is changed. */
export function writeBack(_event: ChangeEvent, _hold: (text: string) => string): void {}
