/*
 * Draws slices as SVG wedges and words their shares for a screen reader. Picture and wording both
 * start from wedgesOf, so a slice of zero or less is missing from both, though its value still
 * counts in the total. Pie does the drawing, and PieChart wraps it as one accessible image.
 */
import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme';

import { wedgePath, wedgesOf } from './geometry';
import { spokenPoints } from './spoken';

export interface PieSlice {
  label: string;
  value: number;
  color: string;
}

/** Eight colours in turn. */
export function sliceColor(index: number): string {
  const palette = [
    colors.brandInk,
    colors.accentInk,
    colors.blueDeep,
    colors.green,
    colors.orange,
    colors.purple,
    colors.redBright,
    colors.goldDeep,
  ];
  // Index 8 starts over with the first colour, and a negative index ends at brandInk.
  return palette[index % palette.length] ?? colors.brandInk;
}

export function PieChart({ data, size = 160 }: { data: PieSlice[]; size?: number }) {
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={spokenShares(data)}>
      <Pie data={data} size={size} radius={size / 2} />
    </View>
  );
}

export function Pie({ data, size, radius }: { data: PieSlice[]; size: number; radius: number }) {
  const wedges = wedgesOf(data);
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      {wedges.length === 0 && <Circle cx={size / 2} cy={size / 2} r={radius} fill={colors.segment} />}
      {wedges.map((wedge, index) => (
        <Path key={index} d={wedgePath(size / 2, radius, wedge)} fill={wedge.slice.color} />
      ))}
    </Svg>
  );
}

/**
 * A sweep of 90 degrees reads 25.0%.
 */
export const shareText = (sweep: number): string => `${((sweep / 360) * 100).toFixed(1)}%`;

export const spokenShares = (data: PieSlice[]): string =>
  spokenPoints(
    wedgesOf(data).map(({ slice, sweep }) => ({ label: slice.label, value: sweep, text: shareText(sweep) })),
  );
