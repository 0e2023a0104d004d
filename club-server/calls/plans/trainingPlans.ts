/*
 * Shows training plan requests as plans: a list of the approved ones, a queue of the pending ones,
 * and figures for the club. The requests are the single source, and their status decides which
 * list they land in. planWriter brings written and generated plans into the same shape, a card and
 * a detail, so both lists can mix the two kinds.
 */
import { named, namedOne, page } from '../../answers';
import type { Club } from '../../club';
import { addDays } from '../../dates';
import { number } from '../../fields';
import { needs, type ClubApp, type ClubContext } from '../../http';
import { rate, sum } from '../../seed/attendanceCounts';
import { coachesByTeam } from '../../seed/events';
import { fullName, seedPeople } from '../../seed/people';
import { groupBy } from '../../seed/records';
import { seedSports, seedTeams } from '../../seed/sports';
import { planTypes } from '../../seed/planGenerator';
import { planStatuses, seedPlanRequests, type PlanRequest, type PlanStatus } from '../../seed/trainingPlans';
import { shown, shownOne } from '../../words';

/** What approvers have to decide, and the training plans that the club has from it. */
export function trainingPlanCalls(app: ClubApp, club: Club) {
  const all = () => [...club.data(seedPlanRequests).values()];
  const withStatus = (status: PlanStatus) => all().filter((request) => request.status === status);
  const teamOf = ({ plan }: PlanRequest) => club.data(seedTeams).get(plan.team_id);

  // The default for coaches is worked out when planWriter is called, so one map serves the rows
  // that the returned function writes. Calling planWriter(c) per row would rebuild the map for
  // each of them.
  const planWriter =
    (c: ClubContext, coaches = coachesByTeam(club)) =>
    (request: PlanRequest) => {
      const team = teamOf(request);
      // The team's coach comes first; a team without one falls back to whoever filed the request.
      // If the id has no person behind it, coach is undefined and drops out of the JSON.
      const coach = club.data(seedPeople).get(coaches.get(request.plan.team_id) ?? request.requester);
      const card = {
        id: request.id,
        is_ai_training_plan: request.ai,
        request_id: request.id,
        title: request.ai ? request.plan.plan_name : request.plan.title,
        status: request.status,
        status_label: shown(c, request.status),
        coach: coach && { id: coach.id, name: fullName(coach) },
        team: team && named(team),
        sport: namedOne(club.data(seedSports), team?.sport ?? null),
      };
      // Testing request.ai narrows the type of plan, which is why plan is taken out of the request
      // inside the branch. A written plan covers one day: its date is both start and end, and its
      // schedule has a single entry.
      if (!request.ai) {
        const { plan } = request;
        const phase = (duration: number, description: string) => ({ duration, description });
        return {
          card: { ...card, plan_type: null, focus_areas: [], start_date: plan.date, end_date: plan.date },
          detail: {
            overview: {
              objectives: plan.objectives,
              duration_minutes: plan.duration,
              warmup: phase(plan.warmup_duration, plan.warmup_description),
              main_duration: plan.main_duration,
              cooldown: phase(plan.cool_down_duration, plan.cool_down_description),
            },
            overall_objectives: [],
            schedule: [{ day: plan.date, sessions: plan.main_training_details }],
          },
        };
      }
      // The first day counts as part of the plan, hence the minus 1 in end_date: two weeks from
      // 2026-03-02 add 13 days and end on 2026-03-15.
      const { plan } = request;
      return {
        card: {
          ...card,
          plan_type: shownOne(c, planTypes, plan.plan_type.id),
          focus_areas: plan.focus_areas,
          start_date: plan.start_date,
          end_date: addDays(plan.start_date, plan.duration_weeks * 7 - 1),
        },
        detail: {
          overview: {
            custom_notes: plan.custom_notes,
            intensity_preference: plan.intensity_preference,
            duration_weeks: plan.duration_weeks,
            duration_days: plan.duration_days,
            include_recovery_sessions: plan.include_recovery_sessions,
          },
          overall_objectives: plan.overall_objectives,
          schedule: plan.micro_cycles,
        },
      };
    };

  app.get('/planner/dashboard-training-plans/', needs('Training Plan - List'), (c) => {
    const [sport, team] = [number(c.req.query('sport_id')), number(c.req.query('team_id'))];
    // A filter that is missing or 0 lets the plans through. With a sport given, a plan whose team
    // can't be found is left out.
    const plans = withStatus('Approved')
      .filter((request) => !team || request.plan.team_id === team)
      .filter((request) => !sport || teamOf(request)?.sport === sport)
      .sort((a, b) => b.updated.localeCompare(a.updated));
    return page(c, 'results', plans, planWriter(c));
  });

  app.get('/planner/dashboard-training-plans-approval/', needs('Training Plan - Approvals'), (c) => {
    const pending = withStatus('Pending');
    // Counted before paging, so the summary covers the whole queue and not one page: 5 pending
    // with 2 generated leave 3 manual.
    const generated = pending.filter(({ ai }) => ai).length;
    const writePlan = planWriter(c);
    const write = (request: PlanRequest) => ({
      request: {
        id: request.id,
        status: request.status,
        submitted_at: request.created,
        updated_at: request.updated,
      },
      ...writePlan(request),
    });
    const summary = {
      pending_total: pending.length,
      manual_pending: pending.length - generated,
      ai_pending: generated,
    };
    return page(c, 'results', pending, write, { summary });
  });

  app.get('/planner/dashboard-training-plans-overview/', needs('Training Plan - Overview'), (c) => {
    const approved = withStatus('Approved');
    const sportOf = (request: PlanRequest) =>
      club.data(seedSports).get(teamOf(request)?.sport ?? 0)?.name ?? null;
    // The figures use different bases. Active plans, weeks and ai_plans count approved requests,
    // while coaches and total_requests take in requests of any status. Written plans have no
    // length in weeks and add 0. Statuses come from the fixed list, so one without requests still
    // appears with count 0.
    return c.json({
      summary: {
        active_plans: approved.length,
        pending_plans: withStatus('Pending').length,
        total_weeks: sum(approved, (request) => (request.ai ? request.plan.duration_weeks : 0)),
        coaches: new Set(all().map(({ requester }) => requester)).size,
        total_requests: all().length,
        ai_plans: approved.filter(({ ai }) => ai).length,
      },
      plans_by_sport: [...groupBy(approved, sportOf)].map(([sport, own]) => ({ sport, count: own.length })),
      plans_by_status: planStatuses.map((status) => ({
        status,
        count: withStatus(status).length,
        percentage: rate(withStatus(status).length, all().length),
      })),
    });
  });
}
