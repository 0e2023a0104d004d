import type { PickedFile } from '@/core/server/files';
import { pickBoolean, pickNamed, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const SPORT_TYPES = ['Group', 'Individual'] as const;

export interface Sport extends RowId {
  name: string;
  teams: number;
  players: number;
  /** Percent. */
  coverage: number;
  /**
   * Null when no picture is named, also when the server sends empty text.
   */
  imageUrl: string | null;
  branch: string;
  /** One of `SPORT_TYPES`, or a word of the club's own. */
  type: string;
  isCompetitive: boolean;
}

/** A sport to choose, with what tells it from others of its name. */
export const sportChoice = ({ branch, ...sport }: Sport) => ({ ...sport, detail: branch });

export interface SportsSummary {
  players: number;
  teams: number;
  coaches: number;
  supervisors: number;
  sports: number;
  kpis: number;
  metrics: number;
}

/**
 * A team as its sport lists it, with less than `TeamDetail` has.
 */
export interface SportTeam extends RowId {
  name: string;
  coach: string;
  players: number;
  /** Percent; null when none was taken. */
  attendance: number | null;
  imageUrl: string | null;
}

export interface SportInput {
  name: string;
  type: string;
  isCompetitive: boolean;
  /** Null removes the icon; absent leaves it. */
  image?: PickedFile | null;
}

/**
 * Shared by sports and teams.
 */
const IMAGE_KEYS = ['icon_url', 'image_url', 'image', 'logo'];

/**
 * `position` counts from zero and the fallback id from one: the third row without an id gets '3'
 * and `noId`. Even null makes a sport, named '—' and without a type.
 */
export function toSport(row: unknown, position: number): Sport {
  // Trimmed before it is compared regardless of case, so ' group ' becomes 'Group' and a choice in
  // a form can match it. A word that isn't among `SPORT_TYPES`, such as 'Team', stays as it is.
  const type = pickString(row, ['type', 'sport_type']).trim();
  return {
    ...rowId(row, ['id', 'sport_id', 'uuid'], position + 1),
    name: pickString(row, ['name', 'sport_name', 'title'], '—'),
    teams: pickNumber(row, ['teams_count', 'teams', 'total_teams', 'team_count']),
    players: pickNumber(row, ['players_count', 'players', 'total_players']),
    coverage: pickNumber(row, ['coverage', 'coverage_percentage']),
    imageUrl: pickString(row, IMAGE_KEYS) || null,
    branch: pickNamed(row, ['branch', 'branch_name']),
    type: SPORT_TYPES.find((known) => known.toLowerCase() === type.toLowerCase()) ?? type,
    isCompetitive: pickBoolean(row, ['is_competitive', 'competitive']),
  };
}

/**
 * Expects the answer already out of its wrapping. The totals are looked up with and without
 * `total_` in their names.
 */
export function toSportsSummary(answer: unknown): SportsSummary {
  return {
    players: pickNumber(answer, ['total_players', 'players']),
    teams: pickNumber(answer, ['total_teams', 'teams']),
    coaches: pickNumber(answer, ['total_coaches', 'coaches']),
    supervisors: pickNumber(answer, ['supervisors', 'total_supervisors']),
    sports: pickNumber(answer, ['total_sports', 'sports']),
    kpis: pickNumber(answer, ['total_kpis', 'kpis']),
    metrics: pickNumber(answer, ['total_metrics', 'metrics']),
  };
}

/**
 * Attendance alone may be null, so that a team where none was taken differs from one at 0 percent.
 * Text doesn't count as a number there: '80' gives null, unless a later key such as `att` holds a
 * number.
 */
export function toSportTeam(row: unknown, position: number): SportTeam {
  return {
    ...rowId(row, ['id', 'team_id', 'uuid'], position + 1),
    name: pickString(row, ['name', 'team_name', 'title'], '—'),
    coach: pickString(row, ['coach', 'coach_name', 'trainer']),
    players: pickNumber(row, ['players_count', 'players', 'members', 'athletes']),
    attendance: pickNumberOrNull(row, ['attendance', 'attendance_rate', 'att']),
    imageUrl: pickString(row, IMAGE_KEYS) || null,
  };
}
