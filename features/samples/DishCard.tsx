import { View } from 'react-native';

import { Card, Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { Dish } from './dishes';

export function DishCard({ dish }: { dish: Dish }) {
  const { name, picture, description, price, time, favourite = false } = dish;
  return (
    <Card style={styles.card}>
      <View aria-hidden style={styles.picture}>
        <Text size="display">{picture}</Text>
      </View>
      <View style={styles.words}>
        <View style={styles.line}>
          <Text weight="extrabold" style={styles.name}>
            {name}
          </Text>
          <Icon
            name={favourite ? 'favorite' : 'favorite_border'}
            size={18}
            color={favourite ? colors.red : colors.placeholder}
          />
        </View>
        <Text size="small" color={colors.muted}>
          {description}
        </Text>
        <View style={[styles.line, styles.facts]}>
          <View style={styles.price}>
            <Text size="caption" weight="extrabold" color={colors.onBrand}>
              {price}
            </Text>
          </View>
          <Icon name="schedule" size={14} color={colors.muted} />
          <Text size="caption" color={colors.muted}>
            {time}
          </Text>
        </View>
        <View style={styles.cart}>
          <Icon name="add" size={16} color={colors.onBrand} />
          <Text size="small" weight="extrabold" color={colors.onBrand}>
            Add to Cart
          </Text>
        </View>
      </View>
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { flexDirection: 'row', gap: 14 },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderRadius: radius.lg,
    backgroundColor: palette.tintNeutral,
  },
  words: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
  facts: { marginTop: 2 },
  price: {
    marginEnd: 4,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: radius.pill,
    backgroundColor: palette.navy,
  },
  cart: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minHeight: 38,
    marginTop: 5,
    borderRadius: radius.md,
    backgroundColor: palette.navy,
  },
}));
