import type { ComponentProps } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native';
import { KeyboardAvoidingView, KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the root of the app needs around everything, for the two below. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** Keeps the field that is being written in above the keyboard. */
export function KeyboardScrollView(props: ComponentProps<typeof KeyboardAwareScrollView>) {
  return <KeyboardAwareScrollView bottomOffset={24} keyboardDismissMode="interactive" {...props} />;
}

/** Gives up the height that the keyboard takes. */
export function KeyboardRoom(props: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  // Its own padding follows the keyboard, so that of the style needs a view to itself. That one keeps the phone's bar
  // free, which the keyboard covers too.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset
      keyboardVerticalOffset={-bottom}
      style={{ flex: 1 }}
    >
      <View {...props} />
    </KeyboardAvoidingView>
  );
}
