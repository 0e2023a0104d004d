import { Pressable, View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

export type Method = 'card' | 'bank' | 'cash';

const METHODS: [method: Method, label: string, icon: IconName][] = [
  ['card', 'Credit/Debit Card', 'credit_card'],
  ['bank', 'Bank Transfer', 'account_balance'],
  ['cash', 'Cash at Front Desk', 'point_of_sale'],
];

interface Props {
  value: Method;
  onChange: (method: Method) => void;
}

export function MethodCards({ value, onChange }: Props) {
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {METHODS.map(([method, label, icon]) => {
        const chosen = method === value;
        const ink = chosen ? colors.onBrand : colors.inkSoft;
        return (
          <Pressable
            key={method}
            onPress={() => onChange(method)}
            accessibilityRole="radio"
            aria-checked={chosen}
            style={({ pressed }) => [styles.card, chosen && styles.chosen, pressed && styles.pressed]}
          >
            <Icon name={icon} size={22} color={ink} />
            <Text align="center" size="caption" weight="bold" color={ink}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 7,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.navy, backgroundColor: palette.navy },
  pressed: { opacity: 0.72 },
}));
