/*
 * Catches the listeners that the hook adds to a mocked keyboard library and plays their events by
 * hand, to show that the reported height follows each one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';

import { useScreenSpace } from './screenSpace';

test('a dialog that opens over the keyboard has the room that it leaves', () => {
  const hears: Record<string, (event: { height: number }) => void> = {};
  jest.mocked(KeyboardEvents.addListener).mockImplementation((move, listener) => {
    hears[move] = listener as (typeof hears)[string];
    return { remove: jest.fn() } as never;
  });
  jest.mocked(KeyboardController.isVisible).mockReturnValue(true);
  jest.mocked(KeyboardController.state).mockReturnValue({ height: 300 } as never);
  const { result } = renderHook(useScreenSpace);
  // No event has come yet: this height is the hook's initial state, asked of the controller while
  // the keyboard counts as visible.
  expect(result.current.keyboard).toBe(300);

  // All that Android tells when a dialog has sent it away.
  act(() => hears.keyboardDidHide?.({ height: 0 }));
  expect(result.current.keyboard).toBe(0);
  act(() => hears.keyboardWillShow?.({ height: 280 }));
  expect(result.current.keyboard).toBe(280);
});
