/*
 * Draws the supervisor's comparison as one labelled bar per key, in a card that leads to the
 * sports page. COMPARISONS sets which bars there are and their order, and each key serves both to
 * find the figure and to complete the label's translation key.
 */
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FigureBar, PressableCard, scale } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { COMPARISONS } from './records';
import type { SupervisorLanding } from './records';

/**
 * The bars come from the shared kit, not from the landing folder's component of the same name.
 */
export function Comparison({ comparison }: { comparison: SupervisorLanding['comparison'] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <PressableCard
      icon="bar_chart"
      title={t('dashboard.supervisorHome.comparison')}
      onPress={wayTo('/sports')}
    >
      <View style={styles.bars}>
        {COMPARISONS.map((key) => (
          <FigureBar
            key={key}
            label={t(`dashboard.supervisorHome.comparisonKey.${key}`)}
            value={comparison[key]}
            color={colors.brandInk}
          />
        ))}
      </View>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({ bars: { gap: scale(11), marginTop: scale(12) } }));
