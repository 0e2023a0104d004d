import type { Translate } from '@/i18n/translator';

import type { Notification } from './records';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

export const isNew = ({ createdAt }: Notification, now: number) => now - Date.parse(createdAt) < DAY;

/** New ones first, each part in its order. */
export const newFirst = (notifications: readonly Notification[], now: number): Notification[] =>
  [...notifications].sort((one, other) => Number(isNew(other, now)) - Number(isNew(one, now)));

/** How long ago that was, as short as it goes; empty when nobody knows. */
export function ageLabel(createdAt: string, now: number, t: Translate): string {
  const age = now - Date.parse(createdAt);
  if (Number.isNaN(age)) return '';
  const minutes = Math.floor(age / MINUTE);
  if (minutes < 1) return t('inbox.now');
  if (minutes < 60) return t('inbox.minutes', { count: minutes });
  const days = Math.floor(age / DAY);
  if (days < 1) return t('inbox.hours', { count: Math.floor(minutes / 60) });
  if (days < 7) return t('inbox.days', { count: days });
  if (days < 30) return t('inbox.weeks', { count: Math.floor(days / 7) });
  return t('inbox.months', { count: Math.floor(days / 30) });
}
