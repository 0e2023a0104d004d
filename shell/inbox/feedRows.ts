import { ageOf } from '@/core/dates/age';
import type { Translate } from '@/i18n/translator';

import type { Notification } from './records';

/** Whether it came within a day. */
export function isNew({ createdAt }: Notification, now: number): boolean {
  const unit = ageOf(createdAt, now)?.unit;
  return unit === 'now' || unit === 'minutes' || unit === 'hours';
}

/** New ones first, each part in its order. */
export const newFirst = (notifications: readonly Notification[], now: number): Notification[] =>
  [...notifications].sort((one, other) => Number(isNew(other, now)) - Number(isNew(one, now)));

/** As short as it goes; empty when nobody knows. */
export function ageLabel(createdAt: string, now: number, t: Translate): string {
  const age = ageOf(createdAt, now);
  return age ? t(`inbox.${age.unit}`, { count: age.count }) : '';
}
