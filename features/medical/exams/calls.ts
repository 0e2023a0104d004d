import { apiClient, ApiError, LONG_WORK } from '@/core/server/api';
import { downloadAndShare } from '@/core/server/download';
import { path } from '@/core/server/path';
import { pickArray, pickString } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';
import { translator } from '@/i18n/translator';

import { toAgreement, toQueuePage } from './queue';
import type { AiAgreement, ExamQueuePage } from './queue';
import { toDocument, toExamReport } from './records';
import type { ExamDocument, ExamReportPage } from './records';
import type { ExamDocStatus, ExamVerificationStatus } from './status';

const REPORT = '/stakeholders_dashboard/medical-exams-report/';
const EXAMS = '/stakeholders_dashboard/medical-exams/';
const PAGE_SIZE = 10;

/** Empty for all. */
export interface ExamReportFilters {
  search: string;
  sportId: string;
  status: ExamDocStatus | '';
  verificationStatus: ExamVerificationStatus | '';
  severityId: string;
  examinationId: string;
}

const filtersSent = (filters: ExamReportFilters) => ({
  search: filters.search.trim(),
  sport_id: filters.sportId,
  status: filters.status,
  verification_status: filters.verificationStatus,
  severity_id: filters.severityId,
  examination_id: filters.examinationId,
});

export async function getExamReport(
  filters: ExamReportFilters,
  page: number,
  signal?: AbortSignal,
): Promise<ExamReportPage> {
  const query = queryString({ ...filtersSent(filters), page, page_size: PAGE_SIZE });
  return toExamReport(await apiClient(REPORT + query, { signal }));
}

export async function exportExamReport(filters: ExamReportFilters): Promise<void> {
  const query = queryString({ ...filtersSent(filters), is_export: true });
  const answer = await apiClient(REPORT + query, { timeout: LONG_WORK });
  const url = pickString(answer, ['file_url']);
  // The server may also say so by refusing.
  if (!url) throw new ApiError('export_empty', 400, { file_url: null });
  const name = translator.t('medical.examReport.exportFileName');
  await downloadAndShare(url, { name, dialogTitle: name });
}

/** The examinations that the club asks for. */
export async function getExamDefinitions(): Promise<NamedOption[]> {
  const rows = pickArray(await apiClient(`${EXAMS}definitions/`), ['results']);
  return toOptions(rows, ['id'], (row) => pickString(row, ['name']));
}

export async function getExamQueuePlayers(
  reason: string,
  page: number,
  size = PAGE_SIZE,
): Promise<ExamQueuePage> {
  const query = queryString({ reason, page, page_size: size });
  return toQueuePage(await apiClient(`${EXAMS}review-queue/players/${query}`), size);
}

/** The documents of one player that wait; nobody has more of them. */
const MOST_DOCUMENTS = 100;

export async function getExamQueueForPlayer(player: string, reason: string): Promise<ExamDocument[]> {
  const query = queryString({ player, reason, page: 1, page_size: MOST_DOCUMENTS });
  return pickArray(await apiClient(`${EXAMS}review-queue/${query}`), ['results']).map(toDocument);
}

export async function getExamDocument(id: string): Promise<ExamDocument> {
  return toDocument(await apiClient(path`/stakeholders_dashboard/medical-exams/reports/${id}/`));
}

export async function openExamFile({ id, originalFilename }: ExamDocument): Promise<void> {
  const name = originalFilename || 'medical-report';
  await downloadAndShare(path`/stakeholders_dashboard/medical-exams/reports/${id}/file/`, {
    name,
    dialogTitle: name,
  });
}

export async function getAiAgreement(): Promise<AiAgreement> {
  return toAgreement(await apiClient(`${EXAMS}ai-agreement/`));
}

export type ExamReviewAction = 'approve' | 'reject' | 'request_reupload';

export interface ExamReviewInput {
  reportId: string;
  action: ExamReviewAction;
  /** What the document answers; null leaves it as it is linked. */
  examinationId: string | null;
  notes: string;
}

export async function reviewExamReport({
  reportId,
  action,
  examinationId,
  notes,
}: ExamReviewInput): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/medical-exams/reports/${reportId}/review/`, {
    method: 'POST',
    // The second of two is refused, as if somebody else had decided.
    addsRecord: true,
    body: JSON.stringify({ action, examination_id: examinationId, notes: notes.trim() }),
  });
}
