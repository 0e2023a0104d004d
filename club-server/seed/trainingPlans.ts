import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { accountOf } from './accounts';
import { coachesByTeam } from './events';
import { sampleTeam } from './people';
import { focusAreas, generatePlan, planTypes, type GeneratedPlan } from './planGenerator';
import { between, chance, pick } from './random';
import { seedTeams, type Team } from './sports';

interface PlannedExercise {
  exercise: string;
  load_intensity: string;
  repetitions: string;
  rest_period: string;
  date: string;
  order: number;
}

/** One session, as a coach has written it. */
export interface WrittenPlan {
  team_id: number;
  title: string;
  date: string;
  duration: number;
  objectives: string;
  warmup_duration: number;
  warmup_description: string;
  main_duration: number;
  cool_down_duration: number;
  cool_down_description: string;
  main_training_details: PlannedExercise[];
}

export const planStatuses = ['Pending', 'Approved', 'Rejected', 'Returned'] as const;
export type PlanStatus = (typeof planStatuses)[number];

interface Filed {
  id: number;
  requester: number;
  status: PlanStatus;
  created: string;
  updated: string;
  /** The last word of an approver. */
  decision: { by: number; at: string; reason: string } | null;
}

/** Once it is approved, it is one of the club's training plans. */
export type PlanRequest = Filed & ({ ai: false; plan: WrittenPlan } | { ai: true; plan: GeneratedPlan });

const objectives = [
  'Keep the ball under pressure and find the free player',
  'Win the ball back within five seconds',
  'Ready for the derby: set pieces and finishing',
  'رفع اللياقة قبل مباراة الجمعة',
  'Gentle start after the break',
];
const exercises: [string, string, string, string][] = [
  ['Passing drills', 'Medium', '3x10', '60s'],
  ['Sprints', 'High', '6x30 m', '90s'],
  ['Small-sided game', 'High', '4x4 min', '2 min'],
  ['Plank', 'Low', '3x40s', '30s'],
  ['Corner kicks', 'Low', '12', '15s'],
];

function writePlan(id: number, team: number, date: string): WrittenPlan {
  const text = pick(objectives, id, 411);
  const [warmup, main, coolDown] = [
    between(8, 15, id, 412),
    between(30, 60, id, 413),
    between(5, 12, id, 414),
  ];
  return {
    team_id: team,
    title: text.slice(0, 60),
    date,
    duration: warmup + main + coolDown,
    objectives: text,
    warmup_duration: warmup,
    warmup_description: 'Easy run and mobility',
    main_duration: main,
    cool_down_duration: coolDown,
    cool_down_description: pick(['Stretching', 'Walk and stretch', ''], id, 415),
    main_training_details: Array.from({ length: between(2, 4, id, 416) }, (_, order) => {
      const [exercise, load_intensity, repetitions, rest_period] = pick(exercises, id, order, 417);
      return { exercise, load_intensity, repetitions, rest_period, date, order };
    }),
  };
}

const wishOf = (id: number, team: number) => ({
  team_id: team,
  plan_type: pick([...planTypes.values()], id, 421),
  focus_areas: [...focusAreas.values()].filter((area) => (area.id + id) % 3 === 0),
  duration_weeks: between(1, 6, id, 422),
  duration_days: between(2, 4, id, 423),
  session_duration_minutes: pick([60, 75, 90], id, 424),
  custom_notes: pick(['', 'Two players come back from injury.'], id, 425),
  include_recovery_sessions: chance(id, 426) < 0.7,
  intensity_preference: 'Moderate',
});

const reasons = {
  Rejected: 'The pitch is taken all week.',
  Returned: 'Too much load two days before a match.',
};

/** How many of each: what approvers have to do stays within sight, and the approved ones fill several pages. */
const counts: Record<PlanStatus, number> = { Pending: 7, Rejected: 3, Returned: 3, Approved: 46 };

/** What coaches have asked for, the newest first. Of what isn't approved yet, the sample coach has some of each. */
export function seedPlanRequests(club: Club) {
  const now = today(club);
  const teams = [...club.data(seedTeams).values()];
  const coaches = coachesByTeam(club);
  const [coach, admin] = [accountOf('coach').id, accountOf('admin').id];
  const statuses = Object.entries(counts).flatMap(([status, count]) =>
    Array<PlanStatus>(count).fill(status as PlanStatus),
  );

  return byId(
    statuses.map((status, index): PlanRequest => {
      const id = index + 1;
      const own = status !== 'Approved' && id % 2 === 1;
      const team = own ? sampleTeam : pick<Team>(teams, id, 431).id;
      const created = `${addDays(now, -1 - index)}T${between(10, 19, id, 432)}:15:00`;
      const filed = {
        id,
        requester: own ? coach : (coaches.get(team) ?? coach),
        status,
        created,
        updated: created,
        decision:
          status === 'Pending'
            ? null
            : { by: admin, at: created, reason: status === 'Approved' ? '' : reasons[status] },
      };
      const date = addDays(now, (status === 'Approved' ? 8 : 12) - index);
      return id % 4 === 1
        ? { ...filed, ai: true, plan: generatePlan(wishOf(id, team), date) }
        : { ...filed, ai: false, plan: writePlan(id, team, date) };
    }),
  );
}

/** Who decides, in the order in which they were named. */
export const seedPlanApprovers = () => ({
  ids: [accountOf('admin').id, accountOf('supervisor').id, accountOf('moderator').id],
});
