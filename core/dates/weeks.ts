import { isoWeekday, parseIsoDate } from './dateValues';
import { monthGrid } from './monthGrid';

export interface CalendarCell {
  date: string;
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
export const monthWeeks = (year: number, month: number): (CalendarCell | null)[][] =>
  monthGrid(year, month).map((week) => week.map((cell) => cell && { ...cell, inMonth: true }));

/** The week around a day, neighbours' days included. */
export function weekAround(anchor: string, month: number): CalendarCell[] {
  const sunday = addDays(anchor, -(isoWeekday(anchor) ?? 0));
  return Array.from({ length: 7 }, (_, weekday) => {
    const date = addDays(sunday, weekday);
    const parsed = parseIsoDate(date);
    return { date, day: parsed?.day ?? 0, inMonth: parsed?.month === month };
  });
}
