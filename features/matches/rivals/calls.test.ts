import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import { keepFile } from '@/platform/browserFiles';

import {
  createRival,
  deleteRival,
  getRivalDetail,
  getRivals,
  getRivalsLeaderboard,
  reactivateRival,
  updateRival,
} from './calls';
import { toDeleteResult, toLeaderboard, toRival, toStanding } from './records';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
URL.createObjectURL = () => 'blob:crest';

const { sentBy } = testInClub(startClub);
const OPPONENTS = '/stakeholders_dashboard/opponents/';

test.each([
  [() => getRivals({ sport_id: '1', for_match: true }), '?sport_id=1&for_match=true'],
  [
    () => getRivalsLeaderboard({ search: 'x', sport_id: '', kind: 'Team', status: 'retired' }),
    'leaderboard/?search=x&kind=Team&status=retired',
  ],
])('rivals are asked for %#', async (read, address) => {
  expect(await sentBy(read)).toEqual([[`GET ${OPPONENTS}${address}`, {}]]);
});

test('a rival comes, changes and goes; one that has been played is retired', async () => {
  const logo = { uri: keepFile(new File(['crest'], 'crest.png')), name: 'crest.png' };
  let id = '';
  const create = async () =>
    ({ id } = await createRival({ name: ' Red Star ', notes: '', sportId: '1', logo }));
  expect(await sentBy(create)).toEqual([
    [
      `POST ${OPPONENTS}`,
      { name: 'Red Star', notes: '', sport: '1', is_active: 'true', logo: expect.anything() },
    ],
  ]);
  const edit = { name: 'Red Star', notes: ' Quick ' };
  expect(await sentBy(() => updateRival(id, edit))).toEqual([
    [`PATCH ${OPPONENTS}${id}/`, { name: 'Red Star', notes: 'Quick' }],
  ]);
  expect(await updateRival(id, { ...edit, logo: null })).toMatchObject({ logo: null, sportName: 'Football' });
  expect(await deleteRival(id)).toEqual({ deleted: true, retired: false, matches: 0 });

  const played = (await getRivalsLeaderboard({ status: 'active' })).rows[0]?.id ?? '';
  expect(await deleteRival(played)).toMatchObject({ deleted: false, retired: true });
  expect(await getRivalDetail(played)).toMatchObject({
    isActive: false,
    byTeam: expect.arrayContaining([expect.objectContaining({ name: 'Football U18' })]),
  });
  await reactivateRival(played);
  expect((await getRivals()).map((rival) => rival.id)).toContain(played);
});

test('odd answers', () => {
  expect(toRival({ opponent_id: 3, logo: '' }, 0)).toMatchObject({
    id: '3',
    name: '—',
    logo: null,
    isActive: true,
  });
  expect(toStanding({ id: 1, opponent_id: 2, is_active: false }, 0)).toMatchObject({
    id: '2',
    isActive: false,
  });
  expect(toLeaderboard([{ name: 'A' }]).totals).toMatchObject({ opponents: 0, played: 0 });
  expect(toDeleteResult(null)).toEqual({ deleted: false, retired: false, matches: 0 });
});
