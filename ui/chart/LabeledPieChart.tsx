import { StyleSheet, View } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { Text } from '@/ui/base/Text';
import { useColumnWidth } from '@/ui/screen/column';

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
  const beside = (useColumnWidth() - size) / 2 - MARGIN;
  const centre = size / 2;
  const radius = centre * PIE_SHARE;
  const labels = withoutOverlaps(
    wedgesOf(data).map(({ slice, start, sweep }) => {
      const { x, y } = onCircle(centre, radius * labelRadiusFactor, start + sweep / 2);
      const room = beside + Math.min(x, size - x);
      return { slice, sweep, x, y, lines: inLines(`${slice.label}: ${shareText(sweep)}`, room / LETTER) };
    }),
    centre,
  );
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spokenShares(data)}
      style={{ width: size, height: size }}
    >
      <Pie data={data} size={size} radius={radius} />
      {labels.map(({ slice, x, y, lines }, index) => (
        // Not the text itself: in a browser one of the other language has its start on the other side.
        <View key={index} style={[styles.label, { top: y - 7 * lines.length }, awayFromCentre(x, size)]}>
          <Text size="micro" weight="bold" color={slice.color} numberOfLines={lines.length}>
            {lines.join('\n')}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** Of the card around the pie. */
const MARGIN = 24;
/** The usual width of a letter. */
const LETTER = 5.8;
const LINE = 12;

/** Breaks between words where a line would leave the card; nowhere else. */
function inLines(text: string, length: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)}\u00A0${word}`;
    if (lines.length > 0 && longer.length <= length) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

interface Label {
  sweep: number;
  x: number;
  y: number;
  lines: string[];
}

/** Where slices are too narrow for all their labels, the widest keep theirs. */
function withoutOverlaps<One extends Label>(labels: One[], centre: number): One[] {
  const kept: One[] = [];
  for (const label of [...labels].sort((a, b) => b.sweep - a.sweep)) {
    const isFree = ({ x, y, lines }: One) =>
      x >= centre !== label.x >= centre ||
      Math.abs(y - label.y) >= ((lines.length + label.lines.length) / 2) * LINE;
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
