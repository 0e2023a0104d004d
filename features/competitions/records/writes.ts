import type { TimeOfDay } from '@/core/dates/timeValues';
import type { PickedFile } from '@/core/server/files';
import { asRecord, pickString, unwrap } from '@/core/server/readers';
import type { Coordinates } from '@/data/branches/records';
import type { CompetitionType, LocationScope } from '@/data/competitions/types';
import { listIn } from '@/data/shared/readers';

import { toNamedRow } from './competition';
import { toIneligible } from './people';
import type { IneligiblePlayer } from './people';

/** What is written of a competition: only the fields that are given. */
export interface CompetitionInput {
  name?: string;
  type?: CompetitionType;
  sportId?: string;
  startDate?: string;
  endDate?: string;
  locationScope?: LocationScope;
  location?: string;
  /** Null takes it off the map. */
  locationCoordinates?: Coordinates | null;
  country?: string;
  description?: string;
  branchId?: string;
  fromHour?: string;
  toHour?: string;
  gender?: string;
  /** Null is no limit. */
  fromAge?: number | null;
  toAge?: number | null;
  category?: string;
  courtIds?: string[];
  kpiIds?: string[];
  attendPer?: 'DAY' | 'SESSION';
  /** Null removes the cover; absent leaves it. */
  image?: PickedFile | null;
}

/** What is written of one of its days: only the fields that are given. */
export interface CompetitionSessionInput {
  date?: string;
  startTime?: TimeOfDay;
  endTime?: TimeOfDay;
  sessionType?: string;
  /** Null takes the court away. */
  courtId?: string | null;
  location?: string;
  notes?: string;
}

/** Who came where: players, or teams in a sport that is played in teams. */
export interface PodiumInput {
  first: string[];
  second: string[];
  third: string[];
  firstOpponents: string[];
  secondOpponents: string[];
  thirdOpponents: string[];
  /** Only for teams. */
  finalPosition?: string;
}

/** What no longer fits a competition after a change. */
export interface CompetitionWarnings {
  ineligible: IneligiblePlayer[];
  /** Names of KPIs that belong to another sport. */
  staleKpis: string[];
  /** Days of sessions that lie outside its dates. */
  strayDays: string[];
}

export function toWarnings(answer: unknown): CompetitionWarnings {
  const warnings = asRecord(unwrap(answer))?.warnings;
  return {
    ineligible: listIn(warnings, 'ineligible_participants').map(toIneligible),
    staleKpis: listIn(warnings, 'stale_kpis').map((row, position) => toNamedRow(row, position).name),
    strayDays: listIn(warnings, 'sessions_outside_period').map((row) => pickString(row, ['date'])),
  };
}

export interface CompetitionDeleteResult {
  /** Otherwise it was called off, since it has a history. */
  isDeleted: boolean;
  detail: string;
  /** What hangs on it, by the server's names. */
  dependents: [kind: string, count: number][];
}

export function toDeletion(answer: unknown): CompetitionDeleteResult {
  const opened = asRecord(unwrap(answer));
  const counts = Object.entries(asRecord(opened?.dependents) ?? {});
  return {
    isDeleted: opened?.deleted === true,
    detail: pickString(opened, ['detail']),
    dependents: counts.flatMap(([kind, count]) =>
      typeof count === 'number' && count > 0 ? [[kind, count]] : [],
    ),
  };
}
