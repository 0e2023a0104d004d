import { Pressable } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { Sideways } from './Sideways';

interface Props<Key extends string> {
  tabs: readonly { key: Key; icon: IconName; label: string }[];
  shown: Key | undefined;
  onChoose: (key: Key) => void;
}

/** The tabs of a screen, from edge to edge. The one that is shown is always in view. */
export function TabStrip<Key extends string>({ tabs, shown, onChoose }: Props<Key>) {
  const place = tabs.findIndex(({ key }) => key === shown) / Math.max(1, tabs.length - 1);
  return (
    <Sideways accessibilityRole="tablist" place={Math.max(0, place)}>
      {tabs.map(({ key, icon, label }) => {
        const selected = key === shown;
        return (
          <Pressable
            key={key}
            onPress={() => onChoose(key)}
            accessibilityRole="tab"
            accessibilityLabel={label}
            aria-selected={selected}
            style={({ pressed }) => [styles.tab, selected && styles.selected, pressed && styles.pressed]}
          >
            <Icon name={icon} size={18} color={selected ? colors.gold : colors.mutedAlt} />
            <Text
              size="small"
              weight={selected ? 'extrabold' : 'semibold'}
              color={selected ? colors.onBrand : colors.muted}
              numberOfLines={1}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </Sideways>
  );
}

const styles = themedStyleSheet((palette) => ({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 44,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  selected: { borderColor: palette.navy, backgroundColor: palette.navy },
  pressed: { opacity: 0.7 },
}));
