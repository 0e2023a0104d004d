import { StyleSheet, View } from 'react-native';

import { Text } from '@/shell/uiKit';
import type { TextProps } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { Namesake } from './useNamesakes';

const SMALLER = { body: 'small', small: 'caption' } as const;

interface Props extends Pick<TextProps, 'weight'> {
  player: { name: string } & Namesake;
  size?: keyof typeof SMALLER;
}

/** From here on two lines may not hold a name, and it is by their ends that long ones differ. */
const LONG = 23;

/** Two lines, or three smaller ones for a long name. What tells it apart takes the last of them. */
export function PlayerName({ player: { name, detail }, size = 'body', weight }: Props) {
  const isLong = name.length >= LONG;
  const lines = isLong ? 3 : 2;
  return (
    <View style={styles.name}>
      <Text
        size={isLong ? SMALLER[size] : size}
        weight={weight}
        numberOfLines={detail ? lines - 1 : lines}
        // Three lines that grew further would leave their row of the attendance sheet.
        {...(isLong && { maxFontSizeMultiplier: 1.1, style: styles.low })}
      >
        {name}
      </Text>
      {detail && (
        <Text size="caption" color={colors.muted} numberOfLines={1} style={isLong && styles.low}>
          {detail}
        </Text>
      )}
    </View>
  );
}

// Arabic lines would be higher by themselves.
const styles = StyleSheet.create({ name: { flex: 1 }, low: { lineHeight: 15 } });
