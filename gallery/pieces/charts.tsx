import { View } from 'react-native';

import type { GalleryPiece } from '@/gallery/registry';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';
import { AttendanceBars } from '@/ui/chart/AttendanceBars';
import { LabeledPieChart } from '@/ui/chart/LabeledPieChart';
import { MiniBars } from '@/ui/chart/MiniBars';
import { PieChart, sliceColor } from '@/ui/chart/PieChart';
import { RadialProgress } from '@/ui/chart/RadialProgress';
import { Sparkline } from '@/ui/chart/Sparkline';
import { StackedBarChart } from '@/ui/chart/StackedBarChart';
import { StatPillRow } from '@/ui/chart/StatPillRow';
import { TrendChart } from '@/ui/chart/TrendChart';
import { Card } from '@/ui/surface/Card';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun'];
const SCORES = [62, 70, 66, 81, 78, 90];
const MEDALS = MONTHS.map((label, index) => ({
  label,
  gold: [1, 0, 2, 3, 1, 4][index],
  silver: [2, 1, 1, 2, 3, 2][index],
  bronze: [0, 2, 1, 1, 4, 1][index],
  total: [3, 3, 4, 6, 8, 7][index] ?? 0,
}));
/** A season's ups and downs, the same at each visit. */
const YEAR = Array.from({ length: 365 }, (_, day) =>
  Math.round(60 + 20 * Math.sin(day / 40) + 5 * Math.sin(day / 6)),
);
const YEAR_TREND = YEAR.map((total, day) => ({ label: `Day ${day + 1}`, total }));

const slices = () => [
  { label: 'Football', value: 48, color: colors.blueDeep },
  { label: 'Swimming', value: 31, color: colors.green },
  { label: 'Judo', value: 17, color: colors.orange },
  { label: 'Fencing', value: 0, color: colors.red },
  { label: 'Squash', value: 9, color: colors.purple },
];
/** Many narrow ones beside each other. */
const manySlices = () =>
  ['Football', 'Table tennis', 'Judo', 'Fencing', 'Squash', 'Rhythmic gymnastics', 'Karate', 'Chess'].map(
    (label, index) => ({ label, value: index ? 2 + (index % 3) : 48, color: sliceColor(index) }),
  );
const medalLegend = () => [
  { key: 'gold', label: 'Gold', color: colors.gold },
  { key: 'silver', label: 'Silver', color: colors.silver },
  { key: 'bronze', label: 'Bronze', color: colors.bronze },
];
const medalRows = () =>
  ['Football', 'Swimming', 'Rhythmic gymnastics'].map((label, row) => ({
    label,
    segments: medalLegend().map(({ key, color }, index) => ({ key, color, value: (row + 1) * (index + 1) })),
  }));

const attendance = [
  { label: 'Football', value: 82 },
  { label: 'Swimming', value: 74 },
  { label: 'Judo', value: 66 },
  { label: 'Fencing', value: 91 },
  { label: 'Squash', value: 38 },
];

export const pieces: GalleryPiece[] = [
  {
    name: 'Sparkline',
    render: () => (
      <>
        <Card>
          <Sparkline id="season" data={SCORES} labels={MONTHS} />
        </Card>
        <Card>
          <Sparkline id="year" data={YEAR} color={colors.accentInk} labels={['Jan', 'Jul', 'Dec']} />
        </Card>
        <Card>
          <Sparkline id="flat" data={[5, 5, 5]} color={colors.blue} height={60} />
        </Card>
        <Card>
          <Sparkline id="one" data={[5]} labels={['Jan']} height={60} />
        </Card>
      </>
    ),
  },
  {
    name: 'TrendChart',
    render: () => (
      <>
        <Card>
          <TrendChart data={MEDALS} />
        </Card>
        <Card>
          <TrendChart data={MEDALS} variant="area" />
        </Card>
        <Card>
          <TrendChart data={MEDALS} mode="byMedals" />
        </Card>
        <Card>
          <TrendChart data={MEDALS} mode="byMedals" variant="area" />
        </Card>
        <Card>
          <TrendChart data={MEDALS.slice(0, 1)} />
        </Card>
        <Card>
          <TrendChart data={[]} />
        </Card>
      </>
    ),
  },
  {
    name: 'TrendChart of a year',
    render: () => (
      <Card>
        <TrendChart data={YEAR_TREND} variant="area" />
      </Card>
    ),
  },
  {
    name: 'Bars',
    render: () => (
      <>
        <Card>
          <MiniBars data={MONTHS.map((label, index) => ({ label, value: SCORES[index] ?? 0 }))} />
        </Card>
        <Card>
          <MiniBars
            data={MONTHS.map((label) => ({ label, value: 0 }))}
            color={colors.blue}
            showValues={false}
          />
        </Card>
        <Card>
          <StackedBarChart data={medalRows()} legend={medalLegend()} />
        </Card>
        <Card>
          <AttendanceBars data={attendance} targetLabel="70% minimum target" />
        </Card>
      </>
    ),
  },
  {
    name: 'Pies and rings',
    render: () => (
      <>
        <Card style={{ alignItems: 'center', gap: 16 }}>
          <LabeledPieChart data={slices()} />
          <LabeledPieChart data={manySlices()} />
          <PieChart data={slices()} size={120} />
          <PieChart data={[]} size={60} />
        </Card>
        <Card>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            <RadialProgress value={72} label="Fitness" />
            <RadialProgress value={150} color={colors.green} />
            <RadialProgress value={-5} suffix="" label="Goals" />
          </View>
        </Card>
        <Card>
          <StatPillRow
            stats={[
              { label: 'Matches', value: 14 },
              { label: 'Peak month', value: 'May' },
              { label: 'Total medals', value: 31 },
            ]}
          />
          <Text size="caption" color={colors.mutedAlt} style={{ marginTop: 8 }}>
            The figures of a report in a row that wraps.
          </Text>
        </Card>
      </>
    ),
  },
];
