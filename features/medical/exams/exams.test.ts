import { startClub } from '@/club-server/testing';
import { AnswerLost, ApiError } from '@/core/server/api';
import { existingPage } from '@/data/shared/pages';
import { testInClub } from '@/data/shared/testing';

import { exportExamReport, getExamQueueForPlayer, getExamReport, reviewExamReport } from './calls';
import { exportRefusalMessage, isNothingToExport, reviewConflict } from './failures';
import { toDocument, toPlayerRow } from './records';
import { docStatusOf, ratePercent } from './status';

const { club, sentBy } = testInClub(startClub);
const ALL = {
  search: '',
  sportId: '',
  status: '',
  verificationStatus: '',
  severityId: '',
  examinationId: '',
} as const;
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => null,
    (failure: unknown) => failure,
  );

test.each([
  [100, 120, 'complete'],
  [99, 0, 'incomplete'],
  [49.9, null, 'critical'],
  [50, null, 'incomplete'],
])('%d percent of the papers with the threshold %p are %s', (completion, threshold, status) => {
  expect(docStatusOf(completion, threshold)).toBe(status);
});

test('a rate is told in whole percent, and none stays none', () => {
  expect([0.125, 0, null].map(ratePercent)).toEqual([13, 0, null]);
});

test('a player’s papers are read in whatever form they come', () => {
  const row = toPlayerRow(
    {
      player_id: 7,
      sport: ['Football', { id: 7, name: 'Tennis' }],
      team: { name: 'U16' },
      examinations: [
        { status: ' Completed ', verification_status: 'Approved' },
        { verification_status: 'queued' },
      ],
    },
    0,
  );
  expect(row).toMatchObject({ id: '7', sports: ['Football', 'Tennis'], teams: [] });
  expect(row.examinations).toMatchObject([
    { status: 'complete', verificationStatus: 'approved' },
    { status: 'incomplete', verificationStatus: '', latestReportId: null },
  ]);
});

test('findings that the server leaves out are told from those that are empty', () => {
  expect(toDocument({ id: 1, severity: null })).toHaveProperty('severity', null);
  const hidden = toDocument({ id: 1, examination: { id: 3, name: 'ECG' }, examination_id: 4 });
  expect(hidden).toMatchObject({ examinationId: '3', examinationName: 'ECG', documentationStatus: '' });
  expect(Object.keys(hidden)).not.toContain('severity');
});

test('filters travel by their ids, and a search without its blanks', async () => {
  const filters = { ...ALL, search: ' ab ', sportId: '4', status: 'critical' } as const;
  expect(await sentBy(() => getExamReport(filters, 2))).toEqual([
    [
      'GET /stakeholders_dashboard/medical-exams-report/?search=ab&sport_id=4&status=critical&page=2&page_size=10',
      {},
    ],
  ]);
});

test('an export without anybody in it is told from one that failed', async () => {
  const refused = await failureOf(exportExamReport({ ...ALL, search: 'nobody of this name' }));
  expect([isNothingToExport(refused), exportRefusalMessage(refused)]).toEqual([
    true,
    'No player matches these filters.',
  ]);
  club().twist('GET *', { status: 200, body: { file_url: '' }, times: 1 });
  expect(isNothingToExport(await failureOf(exportExamReport(ALL)))).toBe(true);
  expect(isNothingToExport(new ApiError('', 400, { message: 'No' }))).toBe(false);
});

test('a document is decided on once', async () => {
  const [paper] = await getExamQueueForPlayer('442', '');
  const input = { reportId: paper?.id ?? '', examinationId: null, notes: ' Page 2 is missing ' };
  club().twist('POST *', { status: 504, times: 1 });
  expect(await failureOf(reviewExamReport({ ...input, action: 'reject' }))).toBeInstanceOf(AnswerLost);
  const [sent] = await sentBy(() => reviewExamReport({ ...input, action: 'reject' }));
  expect(sent?.[1]).toEqual({ action: 'reject', examination_id: null, notes: 'Page 2 is missing' });
  const late = await failureOf(reviewExamReport({ ...input, action: 'approve' }));
  expect(reviewConflict(late)).toEqual({
    status: 'rejected',
    reviewedAt: expect.stringMatching(/^2026-03-11T/),
  });
});

test('a page that no longer exists gives way to the last one, whether it comes empty or is refused', async () => {
  const pages = { items: ['the last'], pageCount: 2 };
  expect(await existingPage(5, async () => pages)).toEqual({ ...pages, page: 2 });
  const refusing = async (page: number) => {
    if (page > 2) throw new ApiError('Invalid page.', 404, {});
    return pages;
  };
  expect(await existingPage(3, refusing)).toEqual({ ...pages, page: 2 });
  expect(await existingPage(1, async () => ({ items: [], pageCount: 0 }))).toMatchObject({ page: 1 });
});

test('rows that are counted but not shown to the user make an empty list, not one that loads for ever', async () => {
  const counted = { items: [], total: 13, pageCount: 2 };
  expect(await existingPage(1, async () => counted)).toEqual({ items: [], total: 0, pageCount: 1, page: 1 });
  // Between others it keeps the way to the next.
  const between = { ...counted, pageCount: 3 };
  expect(await existingPage(2, async () => between)).toEqual({ items: [], total: 0, pageCount: 3, page: 2 });
});
