import { startClub } from '@/club-server/testing';
import { getTeamsByCoach } from '@/data/evaluations/coachTeams';
import { getCoachPublished } from '@/data/evaluations/published';
import { testInClub } from '@/data/shared/testing';

import { getAlerts, updateAlertStatus } from './anomalies/alerts/calls';
import { getRules, runAllDetection, runRuleDetection } from './anomalies/rules/calls';
import { getCoaches } from './coaches/calls';
import { deleteEvaluation, getEvaluation, publishEvaluation } from './evaluations/calls';
import { fieldsOf } from './evaluations/form/fields';

const { sentBy } = testInClub(startClub);
const BASE = '/stakeholders_dashboard';

test('lists ask for what is filtered, and a limit of 0 is one', async () => {
  const weak = { search: 'omar', score_min: 0, score_max: 4.99, year: 2026 };
  expect(await sentBy(() => getCoaches(2, weak))).toEqual([
    [
      `GET ${BASE}/coach-evaluations/coaches/?search=omar&score_min=0&score_max=4.99&year=2026&page=2&page_size=10`,
      {},
    ],
  ]);
  expect(await sentBy(() => getRules(true))).toEqual([
    [`GET ${BASE}/anomaly-rules/?templates_only=true`, {}],
  ]);
  expect((await getAlerts()).stats.total).toBeGreaterThan(10);
  expect(await getTeamsByCoach('2')).toContainEqual({ id: '4', name: 'Football U16' });
});

test('what is published stands on the coach’s record, and nobody deletes or edits it', async () => {
  const { items } = await getCoaches(1, { search: 'omar farouk' });
  const before = await getCoachPublished(items[0]?.id ?? '');
  expect(before.length).toBeGreaterThan(0);
  await expect(deleteEvaluation(before[0]?.id ?? '')).rejects.toThrow();
  const stored = await getEvaluation(before[0]?.id ?? '');
  expect(stored).toMatchObject({ status: 'published', coachId: '2' });
  expect(() => fieldsOf(stored)).toThrow('noActionsPublished');
});

test('writes send no more than they change', async () => {
  const window = { from_date: '2026-01-01', to_date: '2026-03-11' };
  const writes = async () => {
    await publishEvaluation('400');
    await updateAlertStatus('1', 'resolved');
    await runRuleDetection('1', window);
    await runAllDetection(window);
  };
  expect(await sentBy(writes)).toEqual([
    [`PATCH ${BASE}/coach-evaluations/400/`, { status: 'published' }],
    [`PATCH ${BASE}/anomaly-alerts/1/status/`, { status: 'resolved' }],
    [`POST ${BASE}/anomaly-rules/1/run-detection/`, window],
    [`POST ${BASE}/anomaly-rules/run-detection/`, window],
  ]);
});
