import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';

/** The part of the height that a keyboard usually takes: room that is kept free while it is on its way. */
export const USUAL_KEYBOARD = 0.4;

const coveredNow = () => (KeyboardController.isVisible() ? KeyboardController.state().height : 0);

/** The height of the screen, and how much of it the keyboard covers, known as soon as it starts to move. */
export function useScreenSpace(): { height: number; keyboard: number } {
  const { height } = useWindowDimensions();
  const [keyboard, setKeyboard] = useState(coveredNow);
  useEffect(() => {
    const shown = KeyboardEvents.addListener('keyboardWillShow', (event) => setKeyboard(event.height));
    const hidden = KeyboardEvents.addListener('keyboardWillHide', () => setKeyboard(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return { height, keyboard };
}
