import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  label: string;
  value: number;
  /** The colour of the value. */
  tone: string;
}

/** One of several figures that share a line. */
export function Stat({ label, value, tone }: Props) {
  return (
    <View accessible style={{ flex: 1 }}>
      <Text align="center" size="figure" weight="extrabold" color={tone}>
        {value}
      </Text>
      <Text align="center" size="caption" color={colors.muted}>
        {label}
      </Text>
    </View>
  );
}
