import type { ReactNode } from 'react';

import type { useTeamCalendar } from '@/data/attendance/hooks';
import type { TeamSession } from '@/data/attendance/records/sessions';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, InSight, QueryBoundary } from '@/shell/uiKit';

interface Props {
  calendar: ReturnType<typeof useTeamCalendar>;
  /** Only the sessions of this day, when there is one. */
  day: string | null;
  emptyTitle: string;
  children: (session: TeamSession) => ReactNode;
}

export function SessionList({ calendar, day, emptyTitle, children }: Props) {
  const { t } = useTranslation();
  const sessions = calendar.data?.sessions.filter(({ date }) => !day || date === day) ?? [];
  return (
    <QueryBoundary
      query={calendar}
      compact
      loadingLabel={t('common.loading')}
      errorTitle={t('sports.teamDetail.sessionsLoadError')}
      empty={sessions.length === 0 && <EmptyState compact icon="event_busy" title={emptyTitle} />}
    >
      <InSight open={day} style={{ gap: 13 }}>
        {sessions.map(children)}
      </InSight>
    </QueryBoundary>
  );
}
