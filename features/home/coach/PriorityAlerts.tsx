import { useTranslation } from '@/i18n/useTranslation';
import { IconChip } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import { severityColors } from '../landing/severity';
import type { Alert, CoachLanding } from './records';

/** What needs the coach first. Each leads to the players of its team. */
export function PriorityAlerts({ priorityAlerts: alerts, teams }: CoachLanding) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const wayFrom = ({ teamName }: Alert) => {
    // An alert only names its team, and two may bear one name.
    const [team, namesake] = teams.filter(({ name }) => name === teamName);
    return team && !namesake ? wayTo('/team-detail', { ...team, tab: 'roster' }) : wayTo('/attendance');
  };
  return (
    <LandingList
      icon="warning"
      iconBg={colors.tintRed}
      iconColor={colors.red}
      title={t('dashboard.coachHome.priorityAlerts')}
      rows={alerts}
    >
      {(alert, index) => (
        <LandingRow
          key={`${alert.message} ${index}`}
          start={<IconChip name="warning" {...severityColors(alert.severity)} />}
          title={alert.message}
          detail={alert.teamName}
          onPress={wayFrom(alert)}
          a11yLabel={`${alert.message}. ${alert.teamName}`}
        />
      )}
    </LandingList>
  );
}
