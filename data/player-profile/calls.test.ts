/*
 * Runs the profile calls against a club server that is started for the tests, and checks both what
 * is sent and what is read back afterwards. `sentBy` gives the requests that a call made as pairs
 * of address and body, and `club().twist` makes the server answer differently for a set number of
 * times. The tests share one complete `input` and change only the fields that matter to them.
 */
import { startClub } from '@/club-server/testing';
import { AnswerLost, ChangeUnanswered } from '@/core/server/api';
import type { PickedFile } from '@/core/server/files';
import { updateBloodType } from '@/data/medication/calls';
import { getPlayers } from '@/data/players/calls';
import { testInClub } from '@/data/shared/testing';
import { keepFile } from '@/platform/browserFiles';

import { addPlayer, getPlayerFormValues, getPlayerProfile, updatePlayerProfile } from './calls';
import type { NewPlayerInput } from './playerForm';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
// A fixed address is enough, as only one picked file is kept in these tests.
URL.createObjectURL = () => 'blob:passport';

const { club, sentBy } = testInClub(startClub);

const input: NewPlayerInput = {
  name: 'Lea Haddad',
  dateOfBirth: '2012-05-04',
  gender: 'F',
  nationality: ' saudi arabia',
  sportIds: [1],
  teamIds: [],
  hasAccount: false,
  phone: '+201001234999',
  password: 'secret',
  weight: '',
  height: '150',
  biography: 'Began at six.',
  nationalId: '',
  nationalIdExpiry: '',
  passportNumber: '',
  passportExpiry: '',
  email: '',
  parentId: null,
  isClubMember: false,
  membershipId: '',
  documents: [],
};

/**
 * Adding a player doesn't return an id, so it is looked up by name and the first hit is taken.
 * Each test therefore adds a player under a name of its own.
 */
const add = async (player: NewPlayerInput) => {
  expect(await addPlayer(player)).toEqual([]);
  return (await getPlayers(1, { search: player.name })).items[0]?.id ?? '';
};

test('a new player is sent with what was entered', async () => {
  // Empty texts such as `weight` are left out altogether. Phone and password were entered too, but
  // don't go along while `hasAccount` is false. The nationality turns into its code in spite of
  // the leading space and the small letters.
  const fields = {
    name: 'Lea Haddad',
    dob: '2012-05-04',
    gender: 'F',
    nationality: 'SA',
    sports: '[1]',
    teams: '[]',
    is_auth_user: 'false',
    height: '150',
    profile: 'Began at six.',
    is_club_member: 'false',
  };
  const address = 'POST /club-manager/add-player/';
  expect(await sentBy(() => addPlayer(input))).toEqual([[address, fields]]);
  // With an account and a membership, the fields that depend on them appear. 'Atlantis' has no
  // country code and is sent as it was typed.
  const member = { ...input, hasAccount: true, isClubMember: true, membershipId: 'M-1', parentId: '12' };
  expect(await sentBy(() => addPlayer({ ...member, nationality: 'Atlantis' }))).toEqual([
    [
      address,
      {
        ...fields,
        nationality: 'Atlantis',
        is_auth_user: 'true',
        phone: '+201001234999',
        password: 'secret',
        parent: '12',
        is_club_member: 'true',
        membership_id: 'M-1',
      },
    ],
  ]);
});

test('an edit keeps what it doesn’t show, and removes what was emptied on purpose', async () => {
  const playerId = await add({ ...input, name: 'Nour Aziz' });
  // The biography is taken out of `shown`, so the first edit doesn't mention it at all, while the
  // phone and the sports are there but empty. Neither kind may wipe what the server has.
  const { biography, documents, ...shown } = {
    ...input,
    playerId,
    name: 'Nour Adel Aziz',
    phone: '',
    sportIds: [],
  };
  await updatePlayerProfile({ ...shown, documents });
  expect(await getPlayerFormValues(playerId)).toMatchObject({
    name: 'Nour Adel Aziz',
    biography,
    height: '150',
    sports: [{ id: '1' }],
    nationality: 'Saudi Arabia',
    isClubMember: false,
  });

  // Three ways to empty a field meet here: a blank biography goes out as the word 'null', the
  // parent and the photo as empty texts. The membership number is sent although `isClubMember` is
  // false, which a new player's form wouldn't do.
  const edit = { ...shown, documents, biography: ' ', parentId: '', membershipId: 'M-2', image: null };
  // The default keeps the destructuring from throwing when nothing was sent; the address is then
  // undefined and the next check fails.
  const [[address, body] = []] = await sentBy(() => updatePlayerProfile(edit));
  expect(address).toBe(`PATCH /user-generals/update-player/${playerId}/`);
  expect(body).toMatchObject({
    profile: 'null',
    parent: '',
    is_club_member: 'false',
    membership_id: 'M-2',
    icon: '',
  });
  // Read back, the word 'null' has to show as an empty biography, not as text.
  expect((await getPlayerFormValues(playerId)).biography).toBe('');
});

test('an edit whose answer got lost isn’t simply sent again with its documents', async () => {
  // Both saves below meet a 504. With a document the call is marked as one that adds a record and
  // rejects with `AnswerLost`; without one it rejects with `ChangeUnanswered`.
  club().twist('PATCH *', { status: 504, times: 2 });
  const save = (documents: PickedFile[]) =>
    updatePlayerProfile({ ...input, playerId: '208', image: undefined, documents });
  const passport = { uri: keepFile(new File(['content'], 'passport.pdf')) };
  await expect(save([passport])).rejects.toBeInstanceOf(AnswerLost);
  await expect(save([])).rejects.toBeInstanceOf(ChangeUnanswered);
});

test('documents that the server refused are named', async () => {
  // The second row is named by its `filename` and has no reason, so its error is empty. The third
  // has neither a name nor a reason and is dropped.
  const refused = [{ file: 'a.exe', error: 'Not allowed' }, { filename: 'b.pdf' }, { size: 3 }];
  club().twist('POST *', { status: 200, body: { document_upload_errors: refused }, times: 1 });
  expect(await addPlayer(input)).toEqual([
    { file: 'a.exe', error: 'Not allowed' },
    { file: 'b.pdf', error: '' },
  ]);
});

test('the profile stands without the player’s own record, not without itself', async () => {
  const id = await add({ ...input, name: 'Sara Nabil' });
  // The blood type reaches the profile only through the player's own record, which is what makes
  // the loss of that record visible below.
  await updateBloodType(id, 'A+');
  const whole = await getPlayerProfile(id);
  expect(whole).toMatchObject({ id, name: 'Sara Nabil', height: '150 cm', status: 'Active' });
  expect(whole.extraFields).toContainEqual(expect.objectContaining({ label: 'Blood type', value: 'A+' }));

  // Only the extra fields may go missing when this request fails; everything else has to equal the
  // whole profile.
  club().twist('GET /user-generals/player-info/*', { status: 500, times: 1 });
  expect(await getPlayerProfile(id)).toEqual({ ...whole, extraFields: [] });
  // Without the profile itself there is nothing to show, so the error reaches the caller with its
  // status.
  club().twist('GET */player-profile/', { status: 500, times: 1 });
  await expect(getPlayerProfile(id)).rejects.toMatchObject({ status: 500 });
});
