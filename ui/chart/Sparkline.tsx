import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { grouped } from '@/core/words/numbers';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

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
  /** The highest and the lowest figure stand beside the line. */
  write?: (value: number) => string;
}

const WIDTH = 320;
const MARGIN = 8;
/** Room for a figure above the line, and for one below it. */
const FIGURE = 18;

const toOnePlace = (value: number) => grouped(Math.round(value * 10) / 10);

export function Sparkline({
  data,
  labels = [],
  height = 120,
  color = colors.red,
  fillFrom = color,
  id = 'spark',
  write = toOnePlace,
}: SparklineProps) {
  const spoken = spokenPoints(
    data.map((value, index) => ({ label: labels[index], value, text: write(value) })),
  );
  const points = data.length > 1 ? pointsOf(data, height) : [];
  const [highest, lowest] = [Math.max(...data), Math.min(...data)];
  const figureAt = (value: number, above: boolean) => {
    const point = points[data.indexOf(value)];
    return point && <Figure {...point} above={above} text={write(value)} />;
  };
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={spoken}>
      <Svg width="100%" height={height} viewBox={`0 0 ${WIDTH} ${height}`} preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={`grad-${id}`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={fillFrom} stopOpacity={0.26} />
            <Stop offset="1" stopColor={fillFrom} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        {points.length > 0 && <Curve {...{ points, height, color }} fill={`url(#grad-${id})`} />}
      </Svg>
      {figureAt(highest, true)}
      {lowest < highest && figureAt(lowest, false)}
      {labels.length > 0 && <FootLabels labels={labels} />}
    </View>
  );
}

interface Place {
  /** From where the line begins, in reading direction. */
  across: number;
  y: number;
}

function pointsOf(data: number[], height: number): Place[] {
  const highest = Math.max(...data);
  const range = highest - Math.min(...data);
  return data.map((value, index) => ({
    across: MARGIN + (index / (data.length - 1)) * (WIDTH - 2 * MARGIN),
    y: range ? FIGURE + ((highest - value) / range) * (height - 2 * FIGURE) : height - MARGIN,
  }));
}

interface CurveProps {
  points: Place[];
  height: number;
  color: string;
  fill: string;
}

function Curve({ points, height, color, fill }: CurveProps) {
  const line = smoothPath(points.map(({ across, y }) => ({ x: isLayoutRTL() ? WIDTH - across : across, y })));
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

const HALF = 24;

function Figure({ across, y, above, text }: Place & { above: boolean; text: string }) {
  const middle = Math.min(Math.max(across, HALF), WIDTH - HALF);
  return (
    <View style={[styles.figure, { start: `${(middle / WIDTH) * 100}%`, top: above ? y - FIGURE : y + 4 }]}>
      <Text align="center" size="micro" weight="extrabold" color={colors.inkSoft} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  figure: { position: 'absolute', width: 2 * HALF, marginStart: -HALF },
}));
