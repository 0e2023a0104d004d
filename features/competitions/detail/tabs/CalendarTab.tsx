import { formatSpan } from '@/core/dates/timeValues';
import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { colors } from '@/theme';

import { useCompetitionSessions } from '../../hooks';
import { FactRow } from './FactRow';
import { TabCard } from './TabCard';

/** Its days of training. They are planned elsewhere. */
export function CalendarTab({ at }: { at: CompetitionRef }) {
  const { t } = useTranslation();
  const sessions = useCompetitionSessions(at, true);
  return (
    <TabCard
      icon="calendar_month"
      title={t('competitions.tab.calendar')}
      query={sessions}
      empty={t('competitions.sessions.empty')}
    >
      {({ date, startTime, endTime, sessionType, place }, index) => (
        <FactRow
          key={index}
          icon="schedule"
          color={colors.accentInk}
          background={colors.tintGold}
          title={formatSpan(startTime, endTime)}
          facts={[longDate(date), t.code('teams.sessionType', sessionType), place]}
        />
      )}
    </TabCard>
  );
}
