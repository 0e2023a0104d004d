/*
 * Draws a percentage as a ring around its figure. The value is first held within 0 to 100, and
 * arc, figure and spoken label all follow from that. The arc is the track's circle again, with a
 * dash as long as the share.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';

export interface RadialProgressProps {
  /** 0 to 100. */
  value: number;
  size?: number;
  strokeWidth?: number;
  color?: string;
  track?: string;
  label?: string;
  suffix?: string;
  valueSize?: number;
}

export function RadialProgress({
  value,
  size = 96,
  strokeWidth = 10,
  color = colors.gold,
  track = colors.segment,
  label,
  suffix = '%',
  valueSize = 20,
}: RadialProgressProps) {
  const held = Math.min(Math.max(value, 0), 100);
  // Only the words are rounded: 0.4 reads 0% but still draws a short arc.
  const figure = `${Math.round(held)}${suffix}`;
  // Half the stroke lies outside the circle: size 96 and stroke 10 give 43, so the outer edge
  // lands on 48.
  const radius = (size - strokeWidth) / 2;
  // About 270 at radius 43, so a value of 25 draws a dash of 67.5. The gap after it is a full
  // round, so no second dash begins.
  const circumference = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={label ? `${label}: ${figure}` : figure}
      style={{ width: size, height: size }}
    >
      <Svg width={size} height={size}>
        <Circle {...ring} stroke={track} />
        {/* An empty dash with round ends would still show as a dot. */}
        {held > 0 && (
          <Circle
            {...ring}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[(held / 100) * circumference, circumference]}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      <View style={styles.middle}>
        <Text size={valueSize} weight="extrabold" numberOfLines={1}>
          {figure}
        </Text>
        {label ? (
          <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1}>
            {label.toUpperCase()}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
