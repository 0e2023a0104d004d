import { Pressable, View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { tabState } from '@/ui/base/tabState';
import { Text } from '@/ui/base/Text';

import { Sideways } from './Sideways';

export interface KeyedOption<Key extends string = string> {
  key: Key;
  label: string;
  /** Says more than the label. */
  accessibilityLabel?: string;
}

interface Props<Key extends string> {
  items: readonly (KeyedOption<Key> & { icon?: IconName })[];
  value: Key | undefined;
  onChange: (key: Key) => void;
  /** Each segment as wide as its label; the row scrolls when they don't fit. */
  scrollable?: boolean;
}

export function SegmentedControl<Key extends string>({
  items,
  value,
  onChange,
  scrollable = false,
}: Props<Key>) {
  const segments = items.map(({ key, icon, label, accessibilityLabel = label }) => {
    const selected = key === value;
    return (
      <Pressable
        key={key}
        onPress={() => onChange(key)}
        {...tabState(selected)}
        accessibilityLabel={accessibilityLabel}
        style={[styles.tab, scrollable ? styles.clipped : styles.share]}
      >
        <View style={[styles.segment, scrollable && styles.own, selected && styles.selected]}>
          {icon && <Icon name={icon} size={17} color={selected ? colors.gold : colors.mutedAlt} />}
          <Text
            align="center"
            weight="extrabold"
            size="small"
            color={selected ? colors.onBrand : colors.muted}
            numberOfLines={1}
            adjustsFontSizeToFit={!scrollable}
            minimumFontScale={0.65}
            style={styles.label}
          >
            {label}
          </Text>
        </View>
      </Pressable>
    );
  });
  if (!scrollable) {
    return (
      <View accessibilityRole="tablist" style={styles.track}>
        {segments}
      </View>
    );
  }
  const place = items.findIndex(({ key }) => key === value) / Math.max(1, items.length - 1);
  return (
    <Sideways accessibilityRole="tablist" place={Math.max(0, place)} contentContainerStyle={styles.row}>
      <View style={[styles.track, styles.whole]}>{segments}</View>
    </Sideways>
  );
}

const styles = themedStyleSheet((palette) => ({
  track: {
    flexDirection: 'row',
    paddingHorizontal: 4,
    borderRadius: radius.lg,
    backgroundColor: palette.segment,
  },
  row: { flexGrow: 1 },
  // As wide as the screen also where the labels need less.
  whole: { flexGrow: 1 },
  tab: { borderRadius: radius.lg },
  // A long word gets more of the room than a short one, so that none has to be smaller.
  share: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', outlineOffset: 0 },
  // The row clips what lies outside it.
  clipped: { flexGrow: 1, outlineOffset: -2 },
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 36,
    marginVertical: 4,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.md,
  },
  label: { flexShrink: 1 },
  own: { minWidth: 44, paddingHorizontal: 10 },
  // The edge tells it from the track where a club's own colour is as dark as the night.
  selected: { backgroundColor: palette.navy, borderColor: palette.brandBorderStrong },
}));
