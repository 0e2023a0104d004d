import { said } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { IconChip } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import { severityColors } from '../landing/severity';
import type { Alert } from './records';

/** What needs the coach first. */
export function PriorityAlerts({ alerts }: { alerts: Alert[] }) {
  const { t } = useTranslation();
  const open = useWayTo()('/attendance');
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
          title={said(alert.message)}
          detail={alert.teamName}
          onPress={open}
          a11yLabel={`${alert.message}. ${alert.teamName}`}
        />
      )}
    </LandingList>
  );
}
