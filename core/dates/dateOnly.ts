import { toIsoDate } from './dateValues';
import { MONTH_KEYS } from './months';

const YEAR_FIRST = /^(\d{4})[-/.](\d\d?)[-/.](\d\d?)(?!\S)/;
const YEAR_LAST = /^(\d\d?)[-/.](\d\d?)[-/.](\d{4})(?!\S)/;

/** The year, the month and the day that a text names, by hand: phones can't read other dates than ISO ones. */
function partsOf(text: string): (string | number | undefined)[] {
  const [, ...yearFirst] = YEAR_FIRST.exec(text) ?? [];
  if (yearFirst.length) return yearFirst;
  const [, first, second, year] = YEAR_LAST.exec(text) ?? [];
  if (year) return Number(first) > 12 ? [year, second, first] : [year, first, second];
  const month = MONTH_KEYS.findIndex((name) => text.toLowerCase().includes(name)) + 1;
  return [/\b\d{4}\b/.exec(text)?.[0], month, /\b\d\d?\b/.exec(text)?.[0]];
}

/** The calendar date of a date of birth, in whatever form it comes. */
export function toDateOnly(text: string): string {
  const written = text.trim();
  const [iso] = /^\d{4}-\d{2}-\d{2}/.exec(written) ?? [];
  if (iso) return iso;
  const [year = 0, month = 0, day = 0] = partsOf(written).map(Number);
  return year > 0 && month >= 1 && month <= 12 && day >= 1 && day <= 31
    ? toIsoDate(year, month - 1, day)
    : '';
}
