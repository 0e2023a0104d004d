import { monthKey } from '@/core/dates/months';
import { useNow } from '@/core/dates/useNow';
import type { ShownMonth } from '@/core/dates/useShown';
import { plannerEvent } from '@/data/calendar/events';
import type { PlannerEvent } from '@/data/calendar/events';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { EmptyState, MonthCalendar, PagedList, toneColors } from '@/shell/uiKit';

import type { MatchFilter } from './calls';
import { useMatchesCalendar } from './hooks';
import { MatchCard } from './list/MatchCard';
import { isUpcoming } from './records/match';
import type { MatchesCalendar } from './records/match';
import { matchTone } from './shared/words';

interface Props {
  filter: MatchFilter;
  shown: ShownMonth;
  onShow: (shown: ShownMonth) => void;
}

/** A month of matches. */
export function CalendarTab({ filter, shown, onShow }: Props) {
  const { t } = useTranslation();
  const now = useNow();
  const calendar = useMatchesCalendar(filter);
  const { year, month, day } = shown;
  const matches = calendar.data?.matches.filter(({ date }) => !day || date === day) ?? [];
  return (
    <>
      <MonthCalendar
        hint={t('matches.datesHighlightedHint')}
        shown={shown}
        onShow={onShow}
        events={calendar.data && matchEvents(calendar.data)}
        loading={calendar.isLoading}
        colorForEvent={colorOf}
      />
      <PagedList
        list={{ rows: matches, query: calendar }}
        title={day ? longDate(day) : `${t(`matches.months.${monthKey(month)}`)} ${year}`}
        count={calendar.data && matches.length}
        loadingLabel={t('common.loading')}
        errorTitle={t('matches.loadCalendarError')}
        empty={
          <EmptyState
            icon="event_busy"
            title={t('matches.noMatches')}
            hint={t(day ? 'matches.noMatchesThisDay' : 'matches.noMatchesThisMonth')}
          />
        }
      >
        {(match) => <MatchCard match={match} upcoming={isUpcoming(match, now)} />}
      </PagedList>
    </>
  );
}

/** The matches, then the days that the server marks without naming any. */
function matchEvents({ matches, dates }: MatchesCalendar): PlannerEvent[] {
  const named = new Set(matches.map(({ date }) => date));
  return [
    ...matches.map(({ id, title, date, startTime, type }) =>
      plannerEvent({ id, title, date, startTime, type }),
    ),
    ...dates.filter((date) => !named.has(date)).map((date) => plannerEvent({ id: `d-${date}`, date })),
  ];
}

const colorOf = ({ type }: PlannerEvent): string => toneColors(matchTone(type)).color;
