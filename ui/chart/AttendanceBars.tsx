import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { colors, radius, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Legend } from '@/ui/module/Legend';

import type { ChartPoint } from './MiniBars';

export interface AttendanceBarsProps {
  /** Percentages. */
  data: ChartPoint[];
  target?: number;
  targetLabel?: string;
  height?: number;
}

/** The lowest figure of the axis: never above 40, so that small differences don't look like large ones. */
export function axisFloor(values: number[], target: number): number {
  const lowest = Math.floor(Math.min(target, ...values) / 10) * 10;
  return Math.min(Math.max(lowest, 0), 40);
}

function verdictColor(value: number, target: number): string {
  if (value < target) return colors.red;
  return value < target + 10 ? colors.blue : colors.brandInk;
}

/** Each figure stands level with its line. */
const FIGURE_HEIGHT = scale(12);
const QUARTERS = [0, 1, 2, 3, 4];

export function AttendanceBars({ data, target = 70, targetLabel, height = scale(148) }: AttendanceBarsProps) {
  const floor = axisFloor(
    data.map((point) => point.value),
    target,
  );
  const span = 100 - floor;
  const heightOf = (value: number) => Math.min(Math.max((value - floor) / span, 0), 1) * height;

  return (
    <View>
      <View style={styles.chart}>
        <View style={[styles.figures, { height: height + FIGURE_HEIGHT }]}>
          {QUARTERS.map((quarter) => (
            <Text key={quarter} size={scale(8.5)} weight="bold" color={colors.muted} style={styles.figure}>
              {`${Math.round(100 - (span / 4) * quarter)}%`}
            </Text>
          ))}
        </View>
        <View style={styles.body}>
          <View style={{ height }}>
            {QUARTERS.map((quarter) => (
              <View key={quarter} style={[styles.gridLine, { top: (height / 4) * quarter }]} />
            ))}
            <View style={styles.bars}>
              {data.map(({ label, value }, index) => (
                <View key={index} style={styles.column}>
                  <View
                    accessible
                    accessibilityRole="image"
                    accessibilityLabel={`${label}: ${Math.round(value)}%`}
                    style={[
                      styles.bar,
                      {
                        height: Math.max(scale(5), heightOf(value)),
                        backgroundColor: verdictColor(value, target),
                      },
                    ]}
                  />
                </View>
              ))}
            </View>
            <View style={[styles.target, { bottom: heightOf(target) }]}>
              <DashedLine />
            </View>
          </View>
          <View style={styles.labels}>
            {data.map(({ label }, index) => (
              <Text
                key={index}
                align="center"
                size={scale(9)}
                weight="bold"
                color={colors.muted}
                numberOfLines={1}
                style={styles.label}
              >
                {label}
              </Text>
            ))}
          </View>
        </View>
      </View>
      {targetLabel ? (
        <Legend
          style={styles.legend}
          entries={[
            {
              label: targetLabel,
              mark: (
                <View style={styles.sample}>
                  <DashedLine />
                </View>
              ),
            },
          ]}
        />
      ) : null}
    </View>
  );
}

function DashedLine() {
  return (
    <Svg width="100%" height={1.5}>
      <Line
        x1="0"
        x2="100%"
        y1={0.75}
        y2={0.75}
        stroke={colors.inkSoft}
        strokeWidth={1.5}
        strokeDasharray="5 4"
      />
    </Svg>
  );
}

const styles = themedStyleSheet((palette) => ({
  chart: { flexDirection: 'row', gap: scale(8) },
  figures: { justifyContent: 'space-between', alignItems: 'flex-end', marginTop: -FIGURE_HEIGHT / 2 },
  figure: { lineHeight: FIGURE_HEIGHT },
  body: { flex: 1 },
  gridLine: { position: 'absolute', start: 0, end: 0, height: 1, backgroundColor: palette.borderSoft },
  bars: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'flex-end' },
  column: { flex: 1, alignItems: 'center' },
  bar: { width: scale(22), borderTopStartRadius: radius.sm, borderTopEndRadius: radius.sm },
  target: { position: 'absolute', start: 0, end: 0, pointerEvents: 'none' },
  labels: { flexDirection: 'row', marginTop: scale(6) },
  label: { flex: 1, paddingHorizontal: scale(2) },
  legend: { justifyContent: 'flex-start', marginTop: scale(10) },
  sample: { width: scale(16) },
}));
