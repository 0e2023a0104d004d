/*
 * Checks that pieLabels gives each slice one label and that labels on one side don't overlap, for
 * few, narrow and very many slices.
 */
import { pieLabels } from './pieLabels';

/**
 * Level with the pie's middle this leaves 153 - 91 = 62, about ten letters to a line.
 */
const ROOM = { size: 220, around: 91, width: 153 };
const slices = (values: number[]) =>
  values.map((value, index) => ({ label: `Sport ${index}`, value, color: 'red' }));

test.each([
  ['a few', [50, 30, 20]],
  ['narrow ones together', [100, 2, 2, 2, 2, 2, 2]],
  ['more than there is room beside', [200, ...Array<number>(24).fill(1)]],
])('every slice has its label, and none lies over another: %s', (_, values) => {
  const labels = pieLabels(slices(values), ROOM);
  // Sorted, since labels come side by side of the pie, not in the order of the data.
  expect(labels.map(({ slice }) => slice.label).sort()).toEqual(
    slices(values)
      .map(({ label }) => label)
      .sort(),
  );
  for (const side of [true, false]) {
    const column = labels.filter(({ toTheRight }) => toTheRight === side);
    column.slice(1).forEach(({ top }, index) => {
      const above = column[index];
      // A line is 15 high, and 0.01 forgives rounding in the sums.
      expect(top).toBeGreaterThanOrEqual((above?.top ?? 0) + (above?.lines.length ?? 0) * 15 - 0.01);
    });
  }
});
