/*
 * Takes training plan requests from filing to decision, and drafts generated plans on demand. A
 * request holds either a written or a generated plan, told apart by its ai flag, and read checks
 * and picks the fields of both kinds for filing and for edits. A new or edited request is Pending;
 * the status call moves it on and records who decided and when, and an edit by the requester
 * clears that again. Generating a plan files no request: the draft goes back to the caller.
 */
import { named } from '../../answers';
import type { Club } from '../../club';
import { addDays, isDate, today } from '../../dates';
import { flag, number, numbers, sentOf, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { fullName, seedPeople } from '../../seed/people';
import { focusAreas, generatePlan, planTypes, type GeneratedPlan } from '../../seed/planGenerator';
import { roleId } from '../../seed/roles';
import { seedTeams } from '../../seed/sports';
import {
  planStatuses,
  seedPlanRequests,
  type PlanRequest,
  type PlanStatus,
  type WrittenPlan,
} from '../../seed/trainingPlans';
import { insert } from '../../table';
import { shownAll } from '../../words';

const written = [
  'team_id',
  'title',
  'date',
  'duration',
  'objectives',
  'warmup_duration',
  'warmup_description',
  'main_duration',
  'cool_down_duration',
  'cool_down_description',
  'main_training_details',
];
const generated = [
  'team_id',
  'plan_name',
  'plan_type',
  'focus_areas',
  'start_date',
  'duration_weeks',
  'duration_days',
  'session_duration_minutes',
  'intensity_preference',
  'include_recovery_sessions',
  'custom_notes',
  'overall_objectives',
  'micro_cycles',
];

/** Coaches ask for training plans, and approvers decide. */
export function planRequestCalls(app: ClubApp, club: Club) {
  const decides = needs('Training Plan - Approvals');
  const takesPart = needs('Training Plan - Approvals', 'Training Plan - List');
  const all = () => [...club.data(seedPlanRequests).values()];
  const requestOf = (c: ClubContext) =>
    found(club.data(seedPlanRequests).get(Number(c.req.param('id'))), 'request');
  const nameOf = (id: number | undefined) => {
    const person = club.data(seedPeople).get(id ?? 0);
    return person ? fullName(person) : null;
  };
  const teamOf = ({ plan }: PlanRequest) => club.data(seedTeams).get(plan.team_id);

  const writeRequest = (request: PlanRequest) => {
    const { id, ai, requester, status, created, updated, decision, plan } = request;
    // Hands out the stored decision only under the status asked for, so it fills one group of
    // fields. With status Returned, returned_by_name, returned_at and return_reason come from it,
    // and the approved and rejected fields stay null.
    const decided = (by: PlanStatus) => (status === by ? decision : null);
    return {
      id,
      is_ai_training_plan: ai,
      requester,
      requester_name: nameOf(requester),
      status,
      created_at: created,
      updated_at: updated,
      approved_by_name: nameOf(decided('Approved')?.by),
      approved_at: decided('Approved')?.at ?? null,
      rejected_by_name: nameOf(decided('Rejected')?.by),
      rejected_at: decided('Rejected')?.at ?? null,
      rejection_reason: decided('Rejected')?.reason ?? null,
      returned_by_name: nameOf(decided('Returned')?.by),
      returned_at: decided('Returned')?.at ?? null,
      return_reason: decided('Returned')?.reason ?? null,
      training_plan: { ...plan, team_name: teamOf(request)?.name ?? '' },
    };
  };

  app.get('/planner/training-plan-requests/', takesPart, (c) => {
    const status = c.req.query('status');
    const found = all().filter((request) => !status || request.status === status);
    // Update times compare as text, latest first; sorting before the split by ai leaves both lists
    // in that order.
    const newest = found.sort((a, b) => b.updated.localeCompare(a.updated));
    return c.json({
      manual_plans: newest.filter(({ ai }) => !ai).map(writeRequest),
      ai_plans: newest.filter(({ ai }) => ai).map(writeRequest),
    });
  });

  /** What was sent, once it makes a plan. */
  function read(body: Record<string, unknown>, ai: boolean): Pick<PlanRequest, 'ai' | 'plan'> {
    // A passing field yields false and a failing one its message. The keys follow the kind of
    // plan, so a complaint names the field that was sent: plan_name and start_date for a generated
    // plan, title and date for a written one.
    check({
      [ai ? 'plan_name' : 'title']: !text(ai ? body.plan_name : body.title) && blank,
      [ai ? 'start_date' : 'date']: !isDate(text(ai ? body.start_date : body.date)) && 'Enter a valid date.',
      team_id: !club.data(seedTeams).has(number(body.team_id) ?? 0) && 'Choose a team.',
    });
    return ai
      ? { ai, plan: sentOf(body, ...generated) as GeneratedPlan }
      : { ai, plan: sentOf(body, ...written) as unknown as WrittenPlan };
  }
  const now = () => club.now().toISOString();

  app.post('/planner/training-plan-requests/', takesPart, (c) => {
    const body = c.get('body');
    const [created, requester] = [now(), c.get('me').id];
    const filed = { requester, status: 'Pending', created, updated: created, decision: null } as const;
    // read runs while the argument is being built, before insert is called, so a plan refused by
    // its checks adds no row.
    const request = insert(club.data(seedPlanRequests), {
      ...filed,
      ...read(body, flag(body.is_ai_training_plan)),
    } as PlanRequest);
    return c.json({ id: request.id }, 201);
  });

  app.get('/planner/training-plan-request/:id/', takesPart, (c) => c.json(writeRequest(requestOf(c))));

  app.patch('/planner/training-plan-request/:id/', takesPart, (c) => {
    const request = requestOf(c);
    // Editing belongs to the requester; approvers can't change a plan here unless they filed it
    // themselves.
    if (request.requester !== c.get('me').id)
      refuse(403, 'You do not have permission to perform this action.');
    // Object() turns a missing training_plan into an empty object, so it fails on its fields and
    // not on reading a property of undefined. The kind comes from the stored request, so an edit
    // can't turn a written plan into a generated one.
    const plan = read(Object(c.get('body').training_plan), request.ai);
    // Going back to Pending without a decision reopens the request: a Returned plan can be decided
    // afresh once its requester has sent it again.
    Object.assign(request, plan, { status: 'Pending', updated: now(), decision: null });
    return c.json({});
  });

  app.delete('/planner/training-plan-request/:id/', decides, (c) => {
    club.data(seedPlanRequests).delete(requestOf(c).id);
    return c.json({});
  });

  app.put('/planner/training-plan-request/:id/status/', decides, (c) => {
    const request = requestOf(c);
    const body = c.get('body');
    const status = planStatuses.find((name) => name === body.status) ?? 'Pending';
    const field = { Rejected: 'rejection_reason', Returned: 'return_reason', Approved: '', Pending: '' }[
      status
    ];
    const reason = text(body[field]);
    // Only a Pending request can be decided; after an approval, a second approver gets 409 until
    // an edit puts it back to Pending.
    if (request.status !== 'Pending') refuse(409, 'This request has been reviewed already.');
    // Rejecting and returning need a reason, sent under the field name that goes with the status.
    if (field) check({ [field]: !reason && blank });
    const at = now();
    Object.assign(request, { status, updated: at, decision: { by: c.get('me').id, at, reason } });
    return c.json({});
  });

  app.post('/planner/generate-ai-training-plan/', takesPart, async (c) => {
    const body = c.get('body');
    const type = planTypes.get(number(body.plan_type_id) ?? 0);
    // Unknown ids fall out here. With ids 1 and 99, where 99 matches no focus area, the plan is
    // made for area 1; if none match, the check below complains.
    const areas = numbers(body.focus_area_ids).flatMap((id) => focusAreas.get(id) ?? []);
    const team = club.data(seedTeams).get(number(body.team_id) ?? 0);
    check({
      team_id: !team && 'Choose a team.',
      plan_type_id: !type && blank,
      focus_area_ids: !areas.length && blank,
    });
    // found also narrows team and type, which are still possibly undefined for the compiler after
    // check. One week, one day and 60 minutes stand in for missing numbers.
    const wish = {
      team_id: found(team, 'team').id,
      plan_type: found(type),
      focus_areas: areas,
      duration_weeks: number(body.duration_weeks) ?? 1,
      duration_days: number(body.duration_days) ?? 1,
      session_duration_minutes: number(body.session_duration_minutes) ?? 60,
      custom_notes: text(body.custom_notes),
      include_recovery_sessions: flag(body.include_recovery_sessions),
      intensity_preference: text(body.intensity_preference),
    };
    return c.json(generatePlan(wish, addDays(today(club), 1)));
  });

  app.get('/planner/ai-training-plan-types/', (c) => c.json({ results: shownAll(c, planTypes) }));
  app.get('/planner/ai-training-plan-focus-areas/', (c) => c.json({ results: shownAll(c, focusAreas) }));

  app.get('/planner/coach-teams/', (c) => {
    const me = c.get('me');
    if (me.role !== roleId('Coach')) refuse(403, 'You have no teams of your own.');
    return c.json(me.teams.flatMap((id) => club.data(seedTeams).get(id) ?? []).map(named));
  });
}
