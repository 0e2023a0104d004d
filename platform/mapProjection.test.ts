import { centerOf, gridDegrees, moved, windowOf } from '@/platform/mapProjection';

const size = { width: 390, height: 700 };
const start = windowOf(
  { latitude: 30.0444, longitude: 31.2357, latitudeDelta: 0.2, longitudeDelta: 0.2 },
  size,
);

test('the map goes where it is dragged, and back to the same point', () => {
  const dragged = moved(start, size, { dx: -195, dy: 0 });
  expect(centerOf(dragged).longitude).toBeCloseTo(31.2357 + 0.1, 6);
  const back = centerOf(moved(dragged, size, { dx: 195, dy: 0 }));
  expect(back.latitude).toBeCloseTo(30.0444, 9);
  expect(back.longitude).toBeCloseTo(31.2357, 9);
});

test('a zoom keeps the point under the finger, and never leaves the world', () => {
  const at = { atX: 100, atY: -50 };
  const under = (view: typeof start) => centerOf(moved(view, size, { dx: -at.atX, dy: -at.atY }));
  const before = under(start);
  const after = under(moved(start, size, { zoom: 3, ...at }));
  expect(after.latitude).toBeCloseTo(before.latitude, 9);
  expect(after.longitude).toBeCloseTo(before.longitude, 9);
  const far = centerOf(moved(moved(start, size, { zoom: 1e-9 }), size, { dx: -1e9, dy: 1e9 }));
  expect(far.longitude).toBeLessThanOrEqual(180);
  expect(Math.abs(far.latitude)).toBeLessThan(86);
});

test('a region stands in the middle of what is left free', () => {
  const region = { latitude: 0, longitude: 20, latitudeDelta: 10, longitudeDelta: 10 };
  const view = windowOf(region, size, { top: 200, bottom: 100 });
  const free = centerOf(moved(view, size, { dy: -50 }));
  expect(free.latitude).toBeCloseTo(0, 6);
  expect(free.longitude).toBeCloseTo(20, 6);
  const onItsSide = windowOf(region, { width: 720, height: 250 }, { top: 180, bottom: 80 });
  expect(onItsSide.world).toBe(720);
});

test.each([
  [31.13, 31.33, [31.15, 31.2, 31.25, 31.3]],
  [-170, 170, [-90, 0, 90]],
])('between %d and %d degrees stand round lines', (from, to, lines) => {
  expect(gridDegrees(from, to, 390, 96)).toEqual(lines);
});
