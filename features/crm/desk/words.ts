import type { IsoDate } from '@/core/dates/dateValues';
import { formatSpan } from '@/core/dates/timeValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { inOneLine } from '@/i18n/inOneLine';
import { longDate } from '@/i18n/writtenDate';

/** When something takes place, as far as it is known. */
export const whenText = (date: IsoDate, start: TimeOfDay, end: TimeOfDay = ''): string =>
  inOneLine([longDate(date), start && formatSpan(start, end)]) || '—';
