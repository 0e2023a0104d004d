import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import { getSportsList } from '@/data/sports/calls';
import { keepFile } from '@/platform/browserFiles';

import {
  addClubMember,
  deactivateClubMember,
  deleteClubMember,
  getClubMemberDetail,
  getClubMembers,
  getMemberToEdit,
  reactivateClubMember,
  renewClubMember,
  updateClubMember,
} from './calls';
import { EMPTY_DEPENDENT } from './dependents';
import { entriesOf, inputOf } from './form/entries';
import type { ClubMemberInput } from './memberForm';
import { toClubMember, toClubMemberDetail } from './records';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
URL.createObjectURL = () => 'blob:picture';

const { club, sentBy } = testInClub(startClub);

const MEMBERS = '/stakeholders_dashboard/club-members';
const photo = { uri: keepFile(new File(['content'], 'me.png', { type: 'image/png' })) };
const input: ClubMemberInput = {
  name: 'Huda Nasser',
  membershipNumber: 'M-1',
  nationalId: '',
  sportIds: [],
  email: '',
  phone: '+201001112233',
  joinDate: '2024-01-15',
  renewalDate: '2026-12-31',
  dob: '',
  gender: 'F',
  address: '',
  professionId: null,
  status: 'active',
  shouldHaveAccount: false,
  userTypeId: null,
  teamIds: [],
  playerIds: [],
  specialityId: null,
  dependents: [{ ...EMPTY_DEPENDENT, name: 'Adam', relation: 'son', birthdate: '2015-05-02' }],
};

test('the list is asked for by page, search and status', async () => {
  expect(await sentBy(() => getClubMembers(2, 'ali', 'active'))).toEqual([
    [`GET ${MEMBERS}/list/?page=2&page_size=100&search=ali&status=active`, {}],
  ]);
  expect(await getClubMembers()).toMatchObject({ nextPage: 2, total: 860, items: { length: 100 } });
});

test('a member comes with the family, changes and goes', async () => {
  expect(await sentBy(() => addClubMember(input))).toEqual([
    [
      `POST ${MEMBERS}/create/`,
      {
        full_name: 'Huda Nasser',
        membership_number: 'M-1',
        sport_ids: [],
        phone_number: '+201001112233',
        join_date: '2024-01-15',
        renew_date: '2026-12-31',
        gender: 'F',
        profession_id: null,
        status: 'active',
        should_have_account: false,
        dependents: [
          {
            name: 'Adam',
            relation: 'son',
            birthday_date: '2015-05-02',
            sport_ids: [],
            profession_id: null,
            should_have_account: false,
          },
        ],
      },
    ],
  ]);
  const stored = async () => (await getClubMembers(1, 'Huda Nasser')).items[0];
  const id = (await stored())?.id ?? '';
  const detail = await getClubMemberDetail(id);
  expect(detail).toMatchObject({ id, name: 'Huda Nasser', active: true, dependents: [{ name: 'Adam' }] });

  const [son] = detail.dependents;
  const mother = { ...EMPTY_DEPENDENT, name: 'Lina', relation: 'mother', image: photo };
  await updateClubMember({
    id,
    image: photo,
    dependents: [{ ...EMPTY_DEPENDENT, ...son, name: 'Adam N.' }, mother],
  });
  const changed = await getClubMemberDetail(id);
  expect(changed.avatarUrl).toMatch(/^http.*me\.png$/);
  expect(changed.dependents).toMatchObject([
    { id: son?.id, name: 'Adam N.', avatarUrl: '' },
    { name: 'Lina', avatarUrl: expect.stringMatching(/me\.png$/) },
  ]);
  await updateClubMember({ id, image: null });
  expect((await getClubMemberDetail(id)).avatarUrl).toBe('');

  await deactivateClubMember(id);
  expect((await stored())?.active).toBe(false);
  await reactivateClubMember(id);
  await renewClubMember(id, '2027-06-30');
  expect(await stored()).toMatchObject({ active: true, renewalDate: '2027-06-30' });
  await deleteClubMember(id);
  expect(await stored()).toBeUndefined();
});

test('a member is not saved without the photo', async () => {
  club().twist('POST /core/azure_blob_upload/', { status: 500, times: 1 });
  const save = () => expect(addClubMember({ ...input, image: photo })).rejects.toMatchObject({ status: 500 });
  expect((await sentBy(save)).map(([address]) => address)).toEqual(['POST /core/azure_blob_upload/']);
});

test('a dependant that came without an id never overwrites another', async () => {
  const { dependents } = toClubMemberDetail('5', { dependents: [{ id: 7 }, { name: 'Sara' }] });
  expect(dependents[1]).toMatchObject({ id: '1', noId: true });
  club().twist('PATCH *', { status: 200, times: 1 });
  const edited = dependents.map((dependent) => ({ ...EMPTY_DEPENDENT, ...dependent }));
  const [[, body] = []] = await sentBy(() => updateClubMember({ id: '5', address: '', dependents: edited }));
  expect(body).toEqual({
    address: null,
    dependents: [expect.objectContaining({ id: 7 }), expect.not.objectContaining({ id: 1 })],
  });
  // It might take away the account that somebody signs in with.
  expect(body).not.toHaveProperty('dependents.0.should_have_account');
});

test.each([
  [
    { expired: 'false', join_date: '2024-01-15 10:00', membership_number: 1042 },
    { expired: true, joinDate: '2024-01-15', memberNo: '1042' },
  ],
  [
    { expired: null, is_expired: 0, open_complaints: '2' },
    { expired: false, openComplaints: 2 },
  ],
])('member %#', (row, expected) => {
  expect(toClubMember(row, 0)).toMatchObject(expected);
});

test('sports that came by their names alone are chosen', async () => {
  const sports = ['Tennis', { name: 'Curling' }];
  const data = { name: 'Huda', sports, dependents: [{ id: 7, sports }] };
  club().twist(`GET ${MEMBERS}/5/`, { status: 200, body: { data, message: '' }, times: 1 });
  const opened = entriesOf(await getMemberToEdit('5'));
  const tennis = (await getSportsList()).find(({ name }) => name === 'Tennis')?.id;
  expect(opened.sportIds).toEqual([tennis]);
  expect(inputOf(opened, []).dependents).toMatchObject([{ id: '7', sportIds: undefined }]);
});

test('a stored record is taken at its word', () => {
  const sports = [4, { id: 6, name: 'Tennis' }];
  expect(toClubMemberDetail('5', { is_expired: 'true', status: 'ACTIVE', profession_id: 0, sports })).toEqual(
    expect.objectContaining({
      id: '5',
      name: '—',
      expired: false,
      active: true,
      professionId: null,
      sports: ['Tennis'],
      sportIds: [4, 6],
      linkedAccount: null,
    }),
  );
});
