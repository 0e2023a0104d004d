import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip, FieldLabel } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';

interface Option<Key extends string> {
  key: Key;
  label: string;
  icon?: IconName;
  /** In place of an icon. */
  mark?: ReactNode;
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
        {options.map(({ key, ...look }) => {
          const chosen = isChosen(key);
          return (
            <Chip
              key={key}
              {...look}
              chosen={chosen}
              onPress={() => onPress(key)}
              accessibilityRole="checkbox"
              aria-checked={chosen}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
