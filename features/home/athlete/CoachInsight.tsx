import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard, scale, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import type { AthleteLanding, LandingProfile } from './records';

interface Props {
  insight: NonNullable<AthleteLanding['aiInsight']>;
  player: LandingProfile;
}

export function CoachInsight({ insight, player: { id } }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <PressableCard
      icon="auto_awesome"
      iconBg={colors.tintGold}
      iconColor={colors.accentInk}
      title={t('dashboard.athleteHome.insight')}
      trailing={insight.lastUpdated}
      onPress={wayTo('/player-detail', { id, tab: 'development' })}
    >
      <Text color={colors.inkSoft} style={styles.text}>
        {insight.text}
      </Text>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({ text: { marginTop: scale(10) } }));
