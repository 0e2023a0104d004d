import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { IconButton, LiveText, SectionHead } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { Week } from './useWeek';
import { weekRangeLabel } from './words';

interface Props extends Pick<Week, 'days' | 'step'> {
  /** Doesn't say which week it is. */
  bare?: boolean;
}

export function WeekHead(week: Props) {
  const { t } = useTranslation();
  return (
    <SectionHead icon="event_available" title={t('planner.pickADay')}>
      <WeekSteps {...week} />
    </SectionHead>
  );
}

/** Leafs through the weeks. */
export function WeekSteps({ days, step, bare = false }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.weeks}>
      <IconButton icon="chevron_left" size={32} label={t('planner.prevWeek')} onPress={() => step(-1)} />
      {!bare && (
        <LiveText size="small" weight="bold" color={colors.inkSoft}>
          {weekRangeLabel(days)}
        </LiveText>
      )}
      <IconButton icon="chevron_right" size={32} label={t('planner.nextWeek')} onPress={() => step(1)} />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  weeks: { flexDirection: 'row', alignItems: 'center', gap: 2 },
}));
