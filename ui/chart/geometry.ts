export interface Point {
  x: number;
  y: number;
}

export interface Axis {
  top: number;
  /** Five values, from 0 to the top. */
  ticks: number[];
}

/** Four equal steps of 1, 2, 5 or 10 times a power of ten that hold the largest value. */
export function niceAxisStep(largest: number): Axis {
  const quarter = Math.max(largest, 1) / 4;
  const power = 10 ** Math.floor(Math.log10(quarter));
  const factor = [1, 2, 5].find((round) => quarter / power <= round) ?? 10;
  const step = factor * power;
  return { top: 4 * step, ticks: [0, 1, 2, 3, 4].map((index) => index * step) };
}

/** Hundredths are finer than any screen, and keep a year's path short. */
const round = (value: number): number => Math.round(value * 100) / 100;
const at = ({ x, y }: Point): string => `${round(x)} ${round(y)}`;

export const linePath = (points: Point[]): string =>
  points.map((point, index) => `${index ? 'L' : 'M'}${at(point)}`).join('');

/** A curve through every point that never goes higher or lower than the two between which it runs. */
export function smoothPath(points: Point[]): string {
  return points
    .map((point, index) => {
      const from = points[index - 1];
      if (!from) return `M${at(point)}`;
      const third = (point.x - from.x) / 3;
      const rise = slope(from, point);
      const [before, after] = [points[index - 2], points[index + 1]];
      const leaves = before ? meanSlope(slope(before, from), rise) : rise;
      const arrives = after ? meanSlope(rise, slope(point, after)) : rise;
      const first = { x: from.x + third, y: from.y + third * leaves };
      const second = { x: point.x - third, y: point.y - third * arrives };
      return `C${at(first)} ${at(second)} ${at(point)}`;
    })
    .join('');
}

const slope = (from: Point, to: Point): number => (to.y - from.y) / (to.x - from.x);

/** Level at a peak and in a valley; elsewhere nearer to the flatter side. */
const meanSlope = (before: number, after: number): number =>
  before * after > 0 ? (2 * before * after) / (before + after) : 0;

/** The area between two lines over the same points. */
export const bandPath = (upper: Point[], lower: Point[]): string =>
  upper.length ? `${linePath([...upper, ...[...lower].reverse()])}Z` : '';

/** All dots of a line as one shape: a year of single circles would cost a year of views. */
export const dotsPath = (points: Point[], radius: number): string =>
  points
    .map(({ x, y }) => {
      const half = `a${radius} ${radius} 0 1 1`;
      return `M${at({ x: x - radius, y })}${half} ${2 * radius} 0${half} ${-2 * radius} 0Z`;
    })
    .join('');

/** Where an angle lies on a circle about (centre, centre): 0 is twelve o'clock, and angles grow clockwise. */
export function onCircle(centre: number, radius: number, degrees: number): Point {
  const angle = ((degrees - 90) * Math.PI) / 180;
  return { x: centre + radius * Math.cos(angle), y: centre + radius * Math.sin(angle) };
}

export interface Wedge<Slice> {
  slice: Slice;
  start: number;
  sweep: number;
}

/** The slices that show, each with its part of the circle. */
export function wedgesOf<Slice extends { value: number }>(slices: Slice[]): Wedge<Slice>[] {
  const total = slices.reduce((sum, slice) => sum + slice.value, 0);
  if (total <= 0) return [];
  let start = 0;
  return slices
    .filter((slice) => slice.value > 0)
    .map((slice) => {
      const wedge = { slice, start, sweep: (slice.value / total) * 360 };
      start += wedge.sweep;
      return wedge;
    });
}

export function wedgePath(centre: number, radius: number, { start, sweep }: Wedge<unknown>): string {
  const centrePoint = { x: centre, y: centre };
  if (sweep >= 359.99) return dotsPath([centrePoint], radius);
  const from = onCircle(centre, radius, start);
  const to = onCircle(centre, radius, start + sweep);
  return `M${at(centrePoint)}L${at(from)}A${radius} ${radius} 0 ${sweep > 180 ? 1 : 0} 1 ${at(to)}Z`;
}
