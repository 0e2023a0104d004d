import { StyleSheet, View } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { Text } from '@/ui/base/Text';
import { useIsNarrow } from '@/ui/screen/column';

import { onCircle, wedgesOf } from './geometry';
import { Pie, shareText, spokenShares } from './PieChart';
import type { PieSlice } from './PieChart';

export interface LabeledPieChartProps {
  data: PieSlice[];
  size?: number;
  labelRadiusFactor?: number;
}

const PIE_SHARE = 0.72;

export function LabeledPieChart({ data, size = 220, labelRadiusFactor = 1.15 }: LabeledPieChartProps) {
  // Beside the pie of a narrow phone there is only room for one word at a time.
  const lines = useIsNarrow() ? 2 : 1;
  const centre = size / 2;
  const radius = centre * PIE_SHARE;
  const labels = withoutOverlaps(
    wedgesOf(data).map(({ slice, start, sweep }) => ({
      slice,
      sweep,
      ...onCircle(centre, radius * labelRadiusFactor, start + sweep / 2),
    })),
    centre,
    lines * LINE,
  );
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spokenShares(data)}
      style={{ width: size, height: size }}
    >
      <Pie data={data} size={size} radius={radius} />
      {labels.map(({ slice, sweep, x, y }, index) => (
        // Not the text itself: in a browser one of the other language has its start on the other side.
        <View key={index} style={[styles.label, { top: y - 7 * lines }, awayFromCentre(x, size)]}>
          <Text size="micro" weight="bold" color={slice.color} numberOfLines={lines > 1 ? 3 : 1}>
            {`${slice.label}:${lines > 1 ? '\n' : ' '}${shareText(sweep)}`}
          </Text>
        </View>
      ))}
    </View>
  );
}

const LINE = 12;

/** Where slices are too narrow for all their labels, the widest keep theirs. */
function withoutOverlaps<Label extends { sweep: number; x: number; y: number }>(
  labels: Label[],
  centre: number,
  height: number,
): Label[] {
  const kept: Label[] = [];
  for (const label of [...labels].sort((a, b) => b.sweep - a.sweep)) {
    const isFree = ({ x, y }: Label) => x >= centre !== label.x >= centre || Math.abs(y - label.y) >= height;
    if (kept.every(isFree)) kept.push(label);
  }
  return kept;
}

/** The pie itself doesn't turn with the layout, so neither may its labels. */
function awayFromCentre(x: number, size: number) {
  const toTheRight = x >= size / 2;
  const distance = toTheRight ? x : size - x;
  return toTheRight === isLayoutRTL() ? { end: distance } : { start: distance };
}

const styles = StyleSheet.create({ label: { position: 'absolute' } });
