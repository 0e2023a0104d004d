import { roleAskedFor, roleChips } from './roleChips';

test('each role has one chip, and players have none', () => {
  const chips = roleChips({ Coach: 4, ' player ': 900, Scout: 1 }, [
    { name: 'coach' },
    { name: 'Player' },
    { name: 'Parent' },
  ]);
  expect(chips.map(({ role, count }) => [role, count])).toEqual([
    ['Coach', 4],
    ['Scout', 1],
    ['Parent', 0],
  ]);
});

test.each([
  ['doctor', 'Physio'],
  ['COACH', 'Coach'],
  ['scout', undefined],
  ['', undefined],
])('"%s" asks for %s', (asked, role) => {
  expect(roleAskedFor(asked, [{ name: 'Medical' }, { name: 'Physio' }, { name: 'Coach' }])).toBe(role);
});
