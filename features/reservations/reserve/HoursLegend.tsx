import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Legend } from '@/shell/uiKit';
import { colors } from '@/theme';

import { CapacityDots } from '../parts/CapacityDots';

/** What the colours of the hours mean. */
export function HoursLegend() {
  const { t } = useTranslation();
  const swatch = (backgroundColor: string, borderColor: string) => (
    <View style={[styles.swatch, { backgroundColor, borderColor }]} />
  );
  return (
    <Legend
      entries={[
        { label: t('planner.legendOpen'), mark: swatch(colors.surface, colors.green) },
        { label: t('planner.legendPartlyBooked'), mark: swatch(colors.tintGold, colors.gold) },
        { label: t('planner.legendFull'), mark: swatch(colors.tintNeutral, colors.border) },
        {
          label: t('reservations.sharedSlot'),
          mark: (
            <CapacityDots capacity={2} taken={1} freeColor={colors.green} takenColor={colors.borderStrong} />
          ),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ swatch: { width: 12, height: 12, borderWidth: 1, borderRadius: 3 } });
