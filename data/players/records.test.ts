/*
 * Tables of raw rows, each with the fields that must come out of the player and athlete mappers.
 * `toMatchObject` compares the listed fields alone, so a case can stay short.
 */
import { toAthlete, toPlayer } from './records';

test.each([
  [
    { first_name: 'Lea', name: '' },
    { name: 'Lea', active: false, noId: true, id: '4' },
  ],
  [
    { id: 9, player_id: 4, full_name: '', username: 'lea' },
    { id: '9', name: '—' },
  ],
  [{ status: 'ACTIVE' }, { active: true }],
  [{ status: 'inactive', is_active: true }, { active: true }],
  [{ sports: [{ title: 'Judo' }] }, { sport: 'Judo', sports: ['Judo'] }],
  [{ sport: { name: 'Judo' } }, { sport: 'Judo', sports: ['Judo'] }],
  [{ star_category: { id: 4, name: 'Gold' } }, { category: 'Gold', categoryId: '4' }],
  [{ star_category_id: '4a', category_id: '7' }, { categoryId: '7' }],
  [{ is_starred: null, is_star: 1 }, { starred: true }],
])('player %#', (row, expected) => {
  // Position 4 shows in the first case, where a row without an id gets "4"; in the second, `id: 9`
  // wins over `player_id: 4`.
  expect(toPlayer(row, 4)).toMatchObject(expected);
});

test.each([
  [
    { height: '0', weight: 60.5 },
    { height: '—', weight: '60.5 kg' },
  ],
  [
    { height: '182 cm', weight: '75.5KG' },
    { height: '182 cm', weight: '75.5 kg' },
  ],
  [
    { date_of_birth: '2010-05-04 00:00:00', national_id: 12 },
    { dob: '2010-05-04', nationalId: '12' },
  ],
  [null, { name: '—', dob: '—', gender: '—', phone: '', starred: false }],
])('athlete %#', (row, expected) => {
  // The null case proves that a row that is no record still gives an athlete with its fallbacks.
  expect(toAthlete(row, 0)).toMatchObject(expected);
});
