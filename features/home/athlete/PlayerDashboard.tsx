import { useShownMonth } from '@/core/dates/useShown';
import { useTranslation } from '@/i18n/useTranslation';
import { QueryBoundary } from '@/shell/uiKit';

import { AthleteDashboardCards } from './AthleteDashboardCards';
import { AthleteHero } from './AthleteHero';
import { usePlayerLanding } from './hooks';
import { teamNames } from './records';

/** The own month of an athlete. */
export function PlayerDashboard() {
  const { t } = useTranslation();
  const [{ month, year }, showMonth] = useShownMonth();
  const landing = usePlayerLanding(month, year);
  const { data, isLoading } = landing;
  const role = t('dashboard.personas.player.title');
  return (
    <>
      <AthleteHero
        icon="directions_run"
        eyebrow={role}
        title={teamNames(data) || role}
        subtitle={t('dashboard.personas.player.subtitle')}
        athlete={data}
        loading={isLoading}
        month={month}
        year={year}
        onChangeMonth={showMonth}
      />
      <QueryBoundary
        query={landing}
        loadingLabel={t('common.loading')}
        errorTitle={t('dashboard.athleteHome.loadError')}
      >
        {data && <AthleteDashboardCards key={`${month}.${year}`} data={data} />}
      </QueryBoundary>
    </>
  );
}
