import type { Translate } from '@/i18n/translator';

import { shortDay, writtenDay } from '../shared/words';

const dayOf = (date: Date) => date.toDateString();

/** The heading of a day's comments; empty when the day isn't known. */
export function dayLabel(createdAt: string, now: Date, t: Translate): string {
  const date = new Date(createdAt);
  if (Number.isNaN(date.getTime())) return '';
  const yesterday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
  if (dayOf(date) === dayOf(now)) return t('news.today');
  return dayOf(date) === dayOf(yesterday) ? t('news.yesterday') : writtenDay(createdAt);
}

/** How long ago it was written. */
export function ageOf(createdAt: string, now: Date, t: Translate): string {
  const written = new Date(createdAt).getTime();
  if (Number.isNaN(written)) return createdAt;
  const minutes = Math.floor((now.getTime() - written) / 60_000);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  if (minutes < 1) return t('news.timeJustNow');
  if (hours < 1) return t('news.timeMinutes', { count: minutes });
  if (days < 1) return t('news.timeHours', { count: hours });
  return days < 7 ? t('news.timeDays', { count: days }) : shortDay(createdAt);
}
