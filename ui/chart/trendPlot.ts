import { isLayoutRTL } from '@/platform/layoutDirection';

import type { Axis, Point } from './geometry';

export const TREND_WIDTH = 320;
/** Where the plot begins, after the figures of the axis. */
export const TREND_START = 34;
const END = 314;
const TOP = 10;
const FOOT = 6;

/** Where the values of a trend lie on its drawing. */
export interface Plot {
  /** A whole series: one value for each point of the trend. */
  line: (values: number[]) => Point[];
  /** Across the plot at the height of a value, from the axis on. */
  level: (value: number) => { y: number; axis: number; end: number };
}

/** A trend runs in reading direction: its axis stands where lines of text begin. */
export function trendPlot(count: number, height: number, { top }: Axis): Plot {
  const mirrored = (x: number) => (isLayoutRTL() ? TREND_WIDTH - x : x);
  const y = (value: number) => TOP + (1 - Math.min(value, top) / top) * (height - TOP - FOOT);
  const share = (index: number) => (count > 1 ? index / (count - 1) : 0.5);
  return {
    line: (values) =>
      values.map((value, index) => ({
        x: mirrored(TREND_START + share(index) * (END - TREND_START)),
        y: y(value),
      })),
    level: (value) => ({ y: y(value), axis: mirrored(TREND_START), end: mirrored(END) }),
  };
}
