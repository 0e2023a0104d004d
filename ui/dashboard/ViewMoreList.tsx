import { useState } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { InSight } from '@/ui/screen/InSight';

export const DASHBOARD_PREVIEW_COUNT = 5;

export interface ViewMoreListProps<Item> {
  items: Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  previewCount?: number;
  /** Where the entries of the preview begin, in a list whose first ones are over. */
  previewFrom?: number;
  style?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
}

/** Some entries of a list, the first unless told otherwise, and all of them on demand. */
export function ViewMoreList<Item>({
  items,
  renderItem,
  previewCount = DASHBOARD_PREVIEW_COUNT,
  previewFrom = 0,
  style,
  listStyle,
}: ViewMoreListProps<Item>) {
  const { t } = useTranslation();
  const [expanded, setExpanded] = useState(false);
  const hidden = items.length - previewCount;
  const from = Math.max(0, Math.min(previewFrom, hidden));
  const shown = expanded ? items : items.slice(from, from + previewCount);
  return (
    <InSight open={expanded} style={style}>
      <View style={listStyle}>{shown.map(renderItem)}</View>
      {hidden > 0 && (
        <Pressable
          onPress={() => setExpanded(!expanded)}
          accessibilityRole="button"
          aria-expanded={expanded}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text size={scale(11.5)} weight="extrabold" color={colors.accentInk}>
            {expanded ? t('dashboard.showLess') : t('dashboard.viewMore', { count: hidden })}
          </Text>
          <Icon name={expanded ? 'expand_less' : 'expand_more'} size={scale(18)} color={colors.accentInk} />
        </Pressable>
      )}
    </InSight>
  );
}

const styles = themedStyleSheet((palette) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(4),
    minHeight: 44,
    marginTop: scale(9),
    borderRadius: radius.md,
    backgroundColor: palette.tintGold,
  },
  pressed: { opacity: 0.62 },
}));
