import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { FieldLabel, Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

interface Option<Key extends string> {
  key: Key;
  label: string;
  icon?: IconName;
  /** In place of an icon. */
  mark?: ReactNode;
  /** The ground of a chosen one. */
  tint?: string;
}

interface Props<Key extends string> {
  label: string;
  options: readonly Option<Key>[];
  isChosen: (key: Key) => boolean;
  onPress: (key: Key) => void;
}

/** A few choices side by side, each to be pressed on and off. */
export function ChipPicker<Key extends string>({ label, options, isChosen, onPress }: Props<Key>) {
  return (
    <View>
      <FieldLabel required={false}>{label}</FieldLabel>
      <View style={styles.chips}>
        {options.map(({ key, label: name, icon, mark, tint = colors.tintGold }) => {
          const chosen = isChosen(key);
          return (
            <Pressable
              key={key}
              onPress={() => onPress(key)}
              accessibilityRole="checkbox"
              aria-checked={chosen}
              accessibilityLabel={name}
              style={({ pressed }) => [
                styles.chip,
                chosen && { borderColor: colors.gold, backgroundColor: tint },
                pressed && styles.pressed,
              ]}
            >
              {mark}
              {icon && <Icon name={icon} size={16} color={chosen ? colors.accentInk : colors.mutedAlt} />}
              <Text size="small" weight={chosen ? 'extrabold' : 'semibold'}>
                {name}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 44,
    paddingHorizontal: 13,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  pressed: { opacity: 0.72 },
}));
