import { StyleSheet, View } from 'react-native';

import { Text } from '@/shell/uiKit';
import type { TextProps } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { Namesake } from './useNamesakes';

interface Props extends Pick<TextProps, 'size' | 'weight'> {
  player: { name: string } & Namesake;
}

/** Two lines: for a long name, or for the name and what tells it apart. */
export function PlayerName({ player: { name, detail }, ...look }: Props) {
  return (
    <View style={styles.name}>
      <Text {...look} numberOfLines={detail ? 1 : 2}>
        {name}
      </Text>
      {detail && (
        <Text size="caption" color={colors.muted} numberOfLines={1}>
          {detail}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ name: { flex: 1 } });
