/*
 * Lists the alerts a supervisor should see first, each with its coach, team and message. The card
 * itself leads nowhere; a row opens its team's page, and only if the alert has a team id. The
 * severity colours the coach's avatar.
 */
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import { severityColors } from '../landing/severity';
import type { Alert } from './records';

/**
 * One coach and team can have several alerts, so the index is part of the key. Without a coach
 * name the title is "—" and the spoken label names the team alone.
 */
export function PriorityAlerts({ alerts }: { alerts: Alert[] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingList
      icon="warning"
      iconBg={colors.tintRed}
      iconColor={colors.red}
      title={t('dashboard.supervisorHome.priorityAlerts')}
      rows={alerts}
    >
      {({ coachId, coachName, coachAvatarUrl, teamId, teamName, message, severity }, index) => (
        <LandingRow
          key={`${coachId} ${teamId} ${index}`}
          start={<Avatar name={coachName} uri={coachAvatarUrl} color={severityColors(severity).color} />}
          title={coachName || '—'}
          detail={inOneLine([teamName, message])}
          onPress={teamId ? wayTo('/team-detail', { id: teamId, name: teamName }) : undefined}
          a11yLabel={
            coachName
              ? t('dashboard.a11y.openCoachTeam', { coach: coachName, team: teamName })
              : t('dashboard.a11y.openTeam', { name: teamName })
          }
        />
      )}
    </LandingList>
  );
}
