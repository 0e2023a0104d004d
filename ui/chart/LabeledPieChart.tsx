import { StyleSheet, View } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { Text } from '@/ui/base/Text';
import { useColumnWidth } from '@/ui/screen/column';

import { Pie, spokenShares } from './PieChart';
import type { PieSlice } from './PieChart';
import { pieLabels } from './pieLabels';

export interface LabeledPieChartProps {
  data: PieSlice[];
  size?: number;
  labelRadiusFactor?: number;
}

const PIE_SHARE = 0.72;
/** Of the card around the pie. */
const MARGIN = 24;

export function LabeledPieChart({ data, size = 220, labelRadiusFactor = 1.15 }: LabeledPieChartProps) {
  const width = useColumnWidth() / 2 - MARGIN;
  const radius = (size / 2) * PIE_SHARE;
  const labels = pieLabels(data, { size, around: radius * labelRadiusFactor, width });
  const above = Math.max(0, ...labels.map(({ top }) => -top));
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spokenShares(data)}
      style={{ width: size, height: size, marginVertical: above }}
    >
      <Pie data={data} size={size} radius={radius} />
      {labels.map(({ slice, lines, top, aside, toTheRight }, index) => {
        // The pie itself doesn't turn with the layout, so neither may its labels.
        const nearPie = toTheRight === isLayoutRTL() ? 'end' : 'start';
        return (
          // Not the text itself: in a browser one of the other language has its start on the other side.
          <View key={index} style={[styles.label, { top, [nearPie]: size / 2 + aside }]}>
            <Text align={nearPie} size="micro" weight="bold" color={slice.color} numberOfLines={lines.length}>
              {lines.join('\n')}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ label: { position: 'absolute' } });
