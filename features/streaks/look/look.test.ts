import { metalFor } from '../badges/metalFor';
import { colourAt, metalSweeps } from './sweep';

test.each([
  [{ code: 'GOLD', order: 1 }, 'gold'],
  [{ code: 'elite', order: 4 }, 'platinum'],
  [{ code: 'elite', order: 9 }, 'diamond'],
  [{ code: '', order: 0 }, 'bronze'],
  [null, 'bronze'],
])('the tier %j is of %s', (tier, metal) => {
  expect(metalFor(tier)).toBe(metal);
});

test('metal runs from colour to colour and closes its round', () => {
  const stops = [
    [0, '#000'],
    [0.5, '#FFFFFF'],
    [0.5, '#FF0000'],
    [1, '#000000'],
  ] as const;
  expect([0, 0.25, 0.5, 0.75, 1].map((place) => colourAt(stops, place))).toEqual([
    '#000',
    '#808080',
    '#FFFFFF',
    '#800000',
    '#000000',
  ]);
  expect(metalSweeps('silver').rim).toHaveLength(24);
});
