import { ageOf } from '@/core/dates/age';
import { readTimestamp } from '@/core/dates/dateValues';
import { shortDay, writtenDay } from '@/features/news/shared/words';
import type { Translate } from '@/i18n/translator';

const dayOf = (date: Date) => date.toDateString();

/** The heading of a day's comments; empty when the day isn't known. */
export function dayLabelOf(createdAt: string, now: Date, t: Translate): string {
  const date = readTimestamp(createdAt.trim());
  if (!date) return '';
  const yesterday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
  if (dayOf(date) === dayOf(now)) return t('news.today');
  return dayOf(date) === dayOf(yesterday) ? t('news.yesterday') : writtenDay(createdAt);
}

const WORDS = {
  now: 'news.timeJustNow',
  minutes: 'news.timeMinutes',
  hours: 'news.timeHours',
  days: 'news.timeDays',
} as const;

/** How long ago it was written; after a week, on which day. */
export function ageLabel(createdAt: string, now: Date, t: Translate): string {
  const age = ageOf(createdAt, now.getTime());
  if (!age) return createdAt;
  const { unit, count } = age;
  return unit === 'weeks' || unit === 'months' ? shortDay(createdAt) : t(WORDS[unit], { count });
}
