import {
  extractList,
  pickBoolean,
  pickFileName,
  pickId,
  pickNamed,
  pickNumber,
  pickNumberOrNull,
  pickString,
  unwrap,
} from './readers';

const rows = [{ id: 1 }];

test('an envelope is opened, a record that merely has data is not', () => {
  expect(unwrap({ data: null, message: '' })).toBeNull();
  expect(unwrap({ data: 1, errors: false })).toBe(1);
  expect(unwrap({ data: 1, name: 'x' })).toEqual({ data: 1, name: 'x' });
});

test.each([
  ['a bare list', rows, rows],
  ['an envelope', { data: rows, message: 'ok' }, rows],
  ['results before any key', { courts: [], results: rows }, rows],
  ['empty results, which count', { courts: rows, results: [] }, []],
  ['a page inside the envelope', { data: { results: { courts: rows } }, errors: false }, rows],
  ['an empty page beside rows', { results: { courts: [] }, courts: rows }, rows],
  ['a key of the list', { items: rows }, rows],
  ['no answer', null, []],
  ['a text', 'courts', []],
])('extractList reads %s', (_form, answer, expected) => {
  expect(extractList(answer, ['courts', 'items'])).toEqual(expected);
});

test.each([
  [pickString({ a: 0, b: '', c: ' ' }, ['a', 'b', 'c']), ' '],
  [pickString(null, ['a'], 'none'), 'none'],
  [pickFileName({ a: '%D8%AE%D8%B7%D8%A9%201.pdf' }, ['a']), 'خطة 1.pdf'],
  [pickFileName({ a: '100% fit.pdf' }, ['a']), '100% fit.pdf'],
  [pickNumber({ a: '1,200', b: '12.5' }, ['a', 'b']), 12.5],
  [pickNumber({ a: '', b: '  ' }, ['a', 'b'], 7), 0],
  [pickNumber({ a: '0x10' }, ['a']), 16],
  [pickNumber(3, ['a']), 3],
  [pickNumberOrNull({ a: '3' }, ['a']), null],
  [pickBoolean({ a: 'maybe', b: 2 }, ['a', 'b']), true],
  [pickBoolean({ a: 'YES' }, ['a']), true],
  [pickBoolean({ a: 'No' }, ['a'], true), false],
  [pickBoolean({ a: ' 0 ' }, ['a'], true), false],
  [pickId({ id: 7 }, ['id']), '7'],
  [pickId({ id: '', pk: 9 }, ['id', 'pk']), '9'],
  [pickId({ id: null }, ['id']), null],
  [pickNamed({ sport: { title: 'Judo' } }, ['sport']), 'Judo'],
  [pickNamed({ sport: { name: '', title: 'Judo' }, kind: 'Ball' }, ['sport', 'kind']), 'Ball'],
])('reading %#', (read, expected) => {
  expect(read).toBe(expected);
});
