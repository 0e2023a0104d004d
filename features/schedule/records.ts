import { pickId, pickNamed, pickString } from '@/core/server/readers';
import { listIn, textsIn } from '@/data/shared/readers';

/** In the order in which they are looked for in the server's word: a friendly match is a match. */
const SCHEDULE_KINDS = ['training', 'match', 'camp', 'recovery', 'friendly', 'event'] as const;
export type ScheduleKind = (typeof SCHEDULE_KINDS)[number];

export interface ScheduleEntry {
  id: string;
  kind: ScheduleKind;
  /** As the server writes it; empty for what takes the whole day. */
  startTime: string;
  title: string;
  details: string[];
  tags: string[];
  /** Whom it concerns, where that isn't the user. */
  playerName: string;
}

export interface ScheduleGroup {
  id: string;
  /** "YYYY-MM-DD", or empty. */
  date: string;
  label: string;
  entries: ScheduleEntry[];
}

/** What lies ahead of the user, day by day. */
export interface UserSchedule {
  /** "YYYY-MM-DD", or empty. */
  startDate: string;
  days: ScheduleGroup[];
}

export function fromSchedulePayload(answer: unknown): UserSchedule {
  const days = listIn(answer, 'groups').map((group, place) => {
    const date = dayIn(group, 'date');
    return {
      id: date || String(place),
      date,
      label: pickString(group, ['label']),
      entries: listIn(group, 'events').map(toEntry),
    };
  });
  return { startDate: dayIn(answer, 'start_date'), days: days.filter(({ entries }) => entries.length > 0) };
}

const toEntry = (row: unknown, place: number): ScheduleEntry => ({
  id: pickId(row, ['id'], String(place)),
  kind: kindOf(pickString(row, ['source', 'type'])),
  startTime: pickString(row, ['start_time']).trim(),
  title: pickString(row, ['title']),
  details: textsIn(row, 'details'),
  tags: textsIn(row, 'tags'),
  playerName: pickNamed(row, ['player', 'player_name']),
});

function kindOf(source: string): ScheduleKind {
  const word = source.toLowerCase();
  return SCHEDULE_KINDS.find((kind) => word.includes(kind)) ?? 'event';
}

const dayIn = (row: unknown, key: string) =>
  /^\d{4}-\d\d-\d\d/.exec(pickString(row, [key]).trim())?.[0] ?? '';
