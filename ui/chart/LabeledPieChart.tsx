import { View } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { Text } from '@/ui/base/Text';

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
  const centre = size / 2;
  const radius = centre * PIE_SHARE;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spokenShares(data)}
      style={{ width: size, height: size }}
    >
      <Pie data={data} size={size} radius={radius} />
      {wedgesOf(data).map(({ slice, start, sweep }, index) => {
        const anchor = onCircle(centre, radius * labelRadiusFactor, start + sweep / 2);
        return (
          // A text turns by its own words, so its place is that of a view.
          <View
            key={index}
            style={[{ position: 'absolute', top: anchor.y - 7 }, awayFromCentre(anchor.x, size)]}
          >
            <Text size="micro" weight="bold" color={slice.color} numberOfLines={1}>
              {`${slice.label}: ${shareText(sweep)}`}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/** The pie itself doesn't turn with the layout, so neither may its labels. */
function awayFromCentre(x: number, size: number) {
  const toTheRight = x >= size / 2;
  const distance = toTheRight ? x : size - x;
  return toTheRight === isLayoutRTL() ? { end: distance } : { start: distance };
}
