import { daysInMonth, isoWeekday, parseIsoDate, toIsoDate } from './dateValues';
import type { IsoDate } from './dateValues';
import { monthOf } from './months';
import type { MonthOfYear } from './months';

export interface CalendarCell {
  date: IsoDate;
  day: number;
  /** False for days of the neighbouring months. */
  inMonth: boolean;
}

/** Counted in UTC, where every day has 24 hours; an empty text for what is no date. */
export function addDays(iso: string, count: number): string {
  const date = parseIsoDate(iso);
  if (!date) return '';
  return new Date(Date.UTC(date.year, date.month, date.day + count)).toISOString().slice(0, 10);
}

/** The weeks of a month, Sunday first, with nothing where its neighbours' days would be. */
export function monthWeeks(month: number, year: number): (CalendarCell | null)[][] {
  const before = isoWeekday(toIsoDate(year, month - 1, 1)) ?? 0;
  const days = daysInMonth(month, year);
  return Array.from({ length: Math.ceil((before + days) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (__, weekday) => {
      const day = week * 7 + weekday - before + 1;
      return day < 1 || day > days ? null : { date: toIsoDate(year, month - 1, day), day, inMonth: true };
    }),
  );
}

/** The week around a day, neighbours' days included. */
export function weekAround(anchor: IsoDate, month: number): CalendarCell[] {
  const sunday = addDays(anchor, -(isoWeekday(anchor) ?? 0));
  return Array.from({ length: 7 }, (_, weekday) => {
    const date = addDays(sunday, weekday);
    return { date, day: Number(date.slice(8)), inMonth: monthOf(date).month === month };
  });
}

/** The week of a month that a calendar shows: that of the chosen day, else of today, else the first. */
export function weekInView(
  { month, year, day }: MonthOfYear & { day?: IsoDate | null },
  today: IsoDate,
): CalendarCell[] {
  const first = toIsoDate(year, month - 1, 1);
  const isNow = today.slice(0, 7) === first.slice(0, 7);
  return weekAround(day || (isNow ? today : first), month);
}
