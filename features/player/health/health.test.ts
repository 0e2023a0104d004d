import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import { keepFile } from '@/platform/browserFiles';

import { getPlayerExamChecklist, uploadPlayerExamination } from './calls';
import { progressOf, toChecklist } from './records';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
URL.createObjectURL = () => 'blob:ecg';

const { sentBy } = testInClub(startClub);

test.each([
  ['Not_Uploaded', 'notUploaded'],
  ['no-file', 'notUploaded'],
  ['', 'notUploaded'],
  ['incomplete', 'notUploaded'],
  [' Submitted ', 'awaitingReview'],
  ['pending_review', 'awaitingReview'],
  ['VERIFIED', 'completed'],
  ['rejected', 'notUploaded'],
])('a paper that is "%s" counts as %s', (status, progress) => expect(progressOf(status)).toBe(progress));

test('exams without an id or a total are counted, and can be told apart', () => {
  const categories = [{ name: 'Heart', examinations: [{ id: 3, name: 'ECG' }, { name: 'ECG' }] }];
  const { exams, total } = toChecklist({ categories });
  expect(total).toBe(2);
  expect(exams.map(({ id, noId }) => [id, noId])).toEqual([
    ['3', undefined],
    ['1', true],
  ]);
});

test('a paper is filed under its exam and awaits review; one without stays with the reviewers', async () => {
  const files = [{ uri: keepFile(new File(['%PDF'], 'ecg.pdf')), name: 'ecg.pdf' }];
  const { exams, awaiting } = await getPlayerExamChecklist('5');
  const examId = exams.find(({ progress }) => progress === 'notUploaded')?.id ?? '';
  const [, sent] = (
    await sentBy(() => uploadPlayerExamination({ playerId: '0005', examIds: [examId], notes: ' ', files }))
  ).flat();
  expect(sent).toEqual({
    ...{ player_id: '5', player: '5', examinations: `[${examId}]`, examination_ids: examId },
    ...{ examination_id: examId, examination: examId, files: expect.anything() },
  });
  expect(await getPlayerExamChecklist('5')).toMatchObject({ awaiting: awaiting + 1 });

  const [, open] = (
    await sentBy(() => uploadPlayerExamination({ playerId: '5', examIds: [], notes: ' Fit ', files }))
  ).flat();
  expect(open).toEqual({ player_id: '5', player: '5', notes: 'Fit', note: 'Fit', files: expect.anything() });
});
