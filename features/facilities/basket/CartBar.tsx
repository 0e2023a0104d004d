import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet, withAlpha } from '@/theme';

import { CountdownRing } from '../look/CountdownRing';
import type { FacilityCart } from '../records/basket';
import type { FacilityCategory } from '../records/catalogue';
import { useHoldCountdown } from '../useHoldCountdown';
import { money } from '../words';
import { categoryOf, timerText, URGENT } from './payment';

interface Props {
  cart: FacilityCart;
  categories: readonly FacilityCategory[];
  onPress: () => void;
}

/** Stands at the foot of the screen while something is held: how long still, and what it comes to. */
export function CartBar({ cart: { items, total, readAt }, categories, onPress }: Props) {
  const { t } = useTranslation();
  const soonest = Math.min(...items.map(({ secondsLeft }) => secondsLeft));
  const left = useHoldCountdown(readAt, (elapsed) => Math.max(0, soonest - elapsed));
  const holds = items.flatMap((item) => categoryOf(item, categories)?.holdSeconds ?? []);
  const urgent = left <= URGENT;
  const count = items.length;
  return (
    <View style={styles.place}>
      <Pressable
        onPress={onPress}
        accessibilityRole="button"
        accessibilityLabel={t('facilities.cart.reviewA11y', { count })}
        style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
      >
        <CountdownRing fraction={holds.length ? left / Math.min(...holds) : 1} urgent={urgent} size={42}>
          <Text size="micro" weight="extrabold" color={colors.onBrand}>
            {timerText(left)}
          </Text>
        </CountdownRing>
        <View style={styles.words}>
          <Text weight="extrabold" color={colors.onBrand}>
            {t('facilities.cart.held', { count })}
          </Text>
          <Text
            size="caption"
            weight={urgent ? 'extrabold' : 'medium'}
            color={urgent ? colors.gold : colors.onBrandMuted}
          >
            {t(left === 0 ? 'facilities.cart.expired' : 'facilities.cart.payBeforeTimer')}
          </Text>
        </View>
        <Text weight="extrabold" color={colors.gold}>
          {money(total, t)}
        </Text>
        <Icon name="chevron_right" size={20} color={colors.onBrandMuted} />
      </Pressable>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  place: { paddingHorizontal: 18, paddingBottom: 12, pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    padding: 9,
    paddingEnd: 14,
    borderWidth: 1,
    borderColor: withAlpha(palette.gold, 0.28),
    borderRadius: radius.pill,
    backgroundColor: palette.navy,
    ...shadows.nav,
  },
  words: { flex: 1 },
  pressed: { opacity: 0.85, transform: [{ scale: 0.99 }] },
}));
