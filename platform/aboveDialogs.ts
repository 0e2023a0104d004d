import type { View } from 'react-native';

/** A phone's dialogs have a window of their own, which nothing of the app lies above. */
export function liftAboveDialogs(_view: View | null): void {}
