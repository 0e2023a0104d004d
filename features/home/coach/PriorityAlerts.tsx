import { useTranslation } from '@/i18n/useTranslation';
import { IconChip } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import { severityColors } from '../landing/severity';
import type { Alert } from './records';

export function PriorityAlerts({ alerts }: { alerts: Alert[] }) {
  const { t } = useTranslation();
  const openAttendance = useWayTo()('/attendance');
  return (
    <LandingList
      icon="warning"
      iconBg={colors.tintRed}
      iconColor={colors.red}
      title={t('dashboard.coachHome.priorityAlerts')}
      rows={alerts}
    >
      {({ message, severity, teamName }, index) => (
        <LandingRow
          key={`${message} ${index}`}
          start={<IconChip name="warning" {...severityColors(severity)} />}
          title={message}
          detail={teamName}
          onPress={openAttendance}
          a11yLabel={`${message}. ${teamName}`}
        />
      )}
    </LandingList>
  );
}
