import { waitFor } from '@testing-library/react-native';
import { authenticateAsync } from 'expo-local-authentication';
import { BackHandler, Platform } from 'react-native';

import { putForward } from '@/club-server/testDay';
import { held, startClub } from '@/club-server/testing';
import brand from '@/core/brand.json';
import { whenStill } from '@/core/dialogPlaces';
import { currentLock } from '@/core/lock/liveLock';
import { queryClient } from '@/core/server/queryClient';
import { currentSession } from '@/core/session/liveSession';
import { testInClub } from '@/data/shared/testing';

import { choosePhoto, connect, goBack, openApp, press, see, tapAgain, tapMessage, tell, type } from './phone';

const { club } = testInClub(startClub);
beforeEach(() => currentSession().refreshUser());
// Signing out waits for dialogs that are still open.
afterEach(whenStill);

const sentTo = (address: string) =>
  club()
    .requests.filter(({ path }) => path === address)
    .map(({ body }) => body);

const fillInRival = async () => {
  await press('Add match', 'Add rival');
  await type('Rival name', 'Red Star');
};

// It stays the first: only then does the app really start. For the others it is running already.
test('an expired session ends at the sign-in, also where a link opens the app', async () => {
  club().expire();
  openApp('/matches');
  await see('Session expired');
});

test('a post takes along the photo that still comes from the cloud', async () => {
  const photo = held();
  choosePhoto(photo.until);
  openApp('/news');
  await press('New post');
  await type('Title', 'Cup final');
  await type('Content', 'On Friday');
  await press('Add a photo');
  await see(/^Loading/);
  await press(/^Category/, 'Promotions', 'Publish');
  photo.release();
  await see('1/5 photos');
  await press('Publish');
  await waitFor(() => expect(sentTo('/news/add/')).toHaveLength(1));
  expect(sentTo('/news/add/')[0]).toMatchObject({ images: { name: 'photo.jpg' } });
});

test.each([
  ['message', () => tapMessage('/news')],
  ['link', () => tell('url', { url: `club-${brand.id}://news` })],
])('a tapped %s asks before it takes away what is typed, also with a list open', async (_, arrive) => {
  openApp('/matches');
  await fillInRival();
  await press(/^Sport/);
  await see('Football');
  await arrive();
  await press('Keep editing', 'Football');
  await see('Red Star');
  await press(/^Sport/);
  await see('Tennis');
  await arrive();
  await press('Discard');
  await see('Club News');
});

test('a message leads to its team, also from the sheet of another one that was chosen there', async () => {
  const sheet = '/attendance?tab=sheet&date=2026-03-12&team_id=3';
  openApp(sheet);
  await press('Team', 'Football U16');
  await see('Football U16');
  await tapMessage(sheet);
  await see('Football U18');
});

test('a double tap on "Cancel" is no answer to its question', async () => {
  openApp('/planner');
  await press('Allocations', 'Admin Schedule', 'Next week', /Extra practice before the weekend/);
  await press('Cancel this reservation');
  await tapAgain('Confirm cancelling this reservation');
  await press('Keep this reservation');
  await see('Cancel Reservation');
  expect(club().requests.filter(({ method }) => method === 'DELETE')).toEqual([]);
});

test('a notice that comes while its user taps once more is still there to be read', async () => {
  const answer = held();
  club().twist('POST /stakeholders_dashboard/court-reservations/', { after: answer.until });
  openApp('/planner');
  await press('Allocations', 'Reserve a Court', 'Football', 'Next week', /^Mon /, /^Reserve .*, free/);
  await press('Choose coach', 'Omar Farouk', 'Confirm reservation');
  await new Promise((pass) => setTimeout(pass, 500));
  answer.release();
  await tapAgain('OK');
  await see('Reserved');
});

const comeBackLater = async () => {
  jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  putForward(180_000);
  await tell('appStateDidChange', { app_state: 'active' });
};

