/*
 * Feeds small made-up records to the functions that read a player's data and compares the results,
 * without a server. The cases stand for the ways in which answers differ: empty fields, numbers in
 * place of texts, nested records, and the same key given more than once.
 */
import { toBioItem } from './bioItems';
import { toPlayerFormValues } from './formValues';
import { toPlayerProfile } from './records';

test('the profile lies over the player’s own record, its empty fields don’t', () => {
  // The empty name lets 'Lea' through and the phone '555' covers '111'. ' N/A ' isn't empty when
  // the records are merged; it covers the other record first and is cleaned afterwards. The team
  // has no id, so its position serves as one, marked by `noId`.
  const profile = {
    personal_information: { name: '', phone: '555', biography: ' N/A ' },
    teams: [{ name: 'U12' }],
  };
  const info = { name: 'Lea', phone: '111', ID: 'P-7' };
  expect(toPlayerProfile('7', profile, info)).toMatchObject({
    id: '7',
    displayId: 'P-7',
    name: 'Lea',
    phone: '555',
    biography: '',
    teams: [{ id: '0', noId: true, name: 'U12', progress: 0 }],
    championships: [],
  });
});

test('fields that the app doesn’t know are shown under their names', () => {
  // 'school' comes three times to show which one stays: the first related field. 'status' is a
  // known key and 'hobby' has no real value, so neither is shown.
  const info = {
    shirt_size: 9,
    related_fields: [
      { key: 'school', label: 'School', value: { name: 'North High' } },
      { key: 'status', value: 'ok' },
      { key: 'hobby', value: ' N/A ' },
      { key: 'school', value: 'twice' },
    ],
    school: 'South High',
    blood_type: 'B+',
    membership_id: 'M-12',
    national_id: '29',
    team_id: 4,
    photo_url: 'x',
    is_captain: 'yes',
    created_at: 'today',
    languages: ['ar'],
    agreed: true,
  };
  // The order counts as well: related fields come before the record's own. A list and a bare
  // `true` give no text and are missing here.
  expect(toPlayerProfile('7', {}, info).extraFields).toEqual([
    { key: 'school', label: 'School', value: 'North High' },
    { key: 'shirt_size', label: 'Shirt size', value: '9' },
    { key: 'blood_type', label: 'Blood type', value: 'B+' },
    { key: 'membership_id', label: 'Membership id', value: 'M-12' },
  ]);
});

// In the second case the rank is a number, which is read only after the texts gave no digits. In
// the last, `end_date` also serves as the date, as no other day is given.
test.each([
  [{ position: '2nd place' }, { place: 2 }],
  [
    { medal: 'gold', position: 3 },
    { badge: 'gold', place: 3 },
  ],
  [{ championship: { name: 'Cup', location: 'Giza' } }, { title: 'Cup', subtitle: 'Giza', place: 0 }],
  [
    { id: 5, name: 'Cup', end_date: '2025-03-04 10:00' },
    { id: '5', date: '2025-03-04', endDate: '2025-03-04' },
  ],
])('achievement %#', (entry, expected) => {
  expect(toBioItem(entry, 0)).toMatchObject(expected);
});

test('a form takes texts for texts', () => {
  // Neither a number for the height nor the text 'true' for the membership is converted. The teams
  // come under the singular `team`, with their sport as a record.
  const answer = {
    height: 170,
    parent: { id: 4, name: 'Mona' },
    is_club_member: 'true',
    team: [{ id: 2, sport: { id: 3 } }],
  };
  expect(toPlayerFormValues('7', answer)).toMatchObject({
    id: '7',
    height: '',
    parent: { id: '4', name: 'Mona' },
    isClubMember: false,
    hasAccount: false,
    teams: [{ id: '2', name: '', sportId: '3' }],
  });
});
