import {
  asRecord,
  pickArray,
  pickId,
  pickNamed,
  pickNumber,
  pickString,
  unwrap,
} from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { firstGiven, namesOf, namesOr, personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** One that is still healing. */
export interface Injury extends RowId {
  /** Empty when the club doesn't name the player by an id. */
  playerId: string;
  playerName: string;
  injuryType: string;
  bodyPart: string;
  severity: string;
  status: string;
  recoveryDays: number;
  totalDays: number;
  teams: string[];
  branch: string;
  sports: string[];
}

/** How the active injuries stand. */
export interface ActiveInjuryStatistics {
  totalActive: number;
  critical: number;
  physicalTherapy: number;
  avgRecoveryDays: number;
}

export const PLAYER_IDS = ['id', 'player_id', 'user_id', 'pk'];
export const PERSON_NAMES = ['name', 'full_name', 'player_name'];
export const SPORT_NAMES = ['name', 'title', 'team_name', 'sport_name', 'label'];

export function toInjury(row: unknown, position: number): Injury {
  const given = asRecord(firstGiven(row, ['player', 'athlete', 'user']));
  const player = given ?? row;
  const [team] = pickArray(asRecord(player), ['teams', 'team']).map(asRecord);
  const progress = asRecord(asRecord(row)?.recovery_progress);
  const days = (inProgress: Keys, inRow: Keys) =>
    progress ? pickNumber(progress, inProgress) : pickNumber(row, inRow);
  const sports = namesOf(pickArray(asRecord(player), ['sports', 'sport']), SPORT_NAMES);
  return {
    ...rowId(row, ['id', 'injury_id', 'pk', 'uuid'], position),
    playerId: given ? pickId(given, PLAYER_IDS, '') : pickId(row, ['player_id', 'player'], ''),
    playerName:
      personName(player, PERSON_NAMES, '') || pickString(row, ['player_name', 'name', 'full_name'], '—'),
    injuryType:
      pickString(row, ['injury_type', 'injury', 'type', 'diagnosis']) || pickNamed(row, ['injury_type']),
    bodyPart:
      pickString(row, ['injury_location', 'body_part', 'body', 'location', 'area']) ||
      pickNamed(row, ['injury_location', 'body_part']),
    severity:
      pickString(row, ['severity_level', 'severity']) || pickNamed(row, ['severity_level', 'severity']),
    status:
      pickString(row, ['injury_status', 'status', 'treatment_status']) ||
      pickNamed(row, ['injury_status', 'status']),
    recoveryDays: days(
      ['days_passed', 'days_recovered', 'passed'],
      ['recovery_days', 'days_recovered', 'elapsed_days', 'current_days'],
    ),
    totalDays: days(
      ['days_total', 'total_days', 'total'],
      ['total_days', 'expected_recovery_days', 'estimated_days', 'expected_days'],
    ),
    teams: namesOr(
      [],
      team ? pickString(team, ['name', 'team_name']) : pickNamed(row, ['team_branch', 'team', 'team_name']),
    ),
    branch: team
      ? pickString(team, ['branch', 'branch_name'])
      : pickNamed(row, ['branch', 'branch_name', 'local_club']),
    sports: namesOr(sports, pickNamed(row, ['sport', 'sport_name'])),
  };
}

/** The figures stand beside the rows, or in one record with them. */
export function toActiveStatistics(answer: unknown): ActiveInjuryStatistics | null {
  const body = asRecord(unwrap(answer));
  const figures = asRecord(asRecord(body?.results)?.statistics) ?? asRecord(body?.statistics);
  return (
    figures && {
      totalActive: pickNumber(figures, ['total_active_injuries']),
      critical: pickNumber(figures, ['critical_injuries']),
      physicalTherapy: pickNumber(figures, ['physical_therapy_injuries']),
      avgRecoveryDays: pickNumber(figures, ['avg_recovery_days']),
    }
  );
}
