/*
 * Draws values as a smooth curve over a fading fill. The drawing is laid out 320 units wide and
 * stretched to the width at hand. Sparkline makes the spoken label and the gradient; Curve turns
 * values into points and uses their path twice, for the line and for the closed area below it.
 */
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { colors } from '@/theme';

import { FootLabels } from './FootLabels';
import { smoothPath } from './geometry';
import { spokenPoints } from './spoken';

export interface SparklineProps {
  data: number[];
  labels?: string[];
  height?: number;
  color?: string;
  fillFrom?: string;
  /** Sparklines on one screen need one each. */
  id?: string;
  /** How a value is read out. */
  write?: (value: number) => string;
}

const WIDTH = 320;
const MARGIN = 8;

export function Sparkline({
  data,
  labels = [],
  height = 120,
  color = colors.red,
  fillFrom = color,
  id = 'spark',
  write,
}: SparklineProps) {
  // Without write the text is undefined, and spokenPoints says the plain figure.
  const spoken = spokenPoints(
    data.map((value, index) => ({ label: labels[index], value, text: write?.(value) })),
  );
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={spoken}>
      <Svg width="100%" height={height} viewBox={`0 0 ${WIDTH} ${height}`} preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={`grad-${id}`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={fillFrom} stopOpacity={0.26} />
            <Stop offset="1" stopColor={fillFrom} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        {data.length > 1 && <Curve data={data} height={height} color={color} fill={`url(#grad-${id})`} />}
      </Svg>
      {labels.length > 0 && <FootLabels labels={labels} />}
    </View>
  );
}

interface CurveProps {
  data: number[];
  height: number;
  color: string;
  fill: string;
}

/**
 * Needs two values or more, as the caller checks: with one, the way across would be zero divided
 * by zero.
 */
function Curve({ data, height, color, fill }: CurveProps) {
  const highest = Math.max(...data);
  const range = highest - Math.min(...data);
  const line = smoothPath(
    data.map((value, index) => {
      const across = MARGIN + (index / (data.length - 1)) * (WIDTH - 2 * MARGIN);
      // At height 120 the highest value lies at 8 and the lowest at 112. Equal values run along
      // the bottom margin, with no range to divide by.
      return {
        x: isLayoutRTL() ? WIDTH - across : across,
        y: range ? MARGIN + ((highest - value) / range) * (height - 2 * MARGIN) : height - MARGIN,
      };
    }),
  );
  // Must be mirrored like the points: the area drops from the last one to the foot, runs back
  // under the first and closes.
  const [first, last] = isLayoutRTL() ? [WIDTH - MARGIN, MARGIN] : [MARGIN, WIDTH - MARGIN];
  return (
    <>
      <Path d={`${line}L${last} ${height}L${first} ${height}Z`} fill={fill} />
      <Path
        d={line}
        fill="none"
        stroke={color}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        vectorEffect="non-scaling-stroke"
      />
    </>
  );
}