test('the lock covers a half-filled form, which is there afterwards', async () => {
  await currentLock().setEnabled(true);
  openApp('/matches');
  await fillInRival();
  await tell('appStateDidChange', { app_state: 'background' });
  await comeBackLater();
  await see(/^Welcome back/);
  await press(/^Unlock/);
  await see('Red Star');
});

test('a screen that was opened without a line fills by itself once there is one', async () => {
  const reconnect = club().twist('*', { status: 0 });
  await connect(false);
  openApp('/news');
  await see('Try again');
  // What is still being read may find the line again by itself.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  reconnect();
  await connect(true);
  await see(/going$/);
});

if (Platform.OS === 'ios') {
  test('what is chosen in a menu shows, and so does each question', async () => {
    openApp('/members');
    await press(/^(Actions|More|Options) /, 'Edit');
    await type(/^First name/i, 'Red');
    await press('Close', 'Discard');
    await press(/^(Actions|More|Options) /, 'Edit');
    await see('Edit User');
  });

  test('a session that has expired ends while a form still comes', async () => {
    openApp('/members');
    await press(/^(Actions|More|Options) /);
    club().expire();
    await press('Edit');
    await see('Session expired');
  });

  test('a dialog that comes as the session ends is there again if its screen stays', async () => {
    openApp('/discover');
    await see('Match day');
    await press('Profile');
    club().expire();
    void currentSession().refreshUser();
    await press('OK');
    await see('Privacy policy');
  });

  test('the photo library opens from one’s enlarged photo', async () => {
    const photo = 'https://club.example/me.jpg';
    club().twist('GET /user-generals/profile/', { fields: { avatar: photo, profile_picture: photo } });
    openApp('/account');
    choosePhoto();
    await press('View photo');
    await see('Remove photo');
    await press('Change photo');
    await waitFor(() => expect(sentTo('/user-generals/update-profile/')).toHaveLength(1));
  });

  test('a message that is followed from the photo library opens its dialog once that has closed', async () => {
    const library = held();
    choosePhoto(undefined, library.until);
    openApp('/news');
    await press('New post');
    await type('Title', 'Cup final');
    await press('Add a photo');
    await tapMessage('/medical-exam-review?report=12');
    await press('Discard');
    await waitFor(() => expect(sentTo('/stakeholders_dashboard/medical-exams/reports/12/')).toHaveLength(1));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    library.release();
    await see('Your decision');
  });

  test('the basket shows once a calendar has made room for it', async () => {
    const answer = held();
    club().twist('POST /reservations/cart/', { after: answer.until });
    openApp('/facilities');
    await press(/^Courts/, /^Tennis Court/, /\d\d:00.*(Available|left)/, /Date/);
    await see('March 2026');
    const asked = club().requests.length;
    answer.release();
    // What is in view is read again once the hour is held.
    await waitFor(() => expect(club().requests.length).toBeGreaterThan(asked));
    await press('Today');
    await see('Your basket');
  });
}

if (Platform.OS === 'android') {
  test('the way back undoes one step after the other', async () => {
    const leave = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
    openApp('/');
    await press('More', /^Matches/);
    await fillInRival();
    await press(/^Sport/);
    await see('Football');
    await goBack();
    await see('Red Star');
    await goBack();
    await press('Discard');
    await see('Add New Match');
    await goBack();
    await see('Filters');
    await goBack();
    await see(/^Competitions/);
    await goBack();
    await see(/^Good morning/);
    expect(leave).not.toHaveBeenCalled();
    await goBack();
    expect(leave).toHaveBeenCalled();
  });

  test('the lock holds where the system has taken the window away meanwhile', async () => {
    await currentLock().setEnabled(true);
    const window = openApp('/matches');
    await see('Filters');
    await tell('appStateDidChange', { app_state: 'background' });
    window.unmount();
    await comeBackLater();
    openApp('/matches');
    await see(/^Welcome back/);
  });
}
