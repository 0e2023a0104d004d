import { useShownMonth } from '@/core/dates/useShown';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { DashboardHero, MonthNav, QueryBoundary } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';

import { PERSONA_ICONS } from '../personaIcons';
import { CoachMonth } from './CoachMonth';
import { useCoachLanding } from './hooks';

/** A coach's teams in one month. */
export function CoachDashboardScreen() {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const [{ month, year }, setMonth] = useShownMonth();
  const landing = useCoachLanding(month, year);
  const { data, isLoading } = landing;
  const role = t('dashboard.personas.coach.title');
  const teams = data?.teams ?? [];
  const [team, another] = teams;

  const count = (key: 'totalPlayers' | 'activeTeams' | 'weakPlayers', onPress?: () => void) => ({
    key,
    label: t(`dashboard.coachHome.${key}`),
    value: data?.summary[key] ?? '—',
    loading: isLoading,
    onPress,
  });
  return (
    <>
      <DashboardHero
        icon={PERSONA_ICONS.coach}
        eyebrow={role}
        title={inOneLine(teams.map(({ name }) => name)) || role}
        subtitle={data?.periodLabel || t('dashboard.personas.coach.subtitle')}
        counts={[
          count('totalPlayers', wayTo('/athletes', { tab: 'players' })),
          count('activeTeams', team && !another ? wayTo('/team-detail', team) : wayTo('/sports')),
          count('weakPlayers', wayTo('/athletes', { tab: 'athletes' })),
        ]}
        footer={
          <MonthNav
            month={month}
            year={year}
            onChange={(next, ofYear) => setMonth({ month: next, year: ofYear })}
          />
        }
      />
      <QueryBoundary query={landing} loadingLabel={t('common.loading')} errorTitle={t('dashboard.loadError')}>
        {data && <CoachMonth key={`${month}.${year}`} landing={data} month={month} year={year} />}
      </QueryBoundary>
    </>
  );
}
