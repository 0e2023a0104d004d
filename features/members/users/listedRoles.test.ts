import { roleAskedFor, listedRoles } from './listedRoles';

test('each role has one chip, and players have none', () => {
  const roles = [{ name: 'coach' }, { name: 'Player' }, { name: 'Parent' }];
  const chips = listedRoles({ Coach: 4, ' player ': 900, Scout: 1 }, roles);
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
