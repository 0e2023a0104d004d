import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Avatar, avatarColor, dashRowStyle, PressableRow, RankBadge, scale, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** The place in the list, from 0. */
  index: number;
  ranked?: boolean;
  name: string;
  detail: string;
  imageUrl?: string | null;
  onPress?: () => void;
  a11yLabel?: string;
  /** The figure at the end. */
  children: ReactNode;
}

/** Who or what stands in a list of the dashboard. */
export function ListedRow({ index, ranked, name, detail, imageUrl, onPress, a11yLabel, children }: Props) {
  return (
    <PressableRow onPress={onPress} a11yLabel={a11yLabel} style={dashRowStyle()}>
      {ranked && <RankBadge index={index} />}
      <Avatar name={name} uri={imageUrl} color={avatarColor(index)} size={scale(36)} />
      <View style={styles.words}>
        <Text size="small" weight="bold" numberOfLines={2}>
          {name || '—'}
        </Text>
        {detail !== '' && (
          <Text size="caption" color={colors.muted} numberOfLines={2}>
            {detail}
          </Text>
        )}
      </View>
      {children}
    </PressableRow>
  );
}

const styles = themedStyleSheet(() => ({ words: { flex: 1, gap: 1 } }));
