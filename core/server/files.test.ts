/*
 * Uploads small files to a test club and downloads them again, so that naming, sending and sharing
 * are checked as one path. `picked` makes a local address, `stored` sends that file through
 * `uploadToBlob` and gives its address on the club, and `downloadAndShare` fetches it; the result
 * is read from the calls of the mocked `shareFile`. The servers, the coach's token and those calls
 * are shared by the tests, so a test that counts calls clears them first.
 */
import '@/i18n/testing';

import { AppState, Platform } from 'react-native';

import { startClub } from '@/club-server/testing';
import type { TestClub } from '@/club-server/testing';
import { apiClient, setAuthToken } from '@/core/server/api';
import * as config from '@/core/config';
import { currentLock } from '@/core/lock/liveLock';
import { downloadAndShare } from '@/core/server/download';
import { appendFile, filePart, uploadToBlob } from '@/core/server/files';
import { keepFile } from '@/platform/browserFiles';
import { shareFile } from '@/platform/shareFile';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
jest.mock('@/platform/shareFile', () => ({ shareFile: jest.fn(async () => true) }));

let opened = 0;
URL.createObjectURL = () => `blob:${opened++}`;

let club: TestClub;
let otherServer: TestClub;

beforeAll(async () => {
  // A finished download waits while the app is away, as a later test shows, so the app has to
  // count as active from the start.
  AppState.currentState = 'active';
  [club, otherServer] = await Promise.all([startClub(), startClub()]);
  jest.replaceProperty(config, 'API_URL', club.url);
  setAuthToken(club.tokenFor('coach'));
});

afterAll(() => Promise.all([club.close(), otherServer.close()]));

const picked = (name: string, type: string) => keepFile(new File(['content'], name, { type }));

// "IMG_0001" gets "jpg" from its type, while "scan.PDF" keeps its ending although the type says
// PNG. The plus sign in "svg+xml" fails the fallback pattern, so "logo" stays bare. "Audio/m4a;
// codecs=aac" is lowercased and cut at the semicolon only to find "m4a"; the type itself is sent
// unchanged. With neither name nor type given, both come from the local file.
test.each([
  [{ name: 'IMG_0001', type: 'image/jpeg' }, 'IMG_0001.jpg', 'image/jpeg'],
  [{ name: 'scan.PDF', type: 'image/png' }, 'scan.PDF', 'image/png'],
  [{ name: 'logo', type: 'image/svg+xml' }, 'logo', 'image/svg+xml'],
  [{ name: 'note', type: 'Audio/m4a; codecs=aac' }, 'note.m4a', 'Audio/m4a; codecs=aac'],
  [{}, 'plan.txt', 'text/plain'],
  [{ name: '  ', type: 'video/mp4' }, 'upload.mp4', 'video/mp4'],
])('a file picked as %j is sent as %s', (file, name, type) => {
  expect(filePart({ uri: picked('plan', 'text/plain'), ...file })).toMatchObject({ name, type });
});

test('a picture that is on the server already is not sent again', () => {
  const form = new FormData();
  appendFile(form, 'avatar', { uri: '' });
  appendFile(form, 'avatar', null);
  expect(form.has('avatar')).toBe(false);
});

async function stored(name: string, type: string): Promise<string> {
  return (await uploadToBlob({ uri: picked(name, type) })).url;
}

test('a file goes to the club and comes back whole', async () => {
  await downloadAndShare(await stored('week 1.csv', 'text/csv'), { dialogTitle: 'Plan' });
  expect(shareFile).toHaveBeenLastCalledWith({
    name: 'week_1.csv',
    type: 'text/csv',
    title: 'Plan',
    content: new TextEncoder().encode('content').buffer,
  });
});

test('the club keeps a file under the name that it has on the phone', async () => {
  const name = 'خطة "الأسبوع" 1.pdf';
  expect(decodeURIComponent(await stored(name, 'application/pdf'))).toMatch(new RegExp(`/${name}$`));
});

