import { localDay } from '@/core/dates/dateValues';
import { monthOf } from '@/core/dates/months';
import type { MonthOfYear } from '@/core/dates/months';
import { asRecord, pickNumber } from '@/core/server/readers';

/** The kinds of events, in the order of their dots. */
export const EVENT_KINDS = ['events', 'championship', 'camp', 'training_plan'] as const;
export const ATTENDANCE_KINDS = ['ATTENDED', 'ABSENT', 'UPCOMING'] as const;

export type ActivityKind = (typeof EVENT_KINDS)[number] | (typeof ATTENDANCE_KINDS)[number];

type Counts = Partial<Record<ActivityKind, number>>;

/** A month of what a sport does, counted by kind. */
export interface SportActivityCalendar extends MonthOfYear {
  /** By "YYYY-MM-DD". */
  days: Record<string, Counts>;
  totals: Counts;
}

export function toActivityCalendar(answer: unknown, kinds: readonly ActivityKind[]): SportActivityCalendar {
  const countsIn = (record: unknown): Counts =>
    Object.fromEntries(kinds.map((kind) => [kind, pickNumber(asRecord(record), [kind])]));
  const days = Object.entries(asRecord(asRecord(answer)?.days) ?? {}).map(
    ([date, counts]) => [date, countsIn(counts)] as const,
  );
  const sum = (kind: ActivityKind) => days.reduce((total, [, counts]) => total + (counts[kind] ?? 0), 0);
  const totals = asRecord(asRecord(answer)?.totals);
  const now = monthOf(localDay(new Date()));
  return {
    month: pickNumber(answer, ['month'], now.month),
    year: pickNumber(answer, ['year'], now.year),
    days: Object.fromEntries(days),
    totals: totals ? countsIn(totals) : Object.fromEntries(kinds.map((kind) => [kind, sum(kind)])),
  };
}
