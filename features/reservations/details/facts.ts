import { formatSpan } from '@/core/dates/timeValues';
import type { Court } from '@/data/courts/records';
import type { Translate } from '@/i18n/translator';
import { longDate, writtenDate } from '@/i18n/writtenDate';
import type { DetailRowProps } from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';

import { startIn } from '../occupancy/bookings';
import { toMinutes } from '../occupancy/clock';
import { courtWindow } from '../occupancy/courtWindow';
import { isShared, slotCapacity } from '../occupancy/freeGaps';
import { dateAt, typeName } from '../parts/words';
import type { Reservation } from '../records';

/** What is known of a reservation. */
export function factsOf(reservation: Reservation, court: Court | undefined, t: Translate): DetailRowProps[] {
  const { user, coach, userRole, startTime, endTime, durationHours, team, type } = reservation;
  const capacity = court ? slotCapacity(court) : 1;
  const facts: DetailRowProps[] = [
    {
      icon: 'person',
      label: t('reservations.memberName'),
      value: user || coach || t('reservations.unknown'),
    },
    { icon: 'badge', label: t('reservations.role'), value: roleName(userRole, t) },
    {
      icon: 'calendar_today',
      label: t('common.date'),
      value: writtenDate(dayOf(reservation, court), {
        weekday: 'short',
        day: 'numeric',
        month: 'short',
        year: 'numeric',
      }),
    },
    {
      icon: 'schedule',
      label: t('common.time'),
      value: formatSpan(startTime, endTime),
    },
    {
      icon: 'hourglass_bottom',
      label: t('reservations.duration'),
      value: durationHours > 0 ? t('reservations.hours', { count: durationHours }) : '',
    },
    { icon: 'groups', label: t('reservations.team'), value: team },
    { icon: 'sports_score', label: t('reservations.kind'), value: typeName(type, t) },
    {
      icon: 'call_split',
      label: t('reservations.sharedCourt'),
      value: isShared(capacity) ? t('reservations.bookingsPerSlot', { count: capacity }) : '',
    },
  ];
  return facts.filter(({ value }) => value !== '');
}

/** Which one it is, for whoever doesn't see it any more. */
export function introduce(reservation: Reservation, court: Court | undefined): string[] {
  const { courtName, startTime, endTime } = reservation;
  const day = longDate(dayOf(reservation, court));
  return [court?.name || courtName, day, formatSpan(startTime, endTime)];
}

/** A court's day goes on after midnight, when it is another day for everybody else. */
function dayOf({ date, startTime }: Reservation, court: Court | undefined) {
  const start = toMinutes(startTime);
  return court && start !== undefined ? dateAt(date, startIn(courtWindow(court, date), start)) : date;
}
