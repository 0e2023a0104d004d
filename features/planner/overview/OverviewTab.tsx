import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, QueryBoundary } from '@/shell/uiKit';

import { useGetPlannerDashboardOverview } from '../hooks';
import type { PlannerOverview } from '../records/overview';
import { EventsByMonth } from './EventsByMonth';
import { EventsBySport } from './EventsBySport';
import { EventTypes } from './EventTypes';
import { MostActiveSport } from './MostActiveSport';
import { QuickStats } from './QuickStats';
import { TopCoaches } from './TopCoaches';

/** A year of events in figures. What has none isn't shown. */
export function OverviewTab({ year }: { year: number }) {
  const { t } = useTranslation();
  const overview = useGetPlannerDashboardOverview(year);
  return (
    <QueryBoundary
      query={overview}
      loadingLabel={t('common.loading')}
      errorTitle={t('planner.couldNotLoadOverview')}
    >
      {overview.data && <Figures overview={overview.data} />}
    </QueryBoundary>
  );
}

function Figures({ overview }: { overview: PlannerOverview }) {
  const { t } = useTranslation();
  const { mostActiveSport, quickStats, eventTypes, eventsBySport, topCoaches, eventsByMonth } = overview;
  const isCounted = ({ count }: { count: number }) => count > 0;
  return (
    <>
      {mostActiveSport && <MostActiveSport {...mostActiveSport} />}
      {quickStats.some(isCounted) && <QuickStats stats={quickStats} />}
      {eventTypes.some(isCounted) && <EventTypes types={eventTypes} total={overview.totalEvents} />}
      {eventsBySport.length > 0 && <EventsBySport sports={eventsBySport} />}
      {topCoaches.length > 0 && <TopCoaches coaches={topCoaches.slice(0, 5)} />}
      {eventsByMonth.some(Boolean) && <EventsByMonth months={eventsByMonth} />}
      {!mostActiveSport && eventsBySport.length === 0 && (
        <EmptyState
          icon="calendar_month"
          title={t('planner.noPlannerData')}
          hint={t('planner.noEventsThisYear')}
        />
      )}
    </>
  );
}
