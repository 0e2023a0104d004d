import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { CapacityDots } from '../parts/CapacityDots';

/** What the colours of the hours mean. */
export function Legend() {
  const { t } = useTranslation();
  const swatches = [
    [t('planner.legendOpen'), { backgroundColor: colors.surface, borderColor: colors.green }],
    [t('planner.legendPartlyBooked'), { backgroundColor: colors.tintGold, borderColor: colors.gold }],
    [t('planner.legendFull'), { backgroundColor: colors.tintNeutral, borderColor: colors.border }],
  ] as const;
  return (
    <View style={styles.legend}>
      {swatches.map(([label, look]) => (
        <View key={label} style={styles.entry}>
          <View style={[styles.swatch, look]} />
          <Text size="caption" color={colors.muted}>
            {label}
          </Text>
        </View>
      ))}
      <View style={styles.entry}>
        <CapacityDots capacity={2} taken={1} freeColor={colors.green} takenColor={colors.borderStrong} />
        <Text size="caption" color={colors.muted}>
          {t('reservations.sharedSlot')}
        </Text>
      </View>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 14, rowGap: 6 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 12, height: 12, borderWidth: 1, borderRadius: 3 },
}));
