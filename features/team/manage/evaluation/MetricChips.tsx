import { Pressable, View } from 'react-native';

import type { NamedOption } from '@/data/shared/options';
import { Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';

interface Props {
  metrics: readonly NamedOption[];
  chosen: string;
  onChoose: (id: string) => void;
}

export function MetricChips({ metrics, chosen, onChoose }: Props) {
  return (
    <View style={styles.chips}>
      {metrics.map(({ id, name }) => (
        <Pressable
          key={id}
          onPress={() => onChoose(id)}
          accessibilityRole="button"
          accessibilityLabel={name}
          {...chosenState(id === chosen)}
          style={({ pressed }) => [styles.chip, id === chosen && styles.chosen, pressed && styles.pressed]}
        >
          <Text size="small" weight="bold" color={id === chosen ? colors.onBrand : colors.inkSoft}>
            {name}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.navy, backgroundColor: palette.navy },
  pressed: { opacity: 0.72 },
}));
