import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { inGroups, toPointsConfiguration } from '../configuration/records';
import { getLeaderboard, NO_FILTERS } from './calls';
import { toTopStatistics } from './details';
import { toBoardRow } from './records';

const { sentBy } = testInClub(startClub);

test('a board is asked for by its filters', async () => {
  const filters = { ...NO_FILTERS, sports: ['3', '7'], search: '  ', min_points: '5' };
  expect(await sentBy(() => getLeaderboard('sports', 2, filters))).toEqual([
    [
      'GET /leaderboard/sports-leaderboard/?sports=["3","7"]&min_points=5&get_top_three=false&page=2&size=20',
      {},
    ],
  ]);
});

test.each([
  ['players', {}, { id: '22', noId: true, rank: 23, name: '—' }],
  ['players', { name: '', first_name: 'Ali', last_name: 'Sabry' }, { name: 'Ali Sabry' }],
  ['coaches', 'Omar', { name: 'Omar' }],
  ['coaches', { id: 4, sport: { name: 'Judo' }, points: '12.5' }, { id: '4', sport: 'Judo', points: 12.5 }],
  [
    'teams',
    { medals_breakdown: { gold: '2', silver: 1 }, total_medals: 0 },
    { medals: { total: 3, gold: 2, silver: 1, bronze: 0 } },
  ],
  [
    'sports',
    { local_points: 40 },
    { categoryBreakdown: { local: { totalPoints: 40, achievementPoints: 0 } } },
  ],
] as const)('a row of the %s is read from %j', (kind, row, standing) => {
  expect(toBoardRow(kind, row, 22)).toMatchObject(standing);
});

test('nobody leads without a name, and nobody is a figure too', () => {
  const top_player = { first_name: 'Ali', sport_name: 'Judo', total_points: '0' };
  expect(toTopStatistics({ total_players: '0', top_player, top_coach: { points: 3 } })).toEqual({
    totalPlayers: 0,
    totalSports: 0,
    topPlayer: { name: 'Ali', points: 0 },
    topSport: null,
    topCoach: null,
  });
});

test('the rules stand in groups, from near to far and from gold to bronze', () => {
  const rule = (option: string, category: string, medal?: string) =>
    toPointsConfiguration({ option, category, medal }, 0);
  const { achievement, participation } = inGroups([
    rule('Achievement', 'National', 'Silver'),
    rule('', 'Local', 'Bronze'),
    rule('Participation', 'Local', 'Gold'),
    rule('Achievement', 'Regional', 'Gold'),
    rule('Achievement', 'Local', 'Gold'),
  ]);
  expect(achievement.map(({ category, medal }) => `${category} ${medal}`)).toEqual([
    'Local Gold',
    'Local Bronze',
    'National Silver',
    'Regional Gold',
  ]);
  expect(participation).toHaveLength(1);
});