// A run of characters that can't stay becomes one underscore: "Team A: June" loses the colon and
// the space together. "Dr. Omar" still gets ".csv", since a point followed by a space begins no
// extension. The title keeps the name as it was given.
test.each([
  ['التقرير الشهري', '_.csv'],
  ['../../secret', '.._.._secret.csv'],
  ['Dr. Omar', 'Dr._Omar.csv'],
  ['..', 'file.csv'],
  ['Team A: June', 'Team_A_June.csv'],
])('a download named %s is saved as %s', async (name, saved) => {
  await downloadAndShare(await stored('export.csv', 'text/csv'), { name });
  expect(shareFile).toHaveBeenLastCalledWith(expect.objectContaining({ name: saved, title: name }));
});

test('the token goes to the club alone, and to no signed link', async () => {
  const url = await stored('export.csv', 'text/csv');
  // Only the headers of the last request count here, so a download that fails afterwards is
  // ignored.
  const sentToken = async (server: TestClub, address: string) => {
    await downloadAndShare(address).catch(() => undefined);
    return 'authorization' in (server.requests.at(-1)?.headers ?? {});
  };
  expect(await sentToken(club, url)).toBe(true);
  // Without its leading slash the path is a relative address, which still belongs to the club.
  expect(await sentToken(club, new URL(url).pathname.slice(1))).toBe(true);
  expect(await sentToken(club, `${url}?sig=abc`)).toBe(false);
  expect(await sentToken(otherServer, url.replace(club.url, otherServer.url))).toBe(false);
});

test('files that arrive while the app is away wait for its owner, and come one after the other', async () => {
  const url = await stored('injuries.csv', 'text/csv');
  const pause = () => new Promise((resolve) => setTimeout(resolve, 100));
  let closeSheet = (_shared: boolean) => {};
  const share = jest.mocked(shareFile).mockClear();
  // The first sheet stays open until `closeSheet` is called; the second call falls back to the
  // mock that succeeds at once.
  share.mockImplementationOnce(() => new Promise((resolve) => (closeSheet = resolve)));
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  AppState.currentState = 'background';
  const downloads = [downloadAndShare(url), downloadAndShare(url)];
  await pause();
  // Fetching goes on in the background; only the sharing waits.
  expect(club.requests.at(-1)?.method).toBe('GET');
  // Locked before the return, so that being active again is shown not to be enough.
  currentLock().lock();
  AppState.currentState = 'active';
  // Assigning `currentState` tells no listener, so the one registered last is called by hand.
  jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active');
  await pause();
  expect(share).not.toHaveBeenCalled();
  await currentLock().setEnabled(false);
  await pause();
  expect(share).toHaveBeenCalledTimes(1);
  closeSheet(true);
  await Promise.all(downloads);
  expect(share).toHaveBeenCalledTimes(2);
  system.restore();
});

test('an error is never saved as the document', async () => {
  // The message expected below names the type without its charset.
  const json = 'application/json; charset=utf-8';
  await expect(downloadAndShare('/files/0/plan.pdf')).rejects.toThrow('File download failed (404)');
  await expect(downloadAndShare(await stored('export.xlsx', json))).rejects.toThrow(
    'The server answered with application/json instead of the file. The export may have failed, or the session may have expired.',
  );
  await expect(downloadAndShare(await stored('picture.png', json))).resolves.toBeUndefined();
});

test('half a document is handed to nobody, even where the phone calls it whole', async () => {
  // Four bytes arrive where 1000 were announced. Each call needs a new response, because a body
  // can be read only once.
  const half = () => new Response('%PDF', { headers: { 'content-length': '1000' } });
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const client = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => half());
  jest.mocked(shareFile).mockClear();
  await expect(downloadAndShare('/plan.pdf')).rejects.toMatchObject({ status: 0 });
  await expect(apiClient('/export/')).rejects.toMatchObject({ status: 0 });
  expect(shareFile).not.toHaveBeenCalled();
  system.restore();
  client.mockRestore();
});
