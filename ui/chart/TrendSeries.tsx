/*
 * Draws the inside of a trend's SVG: a grid with figures, and the series as totals or by medal.
 * Positions come from the shared plot, already mirrored for right-to-left layouts, so just the
 * figures' gap and anchor are turned here. Totals and separate medals end in DottedLine; stacked
 * ones become bands between running sums from sumOf.
 */
import { Platform } from 'react-native';
import { Defs, G, Line, LinearGradient, Path, Stop, Text as SvgText } from 'react-native-svg';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { colors, fonts } from '@/theme';

import { bandPath, dotsPath, linePath } from './geometry';
import type { Axis, Point } from './geometry';
import type { Plot } from './trendPlot';

export function TrendGrid({ axis, plot }: { axis: Axis; plot: Plot }) {
  // Away from the plot: with the axis at 34 the figures end at 29, and mirrored, 286 becomes 291.
  const outwards = isLayoutRTL() ? 5 : -5;
  return axis.ticks.map((tick) => {
    const level = plot.level(tick);
    return (
      <G key={tick}>
        <Line
          x1={level.axis}
          x2={level.end}
          y1={level.y}
          y2={level.y}
          stroke={colors.borderSoft}
          strokeWidth={1}
          strokeDasharray="2,3"
        />
        <SvgText
          x={level.axis + outwards}
          y={level.y + 3}
          textAnchor={figureAnchor()}
          fontFamily={fonts.regular}
          fontSize={9}
          fill={colors.faint}
        >
          {Math.round(tick)}
        </SvgText>
      </G>
    );
  });
}

/** Figures end at the axis, on whichever side it stands. Browsers turn the two words with the page by themselves. */
const figureAnchor = () => (isLayoutRTL() && Platform.OS !== 'web' ? 'start' : 'end');

interface TotalsProps {
  totals: number[];
  filled: boolean;
  color: string;
  plot: Plot;
}

export function TrendTotals({ totals, filled, color, plot }: TotalsProps) {
  const points = plot.line(totals);
  // Other signs could break the url reference: #12ab34 gives trend-12ab34. Charts of one colour
  // share the id, and their gradients are alike.
  const fill = `trend-${color.replace(/\W/g, '')}`;
  return (
    <>
      {filled && (
        <>
          <Defs>
            <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={color} stopOpacity={0.24} />
              <Stop offset="1" stopColor={color} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={bandPath(points, plot.line(totals.map(() => 0)))} fill={`url(#${fill})`} />
        </>
      )}
      <DottedLine points={points} color={color} radius={3.5} />
    </>
  );
}

export interface MedalSeries {
  key: string;
  label: string;
  color: string;
  counts: number[];
}

interface MedalsProps {
  /** From the lowest medal up. */
  medals: MedalSeries[];
  stacked: boolean;
  color: string;
  plot: Plot;
}

export function TrendMedals({ medals, stacked, color, plot }: MedalsProps) {
  if (!stacked) {
    return medals.map((medal) => (
      <DottedLine key={medal.key} points={plot.line(medal.counts)} color={medal.color} radius={3} />
    ));
  }
  // Running sums: counts of 1, 2 and 3 give layers at 1, 3 and 6. Each band fills from the layer
  // below to its own, so its thickness is its own count.
  const layers = medals.map((_, level) => plot.line(sumOf(medals.slice(0, level + 1))));
  const ground = plot.line(sumOf(medals).map(() => 0));
  return (
    <>
      {medals.map((medal, level) => (
        <Path
          key={medal.key}
          d={bandPath(layers[level] ?? [], layers[level - 1] ?? ground)}
          fill={medal.color}
          fillOpacity={0.85}
        />
      ))}
      <Path d={linePath(layers.at(-1) ?? [])} fill="none" stroke={color} strokeWidth={1.5} />
    </>
  );
}

/** What several medals make together at each point. */
export const sumOf = (medals: MedalSeries[]): number[] =>
  (medals[0]?.counts ?? []).map((_, index) =>
    medals.reduce((sum, medal) => sum + (medal.counts[index] ?? 0), 0),
  );

function DottedLine({ points, color, radius }: { points: Point[]; color: string; radius: number }) {
  const [first, second] = points;
  // The points are evenly spaced, so the first gap speaks for all; it runs backwards when
  // mirrored. At radius 3.5 it must exceed 9, the dot with its outline: 32 points still have dots,
  // 33 don't. A lone point keeps its dot, as its path draws no line.
  const apart = !first || !second || Math.abs(second.x - first.x) > 2 * radius + 2;
  return (
    <>
      <Path
        d={linePath(points)}
        fill="none"
        stroke={color}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {/* Dots that touch each other would bury the line. */}
      {apart && <Path d={dotsPath(points, radius)} fill={colors.surface} stroke={color} strokeWidth={2} />}
    </>
  );
}
