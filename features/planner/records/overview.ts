import { MONTH_KEYS } from '@/core/dates/months';
import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { firstGiven, personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const PLANNER_EVENT_TYPES = ['championships', 'training_sessions', 'camps', 'special_events'] as const;
export type PlannerEventType = (typeof PLANNER_EVENT_TYPES)[number];

export interface NamedCount {
  name: string;
  count: number;
}

export interface PlannerHighlight {
  name: string;
  events: number;
  /** Percent. */
  share: number;
}

export interface TopCoach extends RowId, NamedCount {
  /** Percent; 0 when the server doesn't say. */
  share: number;
}

/** The club's events of one year in figures. */
export interface PlannerOverview {
  mostActiveSport: PlannerHighlight | null;
  totalEvents: number;
  quickStats: { type: PlannerEventType; count: number }[];
  /** Each with its share in percent. */
  eventTypes: { type: PlannerEventType; count: number; share: number }[];
  eventsBySport: NamedCount[];
  topCoaches: TopCoach[];
  /** Twelve figures, January first. */
  eventsByMonth: number[];
}

const COUNTS = ['events_count', 'count', 'events', 'total'];
const SHARES = ['progress_percentage', 'percentage', 'share', 'pct', 'percent'];
const SPORT_COUNTS = ['events_count', 'count', 'value', 'total'];

/** Other names under which the quick figures may stand. */
const QUICK_KEYS: Partial<Record<PlannerEventType, string>> = {
  training_sessions: 'training',
  special_events: 'events',
};

export function toOverview(answer: unknown): PlannerOverview {
  const given = (...keys: string[]) => firstGiven(answer, keys);
  const quick = asRecord(given('quick_stats', 'quickstats'));
  const types = asRecord(given('events_types_distribution', 'event_types_distribution', 'events_by_type'));
  const coaches = given('top_5_coaches_by_events', 'top_coaches', 'coaches_by_events', 'coaches');
  const months = given('events_count_by_month', 'events_by_month', 'by_month', 'monthly', 'months');
  return {
    mostActiveSport: toHighlight(given('most_active_sport', 'top_sport', 'active_sport')),
    totalEvents:
      pickNumber(types, ['total']) || pickNumber(asRecord(answer), ['total_events', 'events_count', 'total']),
    quickStats: PLANNER_EVENT_TYPES.map((type) => ({
      type,
      count: pickNumber(quick, [type, QUICK_KEYS[type] ?? type]),
    })),
    eventTypes: PLANNER_EVENT_TYPES.map((type) => {
      const figures = asRecord(types?.[type]);
      return {
        type,
        count: pickNumber(figures, ['count']),
        share: shareIn(figures, ['percentage', 'pct']),
      };
    }),
    eventsBySport: toNamedCounts(
      given('events_count_by_sport', 'events_by_sport', 'by_sport', 'sports'),
      ['sport_name', 'sport', 'name', 'title', 'label'],
      SPORT_COUNTS,
    ),
    topCoaches: pickArray(coaches, []).map((row, position) => ({
      ...rowId(row, ['id', 'coach_id', 'user_id', 'pk'], position),
      name: personName(row),
      count: pickNumber(asRecord(row), COUNTS),
      share: shareIn(asRecord(row)),
    })),
    eventsByMonth: toMonths(months),
  };
}

/** A third comes with all its decimals. */
const shareIn = (row: unknown, keys: Keys = SHARES) => Math.round(pickNumber(row, keys) * 10) / 10;

function toHighlight(value: unknown): PlannerHighlight | null {
  const name = pickString(value, ['name', 'sport', 'sport_name', 'team', 'team_name', 'title']);
  return name ? { name, events: pickNumber(value, COUNTS), share: shareIn(value) } : null;
}

/** Counts come as rows, or as a record with a key for each name. */
function toNamedCounts(value: unknown, names: Keys, counts: Keys): NamedCount[] {
  const rows = Array.isArray(value)
    ? value.map((row) => ({ name: pickString(row, names), count: pickNumber(asRecord(row), counts) }))
    : Object.entries(asRecord(value) ?? {}).flatMap(([key, count]) =>
        typeof count === 'number' ? { name: titled(key), count } : [],
      );
  return rows.filter(({ name }) => name !== '');
}

const titled = (key: string) =>
  key
    .replace(/[_-]+/g, ' ')
    .trim()
    .replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());

function toMonths(value: unknown): number[] {
  if (!Array.isArray(value)) {
    return MONTH_KEYS.map((key, index) => {
      const label = titled(key);
      const count = firstGiven(value, [label, String(index + 1), key]);
      return typeof count === 'number' ? count : 0;
    });
  }
  const months = MONTH_KEYS.map(() => 0);
  value.forEach((row, position) => {
    const label = pickString(row, ['month', 'month_name', 'label']).toLowerCase();
    const named = MONTH_KEYS.findIndex((key) => label.startsWith(key));
    const month = named >= 0 ? named : pickNumber(asRecord(row), ['month', 'month_number'], position + 1) - 1;
    if (month in months) months[month] = pickNumber(asRecord(row), SPORT_COUNTS);
  });
  return months;
}
