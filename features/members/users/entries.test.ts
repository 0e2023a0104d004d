import type { UserFormValues } from '@/data/users/records';

import { editOf, entriesOf, inputOf, isComplete } from './entries';
import type { UserEntries } from './entries';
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
const edited = (start: UserEntries, changes: Partial<UserEntries> = {}) => ({
  isNew: start.stored === null,
  start,
  values: { ...start, ...changes },
});
const sports = [{ id: '6', name: 'Tennis' }];

test.each([
  ['Head Coach', '', { sports }, { sportIds: [6], teamIds: [4] }],
  ['Desk', 'Moderator', { teams: [] }, { sportIds: [1, 6], teamIds: [] }],
  ['Supervisor', '', { sports, teams: [] }, { sportIds: [6] }],
  ['PHYSIO', '', { specialityId: '3' }, { specialityId: 3 }],
  ['Parent', '', { players: [], sports }, { playerIds: [] }],
  ['Accountant', '', { sports, number: '0109', storedPhoto: '' }, { phone: '+20109', image: null }],
])('of a %s is sent what was changed and shows', (roleName, layout, changes, sent) => {
  const needs = roleNeeds(roleName, layout);
  const form = edited(entriesOf({ ...stored, roleName }), changes);
  expect(editOf(form, needs, form.values.teams)).toEqual(sent);
});

test('what can’t be told by its name isn’t sent, so that nobody loses it', () => {
  const needs = roleNeeds('Coach');
  const known = { ...stored, roleName: 'Coach', sports: [{ id: '#0', name: 'Judo', noId: true as const }] };
  const form = edited(entriesOf(known), { lastName: 'Sami' });
  expect(isComplete(form, needs, form.values.teams, false)).toBe(true);
  expect(editOf(form, needs, form.values.teams)).toEqual({ firstName: 'Omar', lastName: 'Sami' });
});

test('a new player of whatever kind gives a birthday and a gender, a stored one needn’t', () => {
  const needs = roleNeeds('Youth player');
  const entries = entriesOf({ ...stored, roleName: 'Youth player' });
  const mayBeSaved = (one: UserEntries) => isComplete(edited(one), needs, one.teams, false);
  expect(mayBeSaved(entries)).toBe(true);
  const begun = { ...entries, stored: null, gender: 'F' };
  expect(mayBeSaved(begun)).toBe(false);
  const whole = { ...begun, dateOfBirth: '2012-03-05' };
  expect(mayBeSaved(whole)).toBe(true);
  expect(inputOf(whole, needs, entries.teams)).toMatchObject({ dateOfBirth: '2012-03-05', gender: 'F' });
});
