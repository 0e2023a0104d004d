import { useCanAccessFeature } from '@/core/access/hooks';
import { afterTyping, useSessionQuery } from '@/data/shared/hooks';
import { existingPage } from '@/data/shared/pages';
import { useRecordWrite } from '@/data/shared/recordWrites';
import { EXAMS_KEY } from '@/features/medical/shared/examKeys';

import {
  getAiAgreement,
  getExamDefinitions,
  getExamDocument,
  getExamQueueForPlayer,
  getExamQueuePlayers,
  getExamReport,
  reviewExamReport,
} from './calls';
import type { ExamReportFilters, ExamReviewInput } from './calls';
import type { ExamDocument } from './records';

/** The documents of each player that wait for a person. */
const WAITING_KEY = [...EXAMS_KEY, 'queuePlayer'];

/** Pages are counted from 1; the answer tells which one it is. */
export function useExamReport(filters: ExamReportFilters, page: number) {
  return useSessionQuery({
    queryKey: [...EXAMS_KEY, 'page', filters, page],
    queryFn: ({ signal }) =>
      afterTyping(page === 1 ? filters.search : '', () =>
        existingPage(page, (one) => getExamReport(filters, one, signal)),
      ),
    keepLast: true,
  });
}

export function useExamDefinitions(enabled = true) {
  return useSessionQuery({
    queryKey: [...EXAMS_KEY, 'definitions'],
    queryFn: getExamDefinitions,
    staleTime: 300_000,
    enabled,
  });
}

/** Empty text for all reasons. */
export function useExamQueuePlayers(reason: string, page: number) {
  return useSessionQuery({
    queryKey: [...EXAMS_KEY, 'queuePlayers', reason, page],
    queryFn: () => existingPage(page, (one) => getExamQueuePlayers(reason, one)),
    keepLast: true,
  });
}

/** How many players have documents that wait; undefined for whoever may not review them. */
export function useExamQueueCount(): number | undefined {
  const { data } = useSessionQuery({
    queryKey: [...EXAMS_KEY, 'queueCount'],
    queryFn: () => getExamQueuePlayers('', 1, 1),
    enabled: useCanAccessFeature('medical.examReport.review'),
  });
  return data?.count;
}

export function useExamQueueForPlayer(playerId: string, reason: string) {
  return useSessionQuery({
    queryKey: [...WAITING_KEY, playerId, reason],
    queryFn: () => getExamQueueForPlayer(playerId, reason),
  });
}

/** Empty text while no document is chosen. */
export function useExamDocument(id: string) {
  return useSessionQuery({
    queryKey: [...EXAMS_KEY, 'report', id],
    queryFn: () => getExamDocument(id),
    enabled: id !== '',
  });
}

export function useAiAgreement() {
  return useSessionQuery({ queryKey: [...EXAMS_KEY, 'aiAgreement'], queryFn: getAiAgreement });
}

/** A document that was decided on leaves the queue at once. Whoever was too late sees the queue as it is now, too. */
export const useReviewExamReport = () =>
  useRecordWrite<ExamReviewInput, ExamDocument>({
    write: reviewExamReport,
    idOf: ({ reportId }) => reportId,
    lists: [WAITING_KEY],
    toRow: () => null,
  });
