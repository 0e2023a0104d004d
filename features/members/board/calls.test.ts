import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import {
  addBoardDirector,
  deleteBoardDirector,
  getBoardDirectorFormValues,
  getBoardDirectors,
  updateBoardDirector,
} from './calls';
import { toBoardDirector, toBoardDirectorFormValues } from './records';
import type { BoardDirectorInput } from './records';

const { sentBy } = testInClub(startClub);

const input: BoardDirectorInput = {
  name: 'Mona Said',
  position: 'Treasurer',
  description: 'Keeps the books',
  phone: '+201001112233',
  email: 'mona@club.example',
  sportIds: [2],
  achievements: ['Paid the debts', 'New hall'],
  createSystemAccount: false,
  userTypeId: 2,
  password: 'secret',
  teamIds: [1],
  playerIds: [],
  specialityId: 3,
};
const fields = {
  full_name: 'Mona Said',
  position: 'Treasurer',
  role_description: 'Keeps the books',
  phone_number: '+201001112233',
  email_address: 'mona@club.example',
  sports: '[2]',
  key_achievements_list: '["Paid the debts","New hall"]',
};

test('a director comes, gets an account later, and goes', async () => {
  expect(await sentBy(() => addBoardDirector(input))).toEqual([
    ['POST /stakeholders_dashboard/board-directors/create/', { ...fields, create_system_account: 'false' }],
  ]);
  const stored = async () => (await getBoardDirectors()).find(({ name }) => name === input.name);
  const id = (await stored())?.id ?? '';
  expect(await stored()).toMatchObject({ title: 'Treasurer', achievements: input.achievements });
  expect(await getBoardDirectorFormValues(id)).toMatchObject({ id, hasSystemAccount: false, teams: [] });

  const address = `PATCH /stakeholders_dashboard/board-directors/${id}/`;
  const edit = { id, email: 'm@club.example', achievements: [], image: null };
  expect(await sentBy(() => updateBoardDirector(edit))).toEqual([
    [address, { email_address: 'm@club.example', key_achievements_list: '[]', member_image: '' }],
  ]);
  const account = { createSystemAccount: true, userTypeId: 2, password: 'secret', teamIds: [1] };
  expect(await sentBy(() => updateBoardDirector({ id, ...account }))).toEqual([
    [address, { create_system_account: 'true', user_type_id: '2', password_input: 'secret', teams: '[1]' }],
  ]);
  expect(await getBoardDirectorFormValues(id)).toMatchObject({
    hasSystemAccount: true,
    roleName: 'Coach',
    teams: [{ id: 1 }],
  });

  await deleteBoardDirector(id);
  expect(await stored()).toBeUndefined();
});

test('a director may get an account at once', async () => {
  const [[, body] = []] = await sentBy(() => addBoardDirector({ ...input, createSystemAccount: true }));
  expect(body).toEqual({
    ...fields,
    create_system_account: 'true',
    user_type_id: '2',
    password_input: 'secret',
    teams: '[1]',
    speciality: '3',
  });
});

test.each([
  [{ user: { mobile: '555' } }, { phone: '555', email: '', id: '2', noId: true }],
  [{ member: { email: 'b@x' }, user: { user_email: 'a@x' } }, { email: 'a@x' }],
  [{ phone: 111, user: { phone: '555' } }, { phone: '111' }],
  [{ key_achievements: 'Paid the debts' }, { achievements: ['Paid the debts'] }],
])('director %#', (row, expected) => {
  expect(toBoardDirector(row, 2)).toMatchObject(expected);
});

test('only whole options are taken from a stored record', () => {
  const teams = [{ id: 0, name: 'None' }, { id: 4 }, { id: '5', name: 'U12' }];
  expect(toBoardDirectorFormValues('3', { create_system_account: 'true', teams })).toMatchObject({
    id: '3',
    hasSystemAccount: false,
    teams: [{ id: 5, name: 'U12' }],
  });
});
