/*
 * Tests the voice note's clock and button against a faked sound hook, and how the photo viewer
 * tells a tap on the photo from one on its actions. No audio is played: each case sets the state
 * that the hook returns.
 */
import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { useSound } from '@/platform/audio';

import { PhotoViewer } from './PhotoViewer';
import { VoiceNotePlayer } from './VoiceNotePlayer';

jest.mock('@/platform/audio', () => ({ useSound: jest.fn(), setAudioMode: jest.fn() }));

const [play, pause] = [jest.fn(), jest.fn()];

test.each([
  ['before it is played', { playing: false, position: 0 }, '1:05'],
  ['while it plays', { playing: true, position: 3.2 }, '0:03'],
  ['paused on its way', { playing: false, position: 40.7 }, '0:40'],
  ['past its end', { playing: true, position: 70 }, '1:05'],
  ['with a length that nobody knows', { playing: false, position: 0, duration: NaN }, '0:00'],
])('a voice note tells its time %s', (_name, state, time) => {
  // The case's state is spread last, so its NaN replaces the length of 65.9.
  jest.mocked(useSound).mockReturnValue({ loaded: true, duration: 65.9, play, pause, ...state });
  render(<VoiceNotePlayer uri="note.m4a" />);
  screen.getByText(time);
  fireEvent.press(screen.getByRole('button'));
  expect(state.playing ? pause : play).toHaveBeenCalled();
});

test('a photo closes at a tap, and stays open for its actions', () => {
  const [onClose, change, remove] = [jest.fn(), jest.fn(), jest.fn()];
  const actions = [
    { label: 'Change', icon: 'edit', onPress: change },
    { label: 'Remove', icon: 'delete', onPress: remove, disabled: true },
  ] as const;
  const viewer = (uri?: string) => (
    <PhotoViewer visible uri={uri} title="Salma" actions={actions} onClose={onClose} />
  );
  render(viewer());
  // Without an address the viewer renders nothing, even when it is visible.
  expect(screen.toJSON()).toBeNull();

  screen.rerender(viewer('https://club.test/salma.jpg'));
  fireEvent.press(screen.getByRole('button', { name: 'Change' }));
  fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
  // The disabled action doesn't fire, and neither press reaches the handler that closes the photo.
  expect([change, remove, onClose].map((action) => action.mock.calls.length)).toEqual([1, 0, 0]);
  // The dialog bears the same name.
  const [, photo] = screen.getAllByLabelText('Salma');
  // Without a second match no press happens, and the count below fails the test.
  if (photo) fireEvent.press(photo);
  expect(onClose).toHaveBeenCalledTimes(1);
});
