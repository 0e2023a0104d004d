import { View } from 'react-native';

import type { NutritionMeal } from '@/data/plans/nutrition/records';
import type { ScannedMeal } from '@/data/plans/nutrition/scan';
import { useTranslation } from '@/i18n/useTranslation';
import { PrimaryAction, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { Bullets } from '../Bullets';
import { ScanCard } from './ScanCard';
import { energyText } from './words';

interface Props {
  meal: NutritionMeal;
  /** Its place in the day, from 1. */
  number: number;
  unit: string;
  scan: ScannedMeal | null;
  /** Absent where no photo can be told to belong to it. */
  onScan?: () => void;
}

export function Meal({ meal: { calories, items }, number, unit, scan, onScan }: Props) {
  const { t } = useTranslation();
  const name = t('aiPlans.nutrition.meal', { n: number });
  const action = t(scan ? 'aiPlans.scan.again' : 'aiPlans.scan.action');
  return (
    <View style={styles.meal}>
      <View style={styles.head}>
        <View style={styles.badge}>
          <Text size="small" weight="extrabold" color={colors.brandInk}>
            {number}
          </Text>
        </View>
        <Text accessibilityRole="header" weight="extrabold" style={styles.name}>
          {name}
        </Text>
        {calories !== '' && (
          <Text size="small" weight="bold" color={colors.muted}>
            {energyText(calories, unit, t)}
          </Text>
        )}
      </View>
      <Bullets items={items.map((text) => ({ text }))} />
      {scan && <ScanCard scan={scan} />}
      {onScan && (
        <PrimaryAction
          tone="ghost"
          icon="photo_camera"
          label={action}
          accessibilityLabel={`${action} · ${name}`}
          onPress={onScan}
        />
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  meal: { gap: 10, paddingTop: 14, borderTopWidth: 1, borderTopColor: palette.borderSoft },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: radius.sm,
    backgroundColor: palette.tintNavy,
  },
  name: { flex: 1 },
}));
