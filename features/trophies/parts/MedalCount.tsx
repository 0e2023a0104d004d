import { StyleSheet, View } from 'react-native';

import type { MedalType } from '@/core/words/medals';
import { useTranslation } from '@/i18n/useTranslation';
import { heardAs, Text } from '@/shell/uiKit';

import { medalLabel, medalPalette } from '../medals';

interface Props {
  medal: MedalType;
  count: number | string;
  color?: string;
}

/** How many of one medal, where there is no room for its name. */
export function MedalCount({ medal, count, color }: Props) {
  const { t } = useTranslation();
  return (
    <View {...heardAs(`${count} ${medalLabel(medal, t)}`)} style={styles.medal}>
      <MedalDot medal={medal} />
      <Text size="small" weight="bold" color={color}>
        {count}
      </Text>
    </View>
  );
}

export const MedalDot = ({ medal }: { medal: MedalType }) => (
  <View style={[styles.dot, { backgroundColor: medalPalette(medal).color }]} />
);

const styles = StyleSheet.create({
  medal: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
