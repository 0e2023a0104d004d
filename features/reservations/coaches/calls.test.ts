import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { getCoaches } from './calls';
import { toCoach } from './records';

const { club, sentBy } = testInClub(startClub);

const LIST = 'GET /stakeholders_dashboard/personas-list/';

test('all active coaches are read, however many pages they fill', async () => {
  const answers = await sentBy(getCoaches);
  expect(answers[0]).toEqual([`${LIST}?user_type=Coach&is_active=true&size=100&page=1`, {}]);
  expect((await getCoaches()).length).toBeGreaterThan((answers.length - 1) * 100);

  const takeBack = club().twist(LIST, { status: 200, body: { personas: [{ id: 1 }, {}], next: 'x' } });
  expect(await getCoaches()).toHaveLength(50);
  takeBack();
  club().twist(LIST, { status: 200, body: { personas: [], next: 'x' }, times: 1 });
  expect(await sentBy(getCoaches)).toHaveLength(1);
  club().twist(LIST, { status: 404, times: 2 });
  club().twist(LIST, { status: 200, body: { personas: [{ id: 1 }], next: 'x' }, times: 1 });
  expect(await getCoaches()).toHaveLength(1);
});

test('teams may be named by their ids alone', () => {
  expect(toCoach({ id: 3, full_name: 'Omar', teams: [7, { team_id: 9 }, { name: 'U12' }] }, 0)).toEqual({
    id: '3',
    name: 'Omar',
    teams: [
      { id: '7', name: 'Team 7' },
      { id: '9', name: 'Team 9' },
    ],
  });
});
