/*
 * Checks when the actions of a sheet run, on the detail sheet and the action menu alike. One
 * shared mock records the label of each action that ran, so the order of its calls is what the
 * tests compare. Fake timers hold back the closing until a test moves them on.
 */
import '@/i18n/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { ActionMenu } from './ActionMenu';
import { DetailSheet } from './DetailSheet';
import type { SheetAction } from './actions';

const did = jest.fn();
const action = (label: string, more: Partial<SheetAction> = {}): SheetAction => ({
  label,
  onPress: () => did(label),
  ...more,
});
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Owns `visible` as a real screen would, so that `onClose` truly closes the sheet.
 */
function Sheet({ kind }: { kind: typeof DetailSheet | typeof ActionMenu }) {
  const [visible, setVisible] = useState(true);
  const Kind = kind;
  return (
    <Kind
      visible={visible}
      onClose={() => setVisible(false)}
      title="Omar"
      actions={[action('Edit'), action('Share', { keepOpen: true }), action('Pay', { disabled: true })]}
    />
  );
}

// The mock is shared, so the calls of one test would otherwise count in the next.
beforeEach(() => {
  jest.useFakeTimers();
  did.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['DetailSheet', DetailSheet],
  ['ActionMenu', ActionMenu],
])('%s closes before an action runs, and runs it once', (_, kind) => {
  render(<Sheet kind={kind} />);
  press('Pay');
  press('Share');
  // "Pay" is disabled and leaves no trace; "Share" keeps the sheet open and runs at once.
  expect(did.mock.calls).toEqual([['Share']]);
  expect(screen.getByText('Omar')).toBeOnTheScreen();

  press('Edit');
  // Still only the call from "Share": "Edit" waits for the sheet to close.
  expect(did).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(2000));
  expect(did.mock.calls).toEqual([['Share'], ['Edit']]);
  expect(screen.queryByText('Omar')).toBeNull();
});

test('an action survives the screen that its sheet was on', () => {
  const { unmount } = render(<Sheet kind={DetailSheet} />);
  press('Edit');
  unmount();
  expect(did.mock.calls).toEqual([['Edit']]);
});
