import '@/i18n/testing';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { toStreak } from '@/data/loyalty/streak';
import { InApp, testInClub } from '@/data/shared/testing';
import { Alert } from '@/shell/uiKit';

import { CheckInButton } from './CheckInButton';
import { getCheckInPosition, LocationUnavailableError } from './location';

// No build can tell yet where the phone is.
jest.mock('./location', () => ({
  ...jest.requireActual<object>('./location'),
  LOCATION_PROVIDER_AVAILABLE: true,
  getCheckInPosition: jest.fn(),
}));

const { club } = testInClub(startClub);

const AWARDS = {
  milestones_awarded: [{ title: 'One week', bonus_points: 50 }],
  badges_awarded: [{ name: 'Bronze' }],
};

test.each([
  [
    { message: '', data: AWARDS },
    200,
    'Checked in!',
    'Milestone reached: One week (+50 pts)\nNew badge unlocked: Bronze',
  ],
  [
    { message: 'Here already', data: { ...AWARDS, already_checked_in: true } },
    200,
    'Already checked in',
    'Here already',
  ],
  [{ message: 'Too far' }, 400, 'Check-in failed', 'Too far'],
  [null, 0, 'Location needed', 'Allow location access to check in at the club.'],
])('a check-in answered with %j', async (body, status, title, text) => {
  const position = jest.mocked(getCheckInPosition);
  if (body) {
    position.mockResolvedValueOnce({ latitude: 30, longitude: 31 });
    club().twist('POST /loyalty/me/check-in/', { status, body, times: 1 });
  } else position.mockRejectedValueOnce(new LocationUnavailableError('permissionDenied'));
  position.mockClear();
  const told = jest.spyOn(Alert, 'alert');
  render(<CheckInButton streak={toStreak({})} />, { wrapper: InApp });
  const button = screen.getByRole('button', { name: 'Check in' });
  await act(async () => [1, 2].forEach(() => fireEvent.press(button)));
  expect(position).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(told).toHaveBeenLastCalledWith(title, text));
  await screen.findByRole('button', { name: 'Check in', disabled: false });
});
