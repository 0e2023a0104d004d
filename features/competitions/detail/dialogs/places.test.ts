import { toPodium } from '../../records/people';
import { fieldsOf, NO_PLACES, placed, toPodiumInput } from './places';
import type { Place, Places } from './places';

test.each<[string, Partial<Places>, Place, Partial<Places>]>([
  ['a first tap', {}, 'first', { first: ['7'] }],
  ['a second', { first: ['3', '7'] }, 'first', { first: ['3'] }],
  ['another medal', { second: ['7'] }, 'first', { first: ['7'] }],
  ['a shared place', { first: ['3'] }, 'first', { first: ['3', '7'] }],
])('%s', (_name, before, place, after) => {
  expect(placed({ ...NO_PLACES, ...before }, place, '7')).toEqual({ ...NO_PLACES, ...after });
});

test.each([
  ['Group', ' 5th ', '5th'],
  ['Individual', '5th', undefined],
])('of a %s podium the first three places are sent', (sport_type, final_position, finalPosition) => {
  const podium = [{ team_id: 4 }, { team_id: 5, rank: 4 }, { rank: 2 }];
  const answer = { sport_type, final_position, podium, opponent_podium: [{ opponent_id: 2, rank: 3 }] };
  expect(toPodiumInput(fieldsOf(toPodium(answer)))).toEqual({
    first: ['4'],
    second: [],
    third: [],
    firstOpponents: [],
    secondOpponents: [],
    thirdOpponents: ['2'],
    finalPosition,
  });
});

test('who holds a medal can be found, though no longer among the players', () => {
  const answer = {
    sport_type: 'Individual',
    players: [{ id: 3 }, { id: 4 }],
    podium: [{ player_id: 4 }, { player_id: 5 }],
  };
  expect(fieldsOf(toPodium(answer)).stored?.entrants.map(({ id }) => id)).toEqual(['3', '4', '5']);
});
