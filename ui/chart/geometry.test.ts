/*
 * Checks the chart geometry by its numbers and exact path strings: axis steps, smooth curves,
 * bands and pie wedges.
 */
import { bandPath, niceAxisStep, smoothPath, wedgePath, wedgesOf } from './geometry';

test.each([
  [0, 2],
  [2, 2],
  [4, 4],
  [8, 8],
  [9, 20],
  [41, 80],
  [100, 200],
  [4000, 4000],
])('values up to %i stand on an axis up to %i', (largest, top) => {
  // For 9, a quarter is 2.25, which goes up to a step of 5 and a top of 20. Close is enough, as
  // steps below 1 come from a negative power of ten.
  expect(niceAxisStep(largest).top).toBeCloseTo(top);
  expect(niceAxisStep(largest).ticks).toHaveLength(5);
});

test('a curve of two points is a straight line', () => {
  const curve = smoothPath([
    { x: 0, y: 0 },
    { x: 60, y: 30 },
  ]);
  expect(curve).toBe('M0 0C20 10 40 20 60 30');
});

test('a curve stays between its points, where it would be cut off', () => {
  const heights = [9, 9, 0, 0, 9, 4, 3];
  const curve = smoothPath(heights.map((y, x) => ({ x: 3 * x, y })));
  const drawn = curve.match(/[\d.-]+ [\d.-]+/g)?.map((pair) => Number(pair.split(' ')[1])) ?? [];
  // One start and three pairs for each of six curves. A Bézier curve stays within the hull of its
  // points, so bounding these bounds the line.
  expect(drawn).toHaveLength(19);
  expect(Math.min(...drawn)).toBe(0);
  expect(Math.max(...drawn)).toBe(9);
});

test('a band goes out along one line and comes back along the other', () => {
  const upper = [10, 20].map((y, x) => ({ x, y }));
  const lower = [50, 60].map((y, x) => ({ x, y }));
  expect(bandPath(upper, lower)).toBe('M0 10L1 20L1 60L0 50Z');
  expect(bandPath([], [])).toBe('');
});

const slices = (...values: number[]) => values.map((value) => ({ value }));

test('a pie shows only what is there, against the total of everything', () => {
  // The total is 80, as -10 counts too: 30 takes 135 degrees and 60 takes 270.
  expect(wedgesOf(slices(30, 0, 60, -10)).map(({ start, sweep }) => [start, sweep])).toEqual([
    [0, 135],
    [135, 270],
  ]);
  expect(wedgesOf(slices(0, 0))).toEqual([]);
});

test.each([
  ['a half takes the short arc', 180, 'M50 50L50 0A50 50 0 0 1 50 100Z'],
  ['more than a half takes the long one', 270, 'M50 50L50 0A50 50 0 1 1 0 50Z'],
  ['all of it is a disc', 360, 'M0 50a50 50 0 1 1 100 0a50 50 0 1 1 -100 0Z'],
])('%s', (_, sweep, path) => {
  // A full turn's arc would start and end on one point and draw nothing, so the disc is made of
  // two halves.
  expect(wedgePath(50, 50, { slice: null, start: 0, sweep })).toBe(path);
});
