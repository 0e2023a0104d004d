/*
 * Rates a player through the real hooks while the club's answers are delayed or refused. One
 * rendering holds both the read and the write, so a score can be seen in the list before the club
 * has answered.
 */
import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { queryClient } from '@/core/server/queryClient';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { usePlayerKpiMetrics, useUpdatePlayerPkmScore } from './hooks';

const { club, sentBy } = testInClub(startClub);

const [teamId, kpiId, metricId] = ['3', '1', '1'];
const PATCH = 'PATCH *';

test('ratings show at once, reach the club in their order, and go back when it refuses', async () => {
  const { result } = renderInApp(() => ({
    scores: usePlayerKpiMetrics(teamId, kpiId, metricId),
    write: useUpdatePlayerPkmScore(),
  }));
  await waitFor(() => expect(result.current.scores.data).toBeDefined());
  const player = () => result.current.scores.data?.[0];
  const { id = '', playerId = '' } = player() ?? {};
  const shows = (score: number) => waitFor(() => expect(player()?.score).toBe(score));
  const rate = (...scores: number[]) =>
    act(async () => {
      // Both ratings are made within one `act`, so 5 is asked for while the delayed 4 is still
      // underway.
      for (const score of scores) {
        result.current.write.mutate({ id, teamId, kpiId, metricId, playerId, score });
      }
    });
  const settle = () => waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0));

  const sent = await sentBy(async () => {
    // The second must not overtake the first.
    club().twist(PATCH, { after: 100, times: 1 });
    await rate(4, 5);
    await shows(5);
    await settle();
  });
  // One GET after both PATCHes: the list is read again when the last write is done, not between
  // them.
  expect(sent.map(([address]) => String(address).split(' ')[0])).toEqual(['PATCH', 'PATCH', 'GET']);
  expect(player()?.score).toBe(5);

  // The refused 3 shows while its answer is held back, then gives way to the stored 5.
  club().twist(PATCH, { after: 100, status: 400, times: 1 });
  await rate(3);
  await shows(3);
  await settle();
  await shows(5);
});
