import { initialsOf, readClubId, readUserId, sessionIdentity } from '../session/identity';
import { sanitizePhoneNumber } from './calls';
import { toAccountProfile, withUserFallbacks } from './records';

test('an odd answer gives a whole profile', () => {
  const answer = {
    message: '',
    data: {
      id: '7',
      first_name: 'N/A',
      last_name: ' null ',
      name: 'Mona Adel',
      mobile: 'none',
      phone: '0100',
      subscription_active: '0',
      last_login: '2026-03-04 09:05:59+02:00',
      club_id: '12',
      dob: '04/07/1999',
      teams: [{ name: ' U12 ' }, 'U14', { id: 3 }],
      sports: 'Judo',
    },
  };
  expect(toAccountProfile(answer)).toEqual({
    id: null,
    name: 'Mona Adel',
    role: '',
    status: 'Inactive',
    lastLogin: '2026-03-04T09:05',
    avatarUrl: null,
    clubName: '',
    clubId: 12,
    firstName: '',
    lastName: '',
    email: '',
    phone: '',
    dateOfBirth: '1999-04-07',
    nationality: '',
    city: '',
    teamNames: ['U12', 'U14'],
    sportNames: [],
  });
  expect(toAccountProfile(null)).toMatchObject({ status: 'Active', clubId: null, teamNames: [] });
  expect(toAccountProfile({ club_id: 0, club: 4 }).clubId).toBeNull();
});

test('the session fills only what the profile lacks', () => {
  const profile = toAccountProfile({ first_name: 'Mona', email: 'mona@club.example' });
  const user = {
    id: 7,
    first_name: 'M.',
    last_name: 'Adel',
    email: 'old@club.example',
    country: 'Egypt',
    city: 'Giza',
  };
  expect(withUserFallbacks(profile, user)).toMatchObject({
    id: 7,
    name: 'Mona',
    firstName: 'Mona',
    lastName: 'Adel',
    email: 'mona@club.example',
    nationality: 'Egypt',
    city: '',
  });
});

test('phone numbers keep their digits and a leading plus', () => {
  expect(sanitizePhoneNumber(' +20 (100) 123-45')).toBe('+2010012345');
  expect(sanitizePhoneNumber('0100+5')).toBe('01005');
  expect(sanitizePhoneNumber('+ none')).toBe('');
});

test('ids are numbers or none', () => {
  expect([' 12 ', 5, '', 'x', true, null, 'Infinity'].map((id) => readUserId({ id }))).toEqual([
    12,
    5,
    null,
    null,
    null,
    null,
    null,
  ]);
  expect(readClubId({ club_id: '', club: { id: '3' } })).toBe(3);
  expect(readClubId(null)).toBeNull();
});

test('the user is named by what is known', () => {
  expect(sessionIdentity({ email: 'mona@club.example' })).toMatchObject({
    name: 'mona@club.example',
    initials: 'M',
  });
  expect(sessionIdentity({ full_name: ' Mona Adel Samir', layout: 'coach' })).toEqual({
    name: ' Mona Adel Samir',
    firstName: 'Mona',
    role: 'coach',
    initials: 'MA',
    avatarUrl: null,
  });
  expect(initialsOf('  ')).toBe('');
});
