import { unpaged } from '@/data/shared/readers';

import { humanize, partsOf } from './values';

test.each([
  ['player_id', 'Player ID'],
  ['total-kpis', 'Total KPIs'],
  ['EMIRATES_ID', 'National ID'],
  ['bmiValue', 'BMI Value'],
  ['top3Players', 'Top3 Players'],
])('%s is shown as %s', (key, label) => expect(humanize(key)).toBe(label));

test('a page is its rows; a row has its title and picture at its head', () => {
  const sponsor = { sponsor_name: 'Delta', logo: '/delta.png', years: 3, note: null, deals: [], office: {} };
  expect(unpaged({ count: 1, next: null, results: [sponsor] })).toEqual([sponsor]);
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
