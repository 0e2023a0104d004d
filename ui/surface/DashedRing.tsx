import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { colors } from '@/theme';

interface Props {
  size: number;
  color?: string;
  /** The diameter of a bead. */
  strokeWidth?: number;
  beads?: number;
  opacity?: number;
}

/** A ring of beads over the whole of its parent. */
export function DashedRing({
  size,
  color = colors.gold,
  strokeWidth = 2.2,
  beads = 10,
  opacity = 0.85,
}: Props) {
  const radius = size / 2 - strokeWidth / 2;
  // Round caps turn a dash of next to nothing into a dot.
  const gap = (2 * Math.PI * radius) / beads - 0.01;
  return (
    <View aria-hidden style={styles.ring}>
      <Svg width={size} height={size} opacity={opacity}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeDasharray={[0.01, gap]}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
