/*
 * Lists each team's ongoing injuries next to its number of players, in a card that leads to the
 * medical page. LandingList calls back for every row, and the count of injuries sets the row's
 * colours.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import type { InjuryOverview } from './records';
import { TeamRow } from './TeamRow';

/**
 * Rows are keyed by team id, or by position where the id is empty.
 */
export function InjuryOverviews({ teams }: { teams: InjuryOverview[] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingList
      icon="healing"
      iconBg={colors.tintRed}
      iconColor={colors.red}
      title={t('dashboard.supervisorHome.injuryOverview')}
      onPress={wayTo('/medical')}
      rows={teams}
    >
      {(team, index) => {
        // One ongoing injury is enough to turn both the icon and the figure red; at 0 they are
        // green.
        const injured = team.ongoingInjuries > 0;
        const color = injured ? colors.red : colors.green;
        return (
          <TeamRow
            key={team.teamId || index}
            team={team}
            start={
              <IconChip
                name="healing"
                color={color}
                background={injured ? colors.tintRed : colors.tintGreen}
              />
            }
            detail={t('dashboard.coachHome.playersCount', { count: team.playersCount })}
            end={
              <Text weight="extrabold" color={color}>
                {team.ongoingInjuries}
              </Text>
            }
          />
        );
      }}
    </LandingList>
  );
}
