import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, radius } from '@/theme';
import { Text } from '@/ui/base/Text';

export interface AvatarProps {
  initials: string;
  uri?: string | null;
  color?: string;
  size?: number;
  rounded?: number;
  fg?: string;
}

export function Avatar({
  initials,
  uri,
  color = colors.navy,
  size = 42,
  rounded = radius.md,
  fg = colors.onBrand,
}: AvatarProps) {
  const [failedUri, setFailedUri] = useState<string>();
  return (
    <View style={[styles.tile, { width: size, height: size, borderRadius: rounded, backgroundColor: color }]}>
      {uri && uri !== failedUri ? (
        <Image
          source={uri}
          recyclingKey={uri}
          onError={() => setFailedUri(uri)}
          contentFit="cover"
          transition={150}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Text weight="extrabold" size={size * 0.32} color={fg} numberOfLines={1}>
          {initials}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
