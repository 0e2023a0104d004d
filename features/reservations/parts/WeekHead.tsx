import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { IconButton, LiveText, SectionHead } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { Week } from './useWeek';
import { weekRangeLabel } from './words';

/** Leafs through the weeks. */
export function WeekHead({ days, step }: Pick<Week, 'days' | 'step'>) {
  const { t } = useTranslation();
  return (
    <SectionHead title={t('planner.pickADay')}>
      <View style={styles.weeks}>
        <IconButton icon="chevron_left" size={32} label={t('planner.prevWeek')} onPress={() => step(-1)} />
        <LiveText size="small" weight="bold" color={colors.inkSoft}>
          {weekRangeLabel(days)}
        </LiveText>
        <IconButton icon="chevron_right" size={32} label={t('planner.nextWeek')} onPress={() => step(1)} />
      </View>
    </SectionHead>
  );
}

const styles = themedStyleSheet(() => ({
  weeks: { flexDirection: 'row', alignItems: 'center', gap: 2 },
}));
