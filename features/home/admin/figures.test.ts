import { startClub } from '@/club-server/testing';
import { apiClient } from '@/core/server/api';
import { asRecord } from '@/core/server/readers';
import { testInClub } from '@/data/shared/testing';
import '@/i18n/testing';

import { fetchAveragePerformance, fetchLeaderboard, fetchPlayersCount } from './calls';
import { averageOf } from './records';

const { club } = testInClub(startClub);
const answerWith = (call: string, body: unknown) =>
  club().twist(`GET /stakeholders_dashboard/${call}/`, { status: 200, body, times: 1 });

test('in spring the months before New Year come from last year’s answer', async () => {
  const figuresOf = async (year: number) => {
    const answer = await apiClient(`/stakeholders_dashboard/players-average-performance/?year=${year}`);
    return asRecord(asRecord(answer)?.performance_data) ?? {};
  };
  const [past, present] = [await figuresOf(2025), await figuresOf(2026)];
  const { labels, series } = await fetchAveragePerformance();
  expect(labels).toEqual(['Sep', 'Oct', 'Nov', 'Dec', 'Jan', 'Feb']);
  expect(series).toEqual([past.Sep, past.Oct, past.Nov, past.Dec, present.Jan, present.Feb]);
});

test('months without a figure don’t pull the average down', () => {
  expect([[0, 0, 70, 0, 80, 0], [72.25], [0, 0]].map(averageOf)).toEqual([75, 72.3, 0]);
});

test.each([
  [{ players_count: '12' }, 0],
  [{ count: 12, total: 4 }, 12],
  [{ data: { total: 7 }, message: 'ok' }, 7],
  [31, 31],
])('players counted as %j are %i', async (body, count) => {
  answerWith('players-count', body);
  expect(await fetchPlayersCount({ year: 2026 })).toEqual({ count });
});

test('the best players are found whatever the rows call them', async () => {
  answerWith('leaderboard-top-performers', {
    performers: [
      { player: { id: 7 }, full_name: 'Omar', trend: { change: -3 }, points: 90 },
      { trend: 5 },
      4,
    ],
  });
  const nobody = { id: null, name: '—', sport: '', delta: null, iconUrl: null };
  expect(await fetchLeaderboard({ year: 2026 })).toEqual([
    { id: '7', rank: 1, name: 'Omar', sport: '', score: 90, delta: -3, iconUrl: null },
    { ...nobody, rank: 2, score: 0 },
    { ...nobody, rank: 4, score: 4 },
  ]);
});
