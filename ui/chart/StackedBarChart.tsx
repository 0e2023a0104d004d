/*
 * Draws rows as horizontal bars of coloured segments on one shared axis. The largest row total
 * sets that axis through niceAxisStep, and segments and grid lines both take their place as
 * percentages of its top, so they agree at any width. Segments get their spoken names from the
 * legend by key.
 */
import { View } from 'react-native';

import { spoken } from '@/i18n/inOneLine';
import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { Legend } from '@/ui/module/Legend';

import { niceAxisStep } from './geometry';

export interface StackedBarRow {
  label: string;
  /**
   * Keys must differ within a row, as they are React keys. Zero values are read out but not drawn.
   */
  segments: { key: string; value: number; color: string }[];
}

export interface LegendItem {
  /** Of the segments that it names. */
  key: string;
  label: string;
  color: string;
}

export interface StackedBarChartProps {
  data: StackedBarRow[];
  legend?: LegendItem[];
  barHeight?: number;
}

const totalOf = (row: StackedBarRow): number => row.segments.reduce((sum, segment) => sum + segment.value, 0);

export function StackedBarChart({ data, legend = [], barHeight = 22 }: StackedBarChartProps) {
  // The floor of 1 keeps share from dividing by zero when there are no rows. A largest total of 41
  // gives steps of 20 and a top of 80.
  const { top, ticks } = niceAxisStep(Math.max(1, ...data.map(totalOf)));
  const share = (value: number) => `${(value / top) * 100}%` as const;
  // A key without a legend entry gives an empty name, and the trim then leaves just the number.
  const nameOf = (key: string) => legend.find((item) => item.key === key)?.label ?? '';

  return (
    <View>
      <View style={styles.rows}>
        {data.map((row, index) => (
          <View
            key={index}
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${row.label}: ${spoken(row.segments.map(({ key, value }) => `${nameOf(key)} ${value}`.trim()))}`}
            style={styles.row}
          >
            <Text size="micro" weight="semibold" color={colors.muted} numberOfLines={1} style={styles.label}>
              {row.label}
            </Text>
            <View style={[styles.track, { height: barHeight }]}>
              {ticks.map((tick) => (
                <View key={tick} style={[styles.gridLine, { start: share(tick) }]} />
              ))}
              {row.segments
                .filter((segment) => segment.value > 0)
                .map(({ key, value, color }) => (
                  <View key={key} style={{ width: share(value), backgroundColor: color }} />
                ))}
            </View>
          </View>
        ))}
      </View>
      <View style={styles.ticks}>
        {ticks.map((tick) => (
          <Text key={tick} size="micro" weight="semibold" color={colors.muted}>
            {Math.round(tick)}
          </Text>
        ))}
      </View>
      {legend.length > 0 && <Legend entries={legend} style={{ marginTop: 10 }} />}
    </View>
  );
}

/**
 * The 80 before the ticks is the label's 72 and the row's gap of 8, so the figures begin under the
 * track; change them together.
 */
const styles = themedStyleSheet((palette) => ({
  rows: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: 72 },
  track: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: palette.canvasAlt,
  },
  gridLine: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: palette.borderSoft },
  ticks: { flexDirection: 'row', justifyContent: 'space-between', marginStart: 80, marginTop: 6 },
}));
