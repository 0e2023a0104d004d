import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { sidewaysOffset } from '@/ui/base/sidewaysOffset';
import { Text } from '@/ui/base/Text';
import { useColumnWidth } from '@/ui/screen/column';

interface Props<Key extends string> {
  tabs: readonly { key: Key; icon: IconName; label: string }[];
  shown: Key | undefined;
  onChoose: (key: Key) => void;
}

/** The tabs of a screen, from edge to edge. The one that is shown is always in view. */
export function TabStrip<Key extends string>({ tabs, shown, onChoose }: Props<Key>) {
  const strip = useRef<ScrollView>(null);
  const width = useColumnWidth();
  const [length, setLength] = useState(width);
  const furthest = Math.max(0, length - width);
  const place = tabs.findIndex(({ key }) => key === shown) / Math.max(1, tabs.length - 1);
  useEffect(() => {
    strip.current?.scrollTo({ x: sidewaysOffset(furthest * place, furthest) });
  }, [furthest, place]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      onContentSizeChange={setLength}
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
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
    </ScrollView>
  );
}

const styles = themedStyleSheet((palette) => ({
  strip: { flexGrow: 0, flexShrink: 0, marginHorizontal: -18 },
  tabs: { gap: 8, paddingHorizontal: 18 },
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
