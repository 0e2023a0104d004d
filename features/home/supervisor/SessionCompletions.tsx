/*
 * Shows for each team how many sessions were held out of the total, as text and as a bar, in a
 * card that leads to attendance.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ProgressBar, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import type { SessionCompletion } from './records';
import { TeamRow } from './TeamRow';

/**
 * A team with 3 of 4 sessions reads "3/4". The bar uses the percentage from the record, not these
 * two counts, and draws null as 0.
 */
export function SessionCompletions({ teams }: { teams: SessionCompletion[] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingList
      icon="event_available"
      title={t('dashboard.supervisorHome.sessionCompletion')}
      onPress={wayTo('/attendance')}
      rows={teams}
    >
      {(team, index) => (
        <TeamRow
          key={team.teamId || index}
          team={team}
          end={
            <Text size="small" weight="extrabold">
              {`${team.attended}/${team.total}`}
            </Text>
          }
        >
          <ProgressBar pct={team.attendedPercentage ?? 0} color={colors.green} />
        </TeamRow>
      )}
    </LandingList>
  );
}
