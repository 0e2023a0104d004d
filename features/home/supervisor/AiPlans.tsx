/*
 * Lists the supervisor's teams with two small bars each, one for the development plan and one for
 * nutrition. AiPlans gives the rows to LandingList, which calls back for each team; the row then
 * draws a Plan per percentage. The card as a whole leads to the plans page.
 */
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { ProgressBar, scale, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { LandingList } from '../landing/LandingList';
import type { AiPlanByTeam } from './records';
import { TeamRow } from './TeamRow';

/**
 * A team without an id is keyed by its position, since several empty ids would clash as keys.
 */
export function AiPlans({ teams }: { teams: AiPlanByTeam[] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingList
      icon="psychology"
      iconBg={colors.tintPurple}
      iconColor={colors.purple}
      title={t('dashboard.supervisorHome.aiPlans')}
      onPress={wayTo('/aiplans')}
      rows={teams}
    >
      {(team, index) => (
        <TeamRow key={team.teamId || index} team={team}>
          <View style={styles.plans}>
            <Plan name="aiDevelopment" value={team.developmentPercentage} color={colors.purple} />
            <Plan name="nutrition" value={team.nutritionPercentage} color={colors.orange} />
          </View>
        </TeamRow>
      )}
    </LandingList>
  );
}

interface PlanProps {
  /**
   * Completes a translation key, so a new name also needs its text under comparisonKey.
   */
  name: 'aiDevelopment' | 'nutrition';
  /**
   * Null draws the same bar as 0.
   */
  value: number | null;
  color: string;
}

function Plan({ name, value, color }: PlanProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.plan}>
      <Text size="micro" weight="bold" color={colors.muted}>
        {t(`dashboard.supervisorHome.comparisonKey.${name}`)}
      </Text>
      <ProgressBar pct={value ?? 0} color={color} />
    </View>
  );
}

/**
 * Both plans have flex 1 and so share the width of the row equally.
 */
const styles = themedStyleSheet(() => ({
  plans: { flexDirection: 'row', gap: scale(14) },
  plan: { flex: 1, gap: scale(4) },
}));
