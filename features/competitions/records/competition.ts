import type { TimeOfDay } from '@/core/dates/timeValues';
import { asRecord, pickId, pickNumber, pickNumberOrNull, pickString, unwrap } from '@/core/server/readers';
import { toCoordinates } from '@/data/branches/records';
import type { Coordinates } from '@/data/branches/records';
import { categoryOf, scopeOf, toSource, toStatus, toType } from '@/data/competitions/types';
import type {
  CompetitionRef,
  CompetitionSource,
  CompetitionStatus,
  CompetitionType,
  LocationScope,
} from '@/data/competitions/types';
import type { NamedOption } from '@/data/shared/options';
import { listIn, pickClock, pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toCapabilities } from './capabilities';
import type { CompetitionCapabilities } from './capabilities';

/** One competition. Texts are empty when they are not set. */
export interface Competition extends CompetitionRef {
  type: CompetitionType;
  name: string;
  status: CompetitionStatus;
  capabilities: CompetitionCapabilities;
  sport: NamedOption | null;
  startDate: string;
  endDate: string;
  fromHour: TimeOfDay;
  toHour: TimeOfDay;
  locationScope: LocationScope | null;
  location: string;
  locationCoordinates: Coordinates | null;
  country: string;
  branch: NamedOption | null;
  courts: NamedRow[];
  description: string;
  imageUrl: string | null;
  /** "M", "F" or "B". */
  gender: string;
  fromAge: number | null;
  toAge: number | null;
  category: string;
  playersCount: number;
  coachesCount: number;
  sessionsCount: number;
  matchesCount: number;
  reservationsCount: number;
  matches: CompetitionMatch[];
  record: WinLossRecord | null;
}

export interface NamedRow extends RowId {
  name: string;
}

/** A match that was filed under a competition. */
export interface CompetitionMatch extends RowId {
  title: string;
  teamName: string;
  playerName: string;
  opponentName: string;
  type: string;
  date: string;
  time: TimeOfDay;
  venue: string;
  teamScore: number | null;
  opponentScore: number | null;
}

export interface WinLossRecord {
  wins: number;
  draws: number;
  losses: number;
  pending: number;
}

export function toCompetition(answer: unknown, asked: CompetitionSource): Competition {
  const row = asRecord(unwrap(answer));
  return {
    id: pickId(row, ['id'], ''),
    source: toSource(row, asked),
    type: toType(row),
    name: pickString(row, ['name'], '—'),
    status: toStatus(row),
    capabilities: toCapabilities(row?.capabilities),
    sport: toRef(row?.sport),
    startDate: pickDay(row, ['start_date']),
    endDate: pickDay(row, ['end_date']),
    fromHour: pickClock(row, ['from_hour']),
    toHour: pickClock(row, ['to_hour']),
    locationScope: scopeOf(row),
    location: pickString(row, ['location']),
    locationCoordinates: toCoordinates(row?.location_coordinates),
    country: pickString(row, ['country']),
    branch: toRef(row?.branch),
    courts: listIn(row, 'courts').map(toNamedRow),
    description: pickString(row, ['description']),
    imageUrl: pickString(row, ['image']) || null,
    gender: pickString(row, ['gender'], 'B'),
    fromAge: pickNumberOrNull(row, ['from_age']),
    toAge: pickNumberOrNull(row, ['to_age']),
    category: categoryOf(row),
    playersCount: pickNumber(row, ['players_count']),
    coachesCount: listIn(row, 'coaches').length,
    sessionsCount: pickNumberOrNull(row, ['sessions_count']) ?? 0,
    matchesCount: pickNumberOrNull(row, ['matches_count']) ?? 0,
    reservationsCount: pickNumber(row, ['reservations_count']),
    matches: listIn(row, 'matches').map(toCompetitionMatch),
    record: row?.record ? toRecord(row.record) : null,
  };
}

const toCompetitionMatch = (row: unknown, position: number): CompetitionMatch => ({
  ...rowId(row, ['id'], position),
  title: pickString(row, ['title']),
  teamName: pickString(row, ['team_name']),
  playerName: pickString(row, ['player_name']),
  opponentName: pickString(row, ['opponent_name']),
  type: pickString(row, ['type']),
  date: pickString(row, ['date']),
  time: pickClock(row, ['time']),
  venue: pickString(row, ['venue']),
  teamScore: pickNumberOrNull(row, ['team_score']),
  opponentScore: pickNumberOrNull(row, ['opponent_score']),
});

const toRecord = (row: unknown): WinLossRecord => ({
  wins: pickNumber(row, ['wins']),
  draws: pickNumber(row, ['draws']),
  losses: pickNumber(row, ['losses']),
  pending: pickNumber(row, ['pending']),
});

/** A record that another one names; null when it has neither id nor name. */
export function toRef(value: unknown): NamedOption | null {
  const ref = { id: pickId(value, ['id'], ''), name: pickString(value, ['name']) };
  return ref.id || ref.name ? ref : null;
}

export const toNamedRow = (row: unknown, position: number): NamedRow => ({
  ...rowId(row, ['id'], position),
  name: toRef(row) ? pickString(row, ['name']) : '—',
});
