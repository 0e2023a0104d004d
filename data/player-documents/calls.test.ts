/*
 * Takes a player's document through upload, listing and deletion against the club server, then
 * checks what fills the gaps in a sparse answer.
 */
import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import { keepFile } from '@/platform/browserFiles';

import { deletePlayerDocument, getPlayerDocuments, uploadPlayerDocument } from './calls';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
URL.createObjectURL = () => 'blob:passport';

const { club, sentBy } = testInClub(startClub);
const PATH = '/core/player/documents/';

test('a document is stored, listed and deleted', async () => {
  const file = { uri: keepFile(new File(['content'], 'passport.pdf')), name: 'passport.pdf' };
  const titlesOf = async () => (await getPlayerDocuments('5')).map(({ title }) => title);
  const before = await titlesOf();
  // The first request stores the file itself and is skipped here. An empty title and a blank type
  // are passed on purpose: the file's name must replace the one, and the other must not be sent.
  const [, added] = await sentBy(() => uploadPlayerDocument({ playerId: '5', file, title: '', type: ' ' }));
  expect(added).toEqual([
    `POST ${PATH}`,
    { player_id: 5, documents: [{ document_url: expect.stringContaining('http'), title: 'passport.pdf' }] },
  ]);
  expect(await titlesOf()).toEqual(['passport.pdf', ...before]);

  // Relies on the newest document being listed first, as was just checked.
  const stored = (await getPlayerDocuments('5'))[0]?.id ?? '';
  expect(await sentBy(() => deletePlayerDocument(stored))).toEqual([
    [`DELETE ${PATH}`, { document_id: Number(stored) }],
  ]);
  expect(await titlesOf()).toEqual(before);
});

test('what is missing in an answer has a stand-in', async () => {
  // One answer is replaced by a bare list. The first row has no id, so it gets its position, "0",
  // with noId set, and its type serves as title.
  club().twist('GET *', { status: 200, body: [{ type: 'Passport' }, { id: 4, name: 'Visa' }], times: 1 });
  expect(await getPlayerDocuments('5')).toEqual([
    { id: '0', noId: true, title: 'Passport', type: 'Passport', url: '', created: '' },
    { id: '4', title: 'Visa', type: '', url: '', created: '' },
  ]);
});
