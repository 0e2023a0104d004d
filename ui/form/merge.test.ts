/*
 * Runs the merge of a form with a record that changed meanwhile, first for one field holding
 * values, lists or records, then for fields grouped as one value.
 */
import { merge } from './merge';

/**
 * The empty phone matters: the case whose start lacks it shows that a key which only the user's
 * list has is no change.
 */
const ali = { id: 1, name: 'Ali', phone: '' };
const mona = { id: 2, name: 'Mona', phone: '' };

/** What a field was, what the user and a colleague have made of it, and what becomes of it. */
test.each<[string, unknown, unknown, unknown, unknown]>([
  ['only the user changes it', 'Cairo', 'Giza', 'Cairo', 'Giza'],
  ['only a colleague changes it', 'Cairo', 'Cairo', 'Luxor', 'Luxor'],
  ['both change it', 'Cairo', 'Giza', 'Luxor', 'Giza'],
  ['both tick', [1, 2], [1, 2, 3], [2, 4], [2, 3, 4]],
  ['both tick the same', [1], [1, 2], [1, 2], [1, 2]],
  ['the user unticks, a colleague ticks', [1, 2], [2], [1, 2, 3], [2, 3]],
  [
    'both change one person',
    [ali],
    [{ ...ali, phone: '0100' }],
    [{ ...ali, name: 'Aly' }],
    [{ ...ali, name: 'Aly', phone: '0100' }],
  ],
  [
    'a colleague takes away whom the user has changed',
    [ali],
    [{ ...ali, name: 'Aly' }],
    [],
    [{ ...ali, name: 'Aly' }],
  ],
  ['a colleague takes away whom a list knows better', [{ id: 1, name: 'Ali' }], [ali, mona], [], [mona]],
  ['the user chooses somebody else', ali, mona, { ...ali, phone: '0100' }, mona],
  ['a new one is stored, and its answer lost', [ali], [ali, { name: 'Mona' }], [ali, mona], [ali, mona]],
  [
    'places are given by name',
    { 1: 'first' },
    { 1: 'bench' },
    { 1: 'first', 2: 'first' },
    { 1: 'bench', 2: 'first' },
  ],
])('%s', (_what, start, own, stored, expected) => {
  // One field wraps each case, so lists and single values take the same way through `merge` as in
  // a form.
  expect(merge({ field: start }, { field: own }, { field: stored })).toEqual({ field: expected });
});

test('fields that are one value are the user’s or the club’s together', () => {
  const start = { from: '16:00', to: '18:00', venue: 'Cairo' };
  // Differs from the start in all three fields, so each result shows whose value won.
  const stored = { from: '08:00', to: '10:00', venue: 'Giza' };
  const after = (changes: object) => merge(start, { ...start, ...changes }, stored, [['from', 'to']]);
  // Only `to` was touched, yet `from` stays the user's too; the venue follows the club.
  expect(after({ to: '18:30' })).toEqual({ from: '16:00', to: '18:30', venue: 'Giza' });
  expect(after({ venue: 'Luxor' })).toEqual({ from: '08:00', to: '10:00', venue: 'Luxor' });
});
