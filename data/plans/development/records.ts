import type { IsoDate } from '@/core/dates/dateValues';
import { asRecord, pickId, pickNumber, pickString } from '@/core/server/readers';
import { listIn, pickDay } from '@/data/shared/readers';
import { namesOf, namesOr, numberedId, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { namesIn, toPlanPlayer } from '../player';
import type { PlanPlayer } from '../player';
import { toPlanContent } from './document';
import type { DevPlanContent } from './document';

/** A plan in the club's list, whose id isn't the one that the plan is asked for by. */
export interface DevelopmentPlanRow extends RowId, PlanPlayer, DevPlanContent {
  teamId: string;
  teams: string[];
  coaches: string[];
  weaknesses: string[];
  createdAt: IsoDate;
}

/** One of a player's plans. */
export interface DevelopmentPlanRecord extends RowId, DevPlanContent {
  title: string;
  status: string;
  /** In percent. */
  progress: number;
  teamId: string;
  teamName: string;
  weaknesses: string[];
  createdAt: IsoDate;
}

const CREATED = ['created_at', 'creation_date', 'created_datetime', 'date'];

export function toDevelopmentPlanRow(row: unknown, position: number): DevelopmentPlanRow {
  const team = asRecord(asRecord(row)?.team);
  return {
    ...rowId(row, ['id', 'plan_id', 'pk', 'uuid'], position),
    ...toPlanPlayer(row),
    ...toPlanContent(row),
    teamId: numberedId(row, 'team') || pickId(team, ['team_id'], ''),
    teams: team
      ? namesOr([], pickString(team, ['name', 'team_name']))
      : namesIn(row, ['teams', 'teams_list']),
    coaches: namesIn(team ?? row, ['coaches', 'coaches_list']),
    weaknesses: namesOr(namesIn(row, ['weaknesses', 'weakness_list']), pickString(row, ['weakness'])),
    createdAt: pickDay(row, CREATED),
  };
}

export function toDevelopmentPlan(row: unknown, position: number): DevelopmentPlanRecord {
  const team = asRecord(row)?.team;
  return {
    ...rowId(row, ['id'], position),
    ...toPlanContent(row),
    title: pickString(row, ['title']),
    status: pickString(row, ['status']),
    progress: pickNumber(row, ['progress_percent']),
    teamId: numberedId(row, 'team'),
    teamName: pickString(team, ['name']),
    weaknesses: namesOf(listIn(row, 'weaknesses'), ['name']),
    createdAt: pickDay(row, CREATED),
  };
}

/** What is known of a plan whose id isn't. */
export interface PlanMarks {
  teamId: string;
  createdAt: string;
  title: string;
}

/**
 * Which of a player's plans is meant. Null where that can't be told for certain: whoever deletes a plan must not lose
 * another one.
 */
export function planMeant(
  plans: readonly DevelopmentPlanRecord[],
  { teamId, createdAt, title }: PlanMarks,
): DevelopmentPlanRecord | null {
  const ofTeam = plans.filter((plan) => !plan.noId && (plan.teamId === teamId || plan.teamId === ''));
  const ofDay = ofTeam.filter((plan) => plan.createdAt === createdAt.slice(0, 10));
  const titled = (ofDay.length > 0 ? ofDay : ofTeam).filter((plan) => plan.title === title);
  return [ofTeam, ofDay, titled].find(({ length }) => length === 1)?.[0] ?? null;
}
