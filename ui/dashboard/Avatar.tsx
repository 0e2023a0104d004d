import { StyleSheet, View } from 'react-native';

import { colors, radius } from '@/theme';
import { Photo } from '@/ui/base/Photo';
import { Text } from '@/ui/base/Text';

import { dashInitials, decentInitials } from './avatars';

export interface AvatarProps {
  /** Whose first letters stand where there is no photo. */
  name?: string;
  /** In place of those. */
  initials?: string;
  uri?: string | null;
  color?: string;
  size?: number;
  rounded?: number;
  fg?: string;
}

/** Who or what a row is about. The name stands beside it, so the letters aren't read out. */
export function Avatar({
  name = '',
  initials = dashInitials(name),
  uri,
  color = colors.navy,
  size = 42,
  rounded = radius.md,
  fg = colors.onBrand,
}: AvatarProps) {
  return (
    <View
      aria-hidden
      style={[styles.tile, { width: size, height: size, borderRadius: rounded, backgroundColor: color }]}
    >
      <Photo uri={uri}>
        <Text weight="extrabold" size={size * 0.32} color={fg} numberOfLines={1}>
          {decentInitials(initials)}
        </Text>
      </Photo>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
