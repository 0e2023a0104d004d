import {
  asRecord,
  pickBoolean,
  pickFileName,
  pickId,
  pickNumber,
  pickNumberOrNull,
  pickString,
} from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { listIn } from '@/data/shared/readers';
import { namesOf, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toDocStatus, toVerification } from './status';
import type { ExamDocStatus, ExamVerificationStatus } from './status';

/** What was found, by its weight. */
export interface ExamSeverity extends NamedOption {
  isCritical: boolean;
}

/** One examination that a player owes. */
export interface ExamCell {
  examinationId: string;
  examinationName: string;
  status: ExamDocStatus;
  verificationStatus: ExamVerificationStatus | '';
  severity: ExamSeverity | null;
  /** The document filed last; null when there is none. */
  latestReportId: string | null;
}

/** How complete one player's papers are. */
export interface ExamPlayerRow extends RowId {
  name: string;
  imageUrl: string | null;
  sports: string[];
  teams: string[];
  /** The percentage of the examinations that are on file. */
  completion: number;
  examinations: ExamCell[];
}

/** Of the whole club, whatever the list is narrowed to. */
export interface ExamStatistics {
  totalPlayers: number;
  totalCompleteFiles: number;
  totalIncompleteFiles: number;
  totalCriticalPlayers: number;
  criticalThreshold: number | null;
  totalExamsAwaitingReview: number;
  totalExamsAiVerified: number;
  totalExamsDoctorApproved: number;
}

export interface MissingExam extends RowId {
  name: string;
  missingCount: number;
  missingPercentage: number;
}

export interface SportExamStatus extends RowId {
  name: string;
  totalPlayers: number;
  completionPercentage: number;
}

export interface ExamReportPage {
  items: ExamPlayerRow[];
  count: number;
  pageCount: number;
  statistics: ExamStatistics;
  mostMissing: MissingExam[];
  bySport: SportExamStatus[];
}

/** One filed document. The server leaves out what the user's role may not see. */
export interface ExamDocument extends RowId {
  originalFilename: string;
  examinationId: string | null;
  examinationName: string;
  playerName: string;
  /** Where it stands in the uploaded file. */
  pageFrom: number | null;
  pageTo: number | null;
  documentationStatus: ExamDocStatus | '';
  verificationStatus: ExamVerificationStatus | '';
  examDate: string;
  doctorName: string;
  aiStatus: string;
  aiConfidence: string;
  reviewAction: string;
  reviewedAt: string;
  reviewedByName: string;
  reviewNotes: string;
  patientNameAsWritten: string;
  severity?: ExamSeverity | null;
  aiSummary?: string;
  reviewRequiredReason?: string;
}

function toSeverity(value: unknown): ExamSeverity | null {
  if (!asRecord(value)) return null;
  return {
    id: pickId(value, ['id'], ''),
    name: pickString(value, ['name']),
    isCritical: pickBoolean(value, ['is_critical']),
  };
}

const toCell = (row: unknown): ExamCell => ({
  examinationId: pickId(row, ['examination_id'], ''),
  examinationName: pickString(row, ['examination_name']),
  status: toDocStatus(pickString(row, ['status'])),
  verificationStatus: toVerification(pickString(row, ['verification_status'])),
  severity: toSeverity(asRecord(row)?.severity),
  latestReportId: pickId(row, ['latest_report_id']),
});

export const toPlayerRow = (row: unknown, position: number): ExamPlayerRow => ({
  ...rowId(row, ['player_id', 'id'], position),
  name: pickString(row, ['player_name', 'name']),
  imageUrl: pickString(row, ['player_icon', 'icon_url']) || null,
  sports: namesOf(listIn(row, 'sport'), ['name']),
  teams: namesOf(listIn(row, 'team'), ['name']),
  completion: pickNumber(row, ['completion']),
  examinations: listIn(row, 'examinations').map(toCell),
});

const toStatistics = (row: unknown): ExamStatistics => ({
  totalPlayers: pickNumber(row, ['total_players']),
  totalCompleteFiles: pickNumber(row, ['total_complete_files']),
  totalIncompleteFiles: pickNumber(row, ['total_incomplete_files']),
  totalCriticalPlayers: pickNumber(row, ['total_critical_players']),
  criticalThreshold: pickNumberOrNull(row, ['critical_threshold']),
  totalExamsAwaitingReview: pickNumber(row, ['total_exams_awaiting_review']),
  totalExamsAiVerified: pickNumber(row, ['total_exams_ai_verified']),
  totalExamsDoctorApproved: pickNumber(row, ['total_exams_doctor_approved']),
});

const toMissing = (row: unknown, position: number): MissingExam => ({
  ...rowId(row, ['examination_id'], position),
  name: pickString(row, ['examination_name']),
  missingCount: pickNumber(row, ['missing_count']),
  missingPercentage: pickNumber(row, ['missing_percentage']),
});

const toSport = (row: unknown, position: number): SportExamStatus => ({
  ...rowId(row, ['sport_id'], position),
  name: pickString(row, ['sport_name']),
  totalPlayers: pickNumber(row, ['total_players']),
  completionPercentage: pickNumber(row, ['completion_percentage']),
});

export const toExamReport = (answer: unknown): ExamReportPage => ({
  items: listIn(answer, 'results').map(toPlayerRow),
  count: pickNumber(answer, ['count']),
  pageCount: pickNumber(answer, ['pages_count']),
  statistics: toStatistics(asRecord(answer)?.statistics),
  mostMissing: listIn(answer, 'most_missing_exams').map(toMissing),
  bySport: listIn(answer, 'exam_status_by_sport').map(toSport),
});

export function toDocument(row: unknown, position = 0): ExamDocument {
  const record = asRecord(row) ?? {};
  const examination = asRecord(record.examination);
  const status = pickString(row, ['documentation_status']);
  return {
    ...rowId(row, ['id'], position),
    originalFilename: pickFileName(row, ['original_filename', 'filename']),
    examinationId: examination ? pickId(examination, ['id']) : pickId(row, ['examination_id']),
    examinationName: examination ? pickString(examination, ['name']) : pickString(row, ['examination_name']),
    playerName: pickString(row, ['player_name']),
    pageFrom: pickNumberOrNull(row, ['page_from']),
    pageTo: pickNumberOrNull(row, ['page_to']),
    documentationStatus: status && toDocStatus(status),
    verificationStatus: toVerification(pickString(row, ['verification_status'])),
    examDate: pickString(row, ['exam_date']),
    doctorName: pickString(row, ['doctor_name']),
    aiStatus: pickString(row, ['ai_status']),
    aiConfidence: pickString(row, ['ai_confidence']),
    reviewAction: pickString(row, ['review_action']),
    reviewedAt: pickString(row, ['reviewed_at']),
    reviewedByName: pickString(row, ['reviewed_by_name']),
    reviewNotes: pickString(row, ['review_notes']),
    patientNameAsWritten: pickString(row, ['patient_name_as_written']),
    ...('severity' in record && { severity: toSeverity(record.severity) }),
    ...('ai_summary' in record && { aiSummary: pickString(row, ['ai_summary']) }),
    ...('review_required_reason' in record && {
      reviewRequiredReason: pickString(row, ['review_required_reason']),
    }),
  };
}
