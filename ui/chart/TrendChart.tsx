/*
 * Draws a series as totals or split by medal, with grid, legend and spoken label. The figures to
 * show are settled first; they set the axis, the axis sets the plot, and grid and series both
 * place themselves through that plot. The spoken label uses the same figures.
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { colors } from '@/theme';
import { Legend } from '@/ui/module/Legend';

import { FootLabels } from './FootLabels';
import { niceAxisStep } from './geometry';
import { spokenPoints } from './spoken';
import { TREND_START, TREND_WIDTH, trendPlot } from './trendPlot';
import { sumOf, TrendGrid, TrendMedals, TrendTotals } from './TrendSeries';

export interface TrendPoint {
  label: string;
  total: number;
  gold?: number;
  silver?: number;
  bronze?: number;
}

export interface TrendChartProps {
  data: TrendPoint[];
  /**
   * With byMedals, area stacks the medals, while line draws each medal's own count.
   */
  variant?: 'line' | 'area';
  mode?: 'total' | 'byMedals';
  height?: number;
  color?: string;
  goldColor?: string;
  silverColor?: string;
  bronzeColor?: string;
  totalLabel?: string;
  goldLabel?: string;
  silverLabel?: string;
  bronzeLabel?: string;
}

export function TrendChart({
  data,
  variant = 'line',
  mode = 'total',
  height = 160,
  color = colors.accentInk,
  goldColor = colors.gold,
  silverColor = colors.silver,
  bronzeColor = colors.bronze,
  totalLabel = 'Total',
  goldLabel = 'Gold',
  silverLabel = 'Silver',
  bronzeLabel = 'Bronze',
}: TrendChartProps) {
  const byMedals = mode === 'byMedals';
  // From the bottom up: stacking, legend and spoken text all keep this order.
  const medals = [
    { key: 'bronze', label: bronzeLabel, color: bronzeColor, counts: data.map((point) => point.bronze ?? 0) },
    { key: 'silver', label: silverLabel, color: silverColor, counts: data.map((point) => point.silver ?? 0) },
    { key: 'gold', label: goldLabel, color: goldColor, counts: data.map((point) => point.gold ?? 0) },
  ];
  // By medals, total is ignored: a total of 8 with only gold 2 counts as 2.
  const shown = byMedals ? sumOf(medals) : data.map((point) => point.total);
  // Measured by the sums even where medals are separate lines, so both variants share a scale.
  const axis = niceAxisStep(Math.max(1, ...shown));
  const plot = trendPlot(data.length, height, axis);
  const spoken = data.map(({ label }, index) => ({
    label,
    value: shown[index] ?? 0,
    text: byMedals ? medals.map((medal) => `${medal.label} ${medal.counts[index]}`).join(' ') : undefined,
  }));

  // The last foot label is taken from what follows the first, so a single point isn't named twice.
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={spokenPoints(spoken)}>
      <View style={styles.drawing}>
        <Svg width="100%" height={height} viewBox={`0 0 ${TREND_WIDTH} ${height}`}>
          <TrendGrid axis={axis} plot={plot} />
          {byMedals ? (
            <TrendMedals medals={medals} stacked={variant === 'area'} color={color} plot={plot} />
          ) : (
            <TrendTotals totals={shown} filled={variant === 'area'} color={color} plot={plot} />
          )}
        </Svg>
        <FootLabels
          inset={TREND_START}
          labels={[...data.slice(0, 1), ...data.slice(1).slice(-1)].map((point) => point.label)}
        />
      </View>
      <Legend entries={byMedals ? medals : [{ label: totalLabel, color }]} style={{ marginTop: 10 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The curve never grows beyond this, and its labels stand at its ends.
  drawing: { alignSelf: 'center', width: '100%', maxWidth: TREND_WIDTH },
});
