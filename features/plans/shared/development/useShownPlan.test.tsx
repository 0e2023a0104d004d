import { waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { useShownPlan } from './useShownPlan';

const { club } = testInClub(startClub);

const subject = { playerId: '5', playerName: '', teamId: '4', weaknesses: [], createdAt: '2026-03-01' };
const own = { id: 7, team: { id: 4 }, created_at: '2026-03-01' };
const elsewhere = { ...own, id: 8, team: { id: 9 } };

test.each([
  ['its team’s', [own, elsewhere], '7', true],
  ['the only one, which is filed under another team', [elsewhere], '8', false],
  ['none of several of other teams', [elsewhere, { ...elsewhere, id: 9 }], '', false],
])('the plan that is shown is %s', async (_which, plans, planId, isCertain) => {
  club().twist('GET */player-development-plan/', { status: 200, body: plans, times: 1 });
  const { result } = renderInApp(() => useShownPlan(true, { doc: null, html: '<p>' }, 'Speed', subject));
  await waitFor(() => expect(result.current.ownTitle).toBeDefined());
  expect(result.current).toMatchObject({ planId, isCertain });
});
