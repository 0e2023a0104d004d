import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import { keepFile } from '@/platform/browserFiles';

import { getAvailableTimezones, getClubConfiguration, getClubSettings, updateClubSettings } from './calls';
import { parseClubSettings } from './records';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
URL.createObjectURL = () => 'blob:picture';

const { club, sentBy } = testInClub(startClub);

test('the club’s settings change as far as they were sent', async () => {
  const before = await getClubSettings();
  const texts = { name: 'Sea Club', email: '', phone: '19000', description: 'By the sea' };
  const input = { ...texts, language: 'ar', timezone: '' };
  const address = 'PUT /stakeholders_dashboard/club-settings/';
  expect(await sentBy(() => updateClubSettings(input))).toEqual([[address, { ...texts, language: 'ar' }]]);
  const after = { ...before, ...texts, language: 'ar' };
  expect(await getClubSettings()).toEqual(after);
  expect(await getClubConfiguration()).toEqual(after);

  const logo = { uri: keepFile(new File(['content'], 'logo.png', { type: 'image/png' })) };
  expect((await updateClubSettings({ ...texts, logo })).logoUrl).toMatch(/logo\.png$/);
  expect((await updateClubSettings({ ...texts, logo: null })).logoUrl).toBe('');
});

test('settings are read under their other names', () => {
  const answer = { name: '', club_name: 'Sea Club', logo_url: 'https://x/l.png', tz: 'UTC' };
  expect(parseClubSettings(answer)).toMatchObject({
    name: 'Sea Club',
    logoUrl: 'https://x/l.png',
    timezone: 'UTC',
    email: '',
  });
});

test.each([
  ['a bare list', ['UTC', 'Asia/Dubai', '']],
  ['a named list', { timezones: ['UTC', 'Asia/Dubai'] }],
  ['records', { results: [{ value: 'UTC' }, { offset: 2 }, { tz: 'Asia/Dubai' }] }],
])('time zones come as %s', async (_form, body) => {
  club().twist('GET *', { status: 200, body, times: 1 });
  expect(await getAvailableTimezones()).toEqual(['UTC', 'Asia/Dubai']);
});
