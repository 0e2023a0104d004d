import { startClub } from '@/club-server/testing';
import { ApiError } from '@/core/server/api';
import { testInClub } from '@/data/shared/testing';

import { AwardStopped, createCertificate, getCertificates, getTeamRecipients } from './calls';
import { toCertificate } from './records';

const { club, sentBy } = testInClub(startClub);
const LIST = '/stakeholders_dashboard/certificate/list/';
const ALL = { search: '', sport: '', category: '', certificate_type: '', date_from: '', date_to: '' };

test('the list is asked for as it is filtered, and tells how many have been honoured', async () => {
  const read = () => getCertificates(2, { ...ALL, search: ' ali ', date_from: '2026-01-01' });
  expect(await sentBy(read)).toEqual([[`GET ${LIST}?search=ali&date_from=2026-01-01&page=2&size=10`, {}]]);
  const statistics = { total_certificates: '57', total_athletes_certified: 31, rate_percentage: '64.5' };
  club().twist(`GET ${LIST}`, { status: 200, body: { results: Array(10).fill({}), statistics }, times: 1 });
  expect(await getCertificates(1, ALL)).toMatchObject({
    total: 57,
    playersWithCerts: 31,
    rate: 64.5,
    nextPage: 2,
  });
});

test('a refused certificate stops the award, which tells who is still without one', async () => {
  const [first = '', third = ''] = (await getTeamRecipients('4')).map(({ id }) => id);
  const award = {
    sportId: '1',
    teamId: '4',
    typeId: '1',
    categoryId: '2',
    dateAwarded: '2026-03-01',
    description: ' Best goal ',
  };
  const failures: unknown[] = [];
  // Whoever isn't in the team is refused.
  const sent = await sentBy(() =>
    createCertificate({ ...award, athleteIds: [first, '1', third] }).catch((failure) =>
      failures.push(failure),
    ),
  );
  expect(sent).toEqual([
    [
      'POST /stakeholders_dashboard/certificate/create/',
      {
        athlete_id: Number(first),
        sport_id: 1,
        team_id: 4,
        type_id: 1,
        category_id: 2,
        date_certified: '2026-03-01',
        achievement_description: 'Best goal',
      },
    ],
    [expect.anything(), expect.objectContaining({ athlete_id: 1 })],
  ]);
  expect(failures).toEqual([expect.any(AwardStopped)]);
  expect(failures[0]).toMatchObject({ done: 1, left: ['1', third] });
  await expect(createCertificate({ ...award, athleteIds: ['1'] })).rejects.toBeInstanceOf(ApiError);
});

test.each([
  [
    { player: { first_name: 'Ali', last_name: 'Sabry' }, choice: 'Medal' },
    { athlete: 'Ali Sabry', type: 'Medal' },
  ],
  [{ player: null, athlete: 'Ali' }, { athlete: 'Ali' }],
  [
    { id: 3, created: '2026-03-05 10:00', date_awarded: '2026-03-04T08:00:00Z' },
    { id: '3', athlete: '—', createdAt: '2026-03-05', dateAwarded: '2026-03-04' },
  ],
])('%j is read', (row, certificate) => {
  expect(toCertificate(row, 0)).toMatchObject(certificate);
});
