import { isoWeekday, parseIsoDate } from '@/core/dates/dateValues';
import { MONTH_KEYS, WEEKDAY_KEYS } from '@/core/dates/months';
import { translator } from '@/i18n/translator';

/** "05 Mar · Wed" for a text that begins with a date; any other stays as it is. */
export function labelFor(text: string): string {
  const iso = text.slice(0, 10);
  const month = MONTH_KEYS[parseIsoDate(iso)?.month ?? -1];
  const weekday = WEEKDAY_KEYS[isoWeekday(iso) ?? -1];
  if (!month || !weekday) return text;
  const { t } = translator;
  return `${iso.slice(8)} ${t(`dashboard.month.${month}`)} · ${t(`dates.weekdaysShort.${weekday}`)}`;
}
