import { asRecord, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** A player with documents that wait for a person. */
export interface ExamQueuePlayer extends RowId {
  name: string;
  pendingCount: number;
  oldestCreatedAt: string;
  reasons: ExamQueueReason[];
}

/** Why documents wait, by its code, and how many. */
interface ExamQueueReason {
  reason: string;
  count: number;
}

export interface ExamQueuePage {
  items: ExamQueuePlayer[];
  /** How many players there are on all pages. */
  count: number;
  pageCount: number;
}

export function toQueuePage(answer: unknown, size: number): ExamQueuePage {
  const count = pickNumber(answer, ['count']);
  return {
    items: listIn(answer, 'results').map(toQueuePlayer),
    count,
    pageCount: Math.ceil(count / size),
  };
}

const toQueuePlayer = (row: unknown, position: number): ExamQueuePlayer => ({
  ...rowId(row, ['player_id'], position),
  name: pickString(row, ['player_name']),
  pendingCount: pickNumber(row, ['pending_count']),
  oldestCreatedAt: pickString(row, ['oldest_created_at']),
  reasons: listIn(row, 'reasons').map((entry) => ({
    reason: pickString(entry, ['reason']),
    count: pickNumber(entry, ['count']),
  })),
});

/** How often the automatic reader and the people who looked after it agreed. */
export interface AgreementTotals {
  reviewedCount: number;
  approved: number;
  rejected: number;
  reuploadRequested: number;
  aiVerifiedThenRefused: number;
  aiFlaggedThenApproved: number;
  severityAgreed: number;
  severityOverridden: number;
  severityComparableCount: number;
  /** Both from 0 to 1; null when there is nothing to compare. */
  severityAgreementRate: number | null;
  approvalRate: number | null;
}

interface ExamAgreement extends AgreementTotals, RowId {
  name: string;
}

export interface AiAgreement {
  totals: AgreementTotals;
  byExamination: ExamAgreement[];
}

const toAgreementTotals = (row: unknown): AgreementTotals => ({
  reviewedCount: pickNumber(row, ['reviewed_count']),
  approved: pickNumber(row, ['approved']),
  rejected: pickNumber(row, ['rejected']),
  reuploadRequested: pickNumber(row, ['reupload_requested']),
  aiVerifiedThenRefused: pickNumber(row, ['ai_verified_then_refused']),
  aiFlaggedThenApproved: pickNumber(row, ['ai_flagged_then_approved']),
  severityAgreed: pickNumber(row, ['severity_agreed']),
  severityOverridden: pickNumber(row, ['severity_overridden']),
  severityComparableCount: pickNumber(row, ['severity_comparable_count']),
  severityAgreementRate: pickNumberOrNull(row, ['severity_agreement_rate']),
  approvalRate: pickNumberOrNull(row, ['approval_rate']),
});

export const toAgreement = (answer: unknown): AiAgreement => ({
  totals: toAgreementTotals(asRecord(answer)?.totals),
  byExamination: listIn(answer, 'by_examination').map((row, position) => ({
    ...rowId(row, ['examination_id'], position),
    name: pickString(row, ['examination_name']),
    ...toAgreementTotals(row),
  })),
});
