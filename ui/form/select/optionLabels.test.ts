/*
 * Checks that labels are unique, follow the order of the records and lead back to them.
 */
import { optionLabels } from './optionLabels';

/**
 * Whatever follows the name in a record becomes its list of details, so a record may have none.
 */
const people = (...records: [id: number, name: string, ...details: string[]][]) =>
  optionLabels(records, ([id, name, ...detail]) => ({ id, name, detail }));

test('each record has a label of its own, and each label leads to its record', () => {
  // The Omars differ in their first detail. The Samis share that one, so the second tells them
  // apart. The Hanas differ in none: they bear every detail that isn't empty, and a number. Both
  // are numbered, from 2 on, because the plain text is the name of record 8, which keeps it though
  // it comes last.
  const coaches = people(
    [1, 'Omar Adel', '0100', 'Judo'],
    [2, 'Mona Zaki', '0101', 'Judo'],
    [3, 'Omar Adel', '0102', 'Judo'],
    [4, 'Sami Nour', '0103', 'Judo'],
    [5, 'Sami Nour', '0103', 'Chess'],
    [6, 'Hana Gamal', '', 'Judo'],
    [7, 'Hana Gamal', '', 'Judo'],
    [8, 'Hana Gamal · Judo'],
  );
  expect(coaches.labels).toEqual([
    'Omar Adel · 0100',
    'Mona Zaki',
    'Omar Adel · 0102',
    'Sami Nour · Judo',
    'Sami Nour · Chess',
    'Hana Gamal · Judo (2)',
    'Hana Gamal · Judo (3)',
    'Hana Gamal · Judo',
  ]);
  expect(coaches.labels.map((label) => coaches.recordOf(label)?.[0])).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(coaches.options.map(({ id }) => coaches.labelOf(id))).toEqual(coaches.labels);
});

test('a record that is listed twice is no namesake, an unknown one has no label, one without an id is no choice', () => {
  const omar = { id: '1', name: 'Omar Adel' };
  // Both entries of Omar have the id 1 and fall together into one; Mona is left out for her noId.
  const coaches = optionLabels([omar, omar, { id: '2', name: 'Mona Zaki', noId: true }], (coach) => coach);
  expect(coaches.labels).toEqual(['Omar Adel']);
  expect(coaches.labelOf('9')).toBeNull();
  expect(coaches.recordOf('Nobody')).toBeUndefined();
});
