import { isEmail } from '@/core/words/email';
import type { PlayerFormValues } from '@/data/player-profile/formValues';

import { entriesOf, inputOf } from './entries';

const stored: PlayerFormValues = {
  id: '7',
  name: 'Lea Haddad',
  imageUrl: 'http://club.test/lea.jpg',
  dateOfBirth: '2012-05-04',
  gender: 'F',
  height: '150',
  weight: '',
  biography: 'Began at six.',
  phone: '+20 0100 123',
  hasAccount: true,
  parent: { id: '9', name: 'Nadia Haddad' },
  sports: [{ id: '1', name: 'Football' }],
  teams: [{ id: '4', name: 'U16', sportId: '1' }],
  nationality: 'EG',
  email: '',
  isClubMember: false,
  membershipId: '',
  nationalId: '',
  nationalIdExpiry: '',
  passportNumber: '',
  passportExpiry: '',
};
const photo = { uri: 'file:///new.jpg', name: 'new.jpg', type: 'image/jpeg' };

test('what nobody touches is saved as it was stored', () => {
  expect(inputOf(entriesOf(stored))).toMatchObject({
    gender: 'F',
    phone: stored.phone,
    parentId: '9',
    nationality: 'EG',
    sportIds: [1],
    teamIds: [4],
    image: undefined,
  });
});

test.each([
  [{ number: '0100 124 ' }, { phone: '+20100124' }],
  [{ hasAccount: false }, { phone: '' }],
  [{ photo }, { image: photo }],
  [{ storedPhoto: '' }, { image: null }],
  [{ parent: null }, { parentId: '' }],
  // A team leaves with its sport, also one that a colleague has added.
  [{ sportIds: ['2'] }, { sportIds: [2], teamIds: [] }],
  [{ parent: { id: '', name: 'Nadia Haddad' } }, { parentId: null }],
  // A colleague has ticked "Club member" while a number was typed, or has given another one.
  [{ stored: { ...stored, isClubMember: true }, membershipId: 'M-8' }, { membershipId: 'M-8' }],
  [
    { stored: { ...stored, isClubMember: true, membershipId: 'M-7' }, membershipId: 'M-8' },
    { membershipId: 'M-7' },
  ],
])('after %j is saved %j', (changes, saved) => {
  expect(inputOf({ ...entriesOf(stored), ...changes })).toMatchObject(saved);
});

test.each([
  ['a@b.c', true],
  [' lea@club.example ', true],
  ['a@.b.c', true],
  ['a@b', false],
  ['a@.b', false],
  ['a@b.', false],
  ['a b@c.d', false],
  ['a@b@c.d', false],
])('%j as an e-mail address: %s', (text, valid) => expect(isEmail(text)).toBe(valid));
