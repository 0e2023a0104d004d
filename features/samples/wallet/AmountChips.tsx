import { Pressable, View } from 'react-native';

import { chosenState, Text } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

const AMOUNTS = ['100', '200', '500', '1000'];

interface Props {
  value: string;
  onChange: (amount: string) => void;
}

export function AmountChips({ value, onChange }: Props) {
  return (
    <View style={styles.row}>
      {AMOUNTS.map((amount) => {
        const chosen = amount === value;
        return (
          <Pressable
            key={amount}
            onPress={() => onChange(amount)}
            accessibilityRole="button"
            accessibilityLabel={`Set amount ${amount}`}
            {...chosenState(chosen)}
            style={({ pressed }) => [styles.chip, chosen && styles.chosen, pressed && styles.pressed]}
          >
            <Text align="center" weight="extrabold">
              {amount}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: 8, marginTop: 10 },
  chip: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.md,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.gold, backgroundColor: palette.canvasAlt },
  pressed: { opacity: 0.72 },
}));
