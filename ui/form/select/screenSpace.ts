import { useEffect, useState } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';

/** The part of the height that a keyboard usually takes: room that is kept free while it is on its way. */
export const USUAL_KEYBOARD = 0.4;

const coveredNow = () => (KeyboardController.isVisible() ? KeyboardController.state().height : 0);

/** How far down the screen one sees now. */
export const keyboardTop = () => Dimensions.get('window').height - coveredNow();

// Android tells only afterwards that a dialog has sent the keyboard away, or let it come back.
const MOVES = ['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'] as const;

/** The height of the screen, and how much of it the keyboard covers, known as soon as it starts to move. */
export function useScreenSpace(): { height: number; keyboard: number } {
  const { height } = useWindowDimensions();
  const [keyboard, setKeyboard] = useState(coveredNow);
  useEffect(() => {
    const watches = MOVES.map((move) =>
      KeyboardEvents.addListener(move, (event) => setKeyboard(event.height)),
    );
    return () => watches.forEach((watch) => watch.remove());
  }, []);
  return { height, keyboard };
}
