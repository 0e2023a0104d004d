import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  name: string;
  figure: string | number;
  /** What is counted. */
  unit?: string;
  /** Of the dot before the name. */
  color?: string;
}

/** A name and its figure, as a line of a card. */
export function FigureRow({ name, figure, unit, color }: Props) {
  return (
    <View accessible style={styles.row}>
      {color && <View style={[styles.dot, { backgroundColor: color }]} />}
      <Text size="small" weight="semibold" style={styles.name}>
        {name}
      </Text>
      <Text weight="extrabold">
        {figure}
        {unit && (
          <Text size="caption" weight="medium" color={colors.muted}>
            {` ${unit}`}
          </Text>
        )}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  name: { flex: 1 },
}));
