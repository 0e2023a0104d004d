/*
 * Offers the two name orders as a pair of chips, of which at most one is chosen. The choice lives
 * with the caller: a tap reports the new order through onChange, and the chips redraw when it
 * comes back as value.
 */
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { scale } from '@/ui/base/scale';

import type { PeopleFilter } from './filter';

interface Props {
  /**
   * Null when no order is chosen.
   */
  value: PeopleFilter['sortBy'];
  onChange: (value: PeopleFilter['sortBy']) => void;
}

/**
 * The key is what goes into the filter, the label is a translation key. The chips stand in this
 * order.
 */
const ORDERS = [
  { key: 'asc', label: 'athletes.filters.nameAsc' },
  { key: 'desc', label: 'athletes.filters.nameDesc' },
] as const;

/**
 * A tap on the chosen chip takes the order away: with "asc" chosen, tapping it reports null, while
 * tapping the other reports "desc".
 */
export function PeopleSort({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {ORDERS.map(({ key, label }) => {
        const chosen = key === value;
        return (
          <Pressable
            key={key}
            onPress={() => onChange(chosen ? null : key)}
            accessibilityRole="button"
            accessibilityLabel={t(label)}
            {...chosenState(chosen)}
            style={({ pressed }) => [styles.chip, chosen && styles.chosen, pressed && styles.pressed]}
          >
            <Icon name="sort_by_alpha" size={scale(15)} color={chosen ? colors.gold : colors.mutedAlt} />
            <Text size="small" weight="bold" color={chosen ? colors.onBrand : colors.muted}>
              {t(label)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The chip lists its styles as chip, chosen, pressed, and later ones win, so the navy of chosen
 * covers the plain border and background.
 */
const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: scale(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.navy, backgroundColor: palette.navy },
  pressed: { opacity: 0.7 },
}));
