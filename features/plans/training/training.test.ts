import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import '@/i18n/testing';

import {
  createRequest,
  deleteRequest,
  generatePlan,
  getAddableApprovers,
  getApprovalSummary,
  getApprovers,
  getDashboardOverview,
  getManualPlan,
  getMyCoachTeams,
  getPlans,
  getPlansOverview,
  getRequests,
  getUpcomingEvents,
  setApprover,
  updateRequest,
  updateRequestStatus,
} from './calls';
import { toApproversByRole } from './records/approvers';
import { toPlanListItem } from './records/plans';
import { toPlanRequest } from './records/requests';

const { club, sentBy } = testInClub(startClub);
const REQUEST = '/planner/training-plan-request';

test.each([
  ['a status in other letters', { status: 'approved' }, { status: 'Pending' }],
  ['a kind that is only a word', { is_ai_training_plan: 'true' }, { isAi: false }],
  [
    'exercises without places',
    { training_plan: { main_training_details: [{}, { order: 7 }] } },
    { content: { exercises: [{ order: 0 }, { order: 7 }] } },
  ],
  [
    'lists that are none',
    {
      is_ai_training_plan: true,
      training_plan: { focus_areas: { id: 1, name: 'Speed' }, micro_cycles: 'x' },
    },
    { isAi: true, content: { focusAreas: [], microCycles: [], planType: null } },
  ],
  [
    'its team as a record',
    { training_plan: { team: { id: 17, name: 'Owls' } } },
    { content: { teamId: '17', teamName: 'Owls' } },
  ],
  ['nothing', null, { id: '4', noId: true, content: { title: '', exercises: [] } }],
])('a request with %s', (_what, row, request) => {
  expect(toPlanRequest(row, 4)).toMatchObject(request);
});

test('a plan is read as its card says, and keeps its kind in its id', () => {
  const detail = { overview: { duration_weeks: 2, warmup: null }, schedule: [{ weekNumber: '2', day: 'x' }] };
  expect(
    toPlanListItem({ card: { id: 3, is_ai_training_plan: true, coach: { name: 'A' } }, detail }, 0),
  ).toMatchObject({
    id: 'ai-3',
    card: { coach: '', status: '' },
    detail: { overview: { durationWeeks: 2, warmup: null }, schedule: { weeks: [{ weekNumber: 2 }] } },
  });
  expect(toPlanListItem({ card: { id: 3 }, detail }, 0)).toMatchObject({
    id: 'manual-3',
    detail: { schedule: { days: [{ day: 'x', sessions: [] }] } },
  });
});

test('roles keep their order, and one without a list is empty', () => {
  const roles = toApproversByRole({ Coach: [{ id: 7, name: 'A' }], Admin: 'nobody' });
  expect(Object.entries(roles)).toMatchObject([
    ['Coach', [{ id: '7' }]],
    ['Admin', []],
  ]);
});

const session = {
  title: 'Press',
  date: '2026-03-05',
  team_id: 4,
  duration: 60,
  objectives: 'Press',
  warmup_duration: 10,
  warmup_description: 'Run',
  main_duration: 40,
  cool_down_duration: 10,
  cool_down_description: 'Walk',
  main_training_details: [],
};

test('a request is filed, returned, changed and approved, and then it is a plan', async () => {
  expect(await sentBy(() => createRequest({ isAi: false, plan: session }))).toEqual([
    ['POST /planner/training-plan-requests/', { is_ai_training_plan: false, ...session }],
  ]);
  const { pendingTotal } = await getApprovalSummary();
  const [filed] = await getRequests({ status: 'Pending' });
  const id = filed?.id ?? '';
  expect(await sentBy(() => updateRequestStatus(id, { status: 'Returned', reason: 'Too long' }))).toEqual([
    [`PUT ${REQUEST}/${id}/status/`, { status: 'Returned', return_reason: 'Too long' }],
  ]);
  expect(await getRequests({ status: 'Returned' })).toContainEqual(
    expect.objectContaining({ id, status: 'Returned', returnReason: 'Too long' }),
  );
  expect((await getApprovalSummary()).pendingTotal).toBe(pendingTotal - 1);

  const shorter = { ...session, duration: 45 };
  expect(await sentBy(() => updateRequest(id, { isAi: false, plan: shorter }))).toEqual([
    [`PATCH ${REQUEST}/${id}/`, { training_plan: shorter }],
  ]);
  expect(await getManualPlan(id)).toMatchObject({ duration: 45, teamName: 'Football U16' });
  await updateRequestStatus(id, { status: 'Approved' });
  // Somebody still has it open as it was.
  await expect(deleteRequest(id)).rejects.toThrow('already been reviewed');
  const plans = await getPlans(1, {});
  expect(plans.nextPage).toBe(2);
  expect(plans.items[0]).toMatchObject({ id: `manual-${id}`, card: { team: 'Football U16' } });
  expect((await getPlans(1, { sport_id: '2' })).total).toBeLessThan(plans.total);
});

test('what is filed is what was generated, but for the choices', async () => {
  const { input, content } = await generatePlan({
    teamId: '4',
    planType: { id: '2', name: 'Mine' },
    focusAreas: [{ id: '3', name: 'Strength' }],
    weeks: 2,
    sessionsPerWeek: 2,
    sessionMinutes: 60,
    notes: '',
    withRecovery: false,
  });
  expect(club().requests.at(-1)?.body).toMatchObject({ plan_type_id: 2, intensity_preference: 'Moderate' });
  expect(content).toMatchObject({ durationWeeks: 2, microCycles: [{ weekNumber: 1 }, { weekNumber: 2 }] });
  const [[, filed] = []] = await sentBy(() => createRequest(input));
  expect(filed).toMatchObject({
    is_ai_training_plan: true,
    plan_type: { id: 2, name: 'Mine' },
    focus_areas: [{ id: 3, name: 'Strength' }],
  });
  expect(JSON.stringify(filed)).toContain('"reps":"8-12"');
});

test('the list of approvers is sent as a whole, as it holds at that moment', async () => {
  const before = Object.values(await getApprovers()).flat();
  const [next] = Object.values(await getAddableApprovers()).flat();
  const id = next?.id ?? '';
  const numbers = before.map((person) => Number(person.id));
  const sent = (approves: boolean) => sentBy(() => setApprover({ id, approves }));
  const update = 'PUT /planner/training-plan-approvers/update/';
  expect(await sent(true)).toContainEqual([update, { approver_ids: [...numbers, Number(id)] }]);
  expect(Object.values(await getApprovers()).flat()).toContainEqual(next);
  expect(await sent(false)).toContainEqual([update, { approver_ids: numbers }]);
});

test('the dashboard finds its figures, and who is no coach has no teams', async () => {
  const [{ quickStats, topCoaches }, { summary, byStatus }, events] = await Promise.all([
    getDashboardOverview(),
    getPlansOverview(),
    getUpcomingEvents(),
  ]);
  expect(Object.values({ ...quickStats, ...summary }).every((count) => count > 0)).toBe(true);
  expect([topCoaches.length, byStatus.length, events.length]).toEqual([5, 4, 6]);
  await expect(getMyCoachTeams()).rejects.toMatchObject({ status: 403 });
});
