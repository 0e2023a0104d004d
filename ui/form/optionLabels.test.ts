/*
 * Checks that labels are unique and lead back to their records, whatever names and details
 * coincide.
 */
import { optionLabels } from './optionLabels';

/**
 * Turns short tuples into records; the third entry becomes the detail.
 */
const people = (...records: [id: number, name: string, team?: string][]) =>
  optionLabels(records, ([id, name, detail]) => ({ id, name, detail }));

test('each record has a label of its own, and each label leads to its record', () => {
  const coaches = people(
    [1, 'Omar Adel', 'U12'],
    [2, 'Mona Zaki', 'U12'],
    [3, 'Omar Adel', 'U14'],
    [4, 'Sami Nour', 'U10'],
    [5, 'Sami Nour', 'U10'],
    [6, 'Hana Gamal'],
    [7, 'Hana Gamal'],
    [8, 'Hana Gamal · 7'],
  );
  // Record 8 bears 'Hana Gamal · 7' as its own name, so record 7 can't have that label and gets
  // its id a second time.
  expect(coaches.labels).toEqual([
    'Omar Adel · U12',
    'Mona Zaki',
    'Omar Adel · U14',
    'Sami Nour · 4',
    'Sami Nour · 5',
    'Hana Gamal · 6',
    'Hana Gamal · 7 · 7',
    'Hana Gamal · 7',
  ]);
  expect(coaches.labels.map((label) => coaches.recordOf(label)?.[0])).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(coaches.options.map(({ id }) => coaches.labelOf(id))).toEqual(coaches.labels);
});

test('a record that is listed twice is no namesake, and an unknown one has no label', () => {
  // Records are gathered by id first, so these two count as one and the name needs no addition.
  const coaches = people([1, 'Omar Adel'], [1, 'Omar Adel']);
  expect(coaches.labels).toEqual(['Omar Adel']);
  expect(coaches.labelOf(9)).toBeNull();
  expect(coaches.recordOf('Nobody')).toBeUndefined();
});
