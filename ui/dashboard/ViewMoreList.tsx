import { useState } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { scale } from '@/ui/base/scale';
import { InSight } from '@/ui/screen/InSight';

import { MoreButton } from './MoreButton';

export const DASHBOARD_PREVIEW_COUNT = 5;

export interface ViewMoreListProps<Item> {
  items: Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  previewCount?: number;
  /** In place of "View 4 more" and "Show less". */
  words?: { more: (hidden: number) => string; moreLabel: string; less: string };
  style?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
}

/** The first entries of a list, and all of them on demand. */
export function ViewMoreList<Item>({
  items,
  renderItem,
  previewCount = DASHBOARD_PREVIEW_COUNT,
  words,
  style,
  listStyle,
}: ViewMoreListProps<Item>) {
  const { t } = useTranslation();
  const [expanded, setExpanded] = useState(false);
  const hidden = items.length - previewCount;
  const more = words?.more(hidden) ?? t('dashboard.viewMore', { count: hidden });
  const less = words?.less ?? t('dashboard.showLess');
  const shown = expanded ? items : items.slice(0, previewCount);
  return (
    <InSight open={expanded} style={style}>
      <View style={listStyle}>{shown.map((item, place) => renderItem(item, place))}</View>
      {hidden > 0 && (
        <MoreButton
          open={expanded}
          label={expanded ? less : more}
          accessibilityLabel={expanded ? less : words?.moreLabel}
          onPress={() => setExpanded(!expanded)}
          style={styles.more}
        />
      )}
    </InSight>
  );
}

const styles = StyleSheet.create({ more: { marginTop: scale(9) } });
