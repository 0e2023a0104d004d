import type { Translate } from '@/i18n/translator';

import type { VolunteerShift } from './records';

/** How long a shift is to last, or how much it has brought; nothing where that isn't known. */
export function hoursOf({ hours, status }: VolunteerShift, t: Translate): string {
  const isDone = status === 'completed';
  return hours > 0 ? t(isDone ? 'crm.volunteers.hoursValue' : 'crm.volunteers.hoursPlanned', { hours }) : '';
}
