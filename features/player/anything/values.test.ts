import { humanize, isEmptyData, normalize, partsOf } from './values';

test.each([
  ['player_id', 'Player ID'],
  ['total-kpis', 'Total KPIs'],
  ['EMIRATES_ID', 'National ID'],
  ['bmiValue', 'BMI Value'],
  ['top3Players', 'Top3 Players'],
])('%s is shown as %s', (key, label) => expect(humanize(key)).toBe(label));

test.each([
  [null, true],
  ['', true],
  [0, false],
  [false, false],
  [[], true],
  [{}, true],
  [{ count: 0, results: [] }, true],
  [{ count: 0, results: [], summary: {} }, false],
  [{ note: null }, false],
])('%j is empty: %s', (value, empty) => expect(isEmptyData(value)).toBe(empty));

test('a page is its rows; a row has its title and picture at its head', () => {
  const sponsor = { sponsor_name: 'Delta', logo: '/delta.png', years: 3, note: null, deals: [], office: {} };
  expect(normalize({ count: 1, next: null, results: [sponsor] })).toEqual([sponsor]);
  expect(partsOf(sponsor, true)).toEqual({
    title: 'Delta',
    image: '/delta.png',
    fields: [
      ['years', 3],
      ['note', null],
    ],
    nested: [['deals', []]],
  });
});
