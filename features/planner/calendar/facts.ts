import { eventDays } from '@/core/dates/spans';
import { formatSpan } from '@/core/dates/timeValues';
import type { PlannerEvent } from '@/data/calendar/events';
import { dateRange } from '@/i18n/dateRange';
import type { Translate } from '@/i18n/translator';
import type { DetailRowProps } from '@/shell/uiKit';

const isLong = ({ date, endDate }: PlannerEvent) => endDate > date;

export const timesOf = ({ startTime, endTime }: PlannerEvent): string => formatSpan(startTime, endTime);

/** Competitions come with the server's codes; other events have words of their own. */
export const wordFor = (group: 'type' | 'status' | 'category', word: string, t: Translate): string =>
  t.code(`competitions.${group}`, word);

/** What there is to say of an event, line by line. */
export function factsOf(event: PlannerEvent, t: Translate): DetailRowProps[] {
  const count = eventDays(event).length;
  const facts: DetailRowProps[] = [
    {
      icon: 'calendar_today',
      label: t(isLong(event) ? 'planner.dateRange' : 'common.date'),
      value: dateRange(event.date, event.endDate) || '—',
    },
    {
      icon: 'date_range',
      label: t('planner.duration'),
      value: count > 1 ? t('planner.dayCount', { count }) : '',
    },
    { icon: 'schedule', label: t('planner.dailyTime'), value: timesOf(event) },
    { icon: 'sports_soccer', label: t('planner.sport'), value: event.sport },
    { icon: 'emoji_events', label: t('planner.category'), value: wordFor('category', event.category, t) },
    { icon: 'groups', label: t('planner.team'), value: event.team },
    { icon: 'person', label: t('planner.coach'), value: event.coach },
    { icon: 'place', label: t('planner.location'), value: event.location },
  ];
  return facts.filter(({ value }) => value !== '');
}
