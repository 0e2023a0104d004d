import type { Tone } from '@/shell/uiKit';

/** How far a player's papers, or those of one examination, are complete. */
export const EXAM_DOC_STATUSES = ['complete', 'incomplete', 'critical'] as const;
export type ExamDocStatus = (typeof EXAM_DOC_STATUSES)[number];

/** What has been made of a filed document: by the automatic reader, then by a person. */
export const EXAM_VERIFICATION_STATUSES = [
  'pending_review',
  'verified',
  'approved',
  'rejected',
  'reupload_requested',
  'processing',
  'superseded',
] as const;
export type ExamVerificationStatus = (typeof EXAM_VERIFICATION_STATUSES)[number];

/** The percentage below which a player's papers are critical, where the club has set none. */
export const DEFAULT_CRITICAL_THRESHOLD = 50;

const plain = (status: string) => status.trim().toLowerCase();

export function toDocStatus(status: string): ExamDocStatus {
  const read = plain(status);
  if (read === 'complete' || read === 'completed') return 'complete';
  return read === 'critical' ? 'critical' : 'incomplete';
}

/** Empty while nobody has looked at the document. */
export const toVerification = (status: string): ExamVerificationStatus | '' =>
  EXAM_VERIFICATION_STATUSES.find((known) => known === plain(status)) ?? '';

export function docStatusOf(completion: number, threshold: number | null): ExamDocStatus {
  if (completion >= 100) return 'complete';
  return completion < (threshold ?? DEFAULT_CRITICAL_THRESHOLD) ? 'critical' : 'incomplete';
}

const DOC_TONES: Record<ExamDocStatus, Tone> = {
  complete: 'positive',
  incomplete: 'warning',
  critical: 'negative',
};
export const docTone = (status: ExamDocStatus): Tone => DOC_TONES[status];

const VERIFICATION_TONES: Partial<Record<ExamVerificationStatus | '', Tone>> = {
  pending_review: 'warning',
  verified: 'info',
  approved: 'positive',
  rejected: 'negative',
  reupload_requested: 'warning',
};
export const verificationTone = (status: ExamVerificationStatus | ''): Tone =>
  VERIFICATION_TONES[status] ?? 'neutral';

export const docStatusKey = (status: ExamDocStatus) => `medical.examReport.doc.${status}` as const;
export const verificationKey = (status: ExamVerificationStatus | '') =>
  `medical.examReport.verification.${status || 'none'}` as const;

/** A share from 0 to 1 in whole percent. */
export const ratePercent = (rate: number | null) => rate && Math.round(rate * 100);
