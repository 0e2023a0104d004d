import type { Club } from './club';

const two = (number: number) => String(number).padStart(2, '0');

/** The club lives by the clock of the machine it runs on. */
export const isoDate = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
export const clockTime = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;
export const today = (club: Club) => isoDate(club.now());

/** Days are counted from 1970, so that they can be compared, added and kept inside numbers. */
export const dayOf = (date: string) => Math.floor(Date.parse(`${date.slice(0, 10)}T00:00:00Z`) / 86_400_000);
export const dateOf = (day: number) => new Date(day * 86_400_000).toISOString().slice(0, 10);
export const addDays = (date: string, days: number) => dateOf(dayOf(date) + days);

/** How many years old somebody is on a day. */
export const ageOn = (date: string, birthday: string) =>
  Number(date.slice(0, 4)) -
  Number(birthday.slice(0, 4)) -
  (date.slice(5, 10) < birthday.slice(5, 10) ? 1 : 0);

/** 0 is Sunday. */
export const weekday = (day: number) => (day + 4) % 7;

/** The first and the last day of a month, or of a whole year when there is no month. */
export function period(year: number, month: number | null): [from: number, to: number] {
  const [first, last] = month ? [month - 1, month] : [0, 12];
  return [Date.UTC(year, first, 1) / 86_400_000, Date.UTC(year, last, 1) / 86_400_000 - 1];
}

export const isDate = (value: string) => /^\d{4}-\d\d-\d\d$/.test(value) && !Number.isNaN(Date.parse(value));
