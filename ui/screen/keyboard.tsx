import type { ComponentProps } from 'react';
import { KeyboardAvoidingView, KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** What the root of the app needs around everything, for the two below. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** Keeps the field that is being written in above the keyboard. */
export function KeyboardScrollView(props: ComponentProps<typeof KeyboardAwareScrollView>) {
  return <KeyboardAwareScrollView bottomOffset={24} keyboardDismissMode="interactive" {...props} />;
}

/** Gives up the height that the keyboard takes. */
export function KeyboardRoom(props: ComponentProps<typeof KeyboardAvoidingView>) {
  return <KeyboardAvoidingView behavior="padding" {...props} />;
}
