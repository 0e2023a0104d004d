import type { UserFormValues } from '@/data/users/records';

import { editOf, entriesOf, isComplete, newUserOf } from './entries';
import { roleNeeds } from './roleNeeds';

const stored: UserFormValues = {
  id: '7',
  roleName: '',
  firstName: 'Omar',
  lastName: 'Said',
  email: 'omar@club.example',
  phone: '0100 123-4567',
  nationality: 'Egypt',
  avatarUrl: 'https://club.example/7.png',
  sports: [
    { id: '1', name: 'Football' },
    { id: '6', name: 'Tennis' },
  ],
  teams: [{ id: '4', name: 'U12' }],
  players: [{ id: '9', name: 'Karim' }],
  specialityName: 'Rehabilitation',
};
const person = {
  id: '7',
  firstName: 'Omar',
  lastName: 'Said',
  email: 'omar@club.example',
  phone: stored.phone,
  storedPhone: stored.phone,
  nationality: 'Egypt',
};
const sportIds = [1, 6];

test.each([
  ['Head Coach', '', { sportIds, teamIds: [4] }],
  ['Desk', 'Moderator', { sportIds, teamIds: [4] }],
  ['Supervisor', '', { sportIds }],
  ['PHYSIO', '', { sportIds }],
  ['Parent', '', { playerIds: [9] }],
  ['Accountant', '', {}],
])('what nobody touched of a %s goes back as it was, or not at all', (roleName, layout, fields) => {
  const needs = roleNeeds(roleName, layout);
  const entries = entriesOf({ ...stored, roleName });
  expect(isComplete(entries, needs, entries.teams, false)).toBe(true);
  expect(editOf(stored, entries, needs, entries.teams)).toEqual({ ...person, ...fields });
  expect(editOf(stored, { ...entries, number: '0109', storedPhoto: '' }, needs, [])).toMatchObject({
    phone: '+20109',
    image: null,
  });
});

test('what can’t be told by its name isn’t sent, so that nobody loses it', () => {
  const needs = roleNeeds('Coach');
  const known = { ...stored, roleName: 'Coach', sports: [{ id: '#0', name: 'Judo', noId: true as const }] };
  const entries = entriesOf(known);
  expect(isComplete(entries, needs, entries.teams, false)).toBe(true);
  expect(editOf(known, entries, needs, entries.teams)).toEqual({ ...person, teamIds: [4] });
});

test('a new player of whatever kind gives a birthday and a gender, a stored one needn’t', () => {
  const needs = roleNeeds('Youth player');
  const entries = entriesOf({ ...stored, roleName: 'Youth player' });
  expect(isComplete(entries, needs, entries.teams, false)).toBe(true);
  const begun = { ...entries, stored: null, gender: 'F' };
  expect(isComplete(begun, needs, entries.teams, false)).toBe(false);
  const whole = { ...begun, dateOfBirth: '2012-03-05' };
  expect(isComplete(whole, needs, entries.teams, false)).toBe(true);
  expect(newUserOf(whole, needs, entries.teams)).toMatchObject({ dateOfBirth: '2012-03-05', gender: 'F' });
});
