import { asRecord, pickNumber, pickString } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** An examination that the club wants of its players, and how far this one's paper has come. */
export interface ChecklistExam extends RowId {
  name: string;
  category: string;
  description: string;
  progress: ExamProgress;
}

type ExamProgress = 'notUploaded' | 'awaitingReview' | 'completed';

export interface PlayerExamChecklist {
  exams: ChecklistExam[];
  total: number;
  completed: number;
  awaiting: number;
}

export function toChecklist(answer: unknown): PlayerExamChecklist {
  const rows = listIn(answer, 'categories').flatMap((category) =>
    listIn(category, 'examinations').map((row) => ({ row, category })),
  );
  const exams = rows.map(({ row, category }, position) => ({
    ...rowId(row, ['id'], position),
    name: pickString(row, ['name'], '—'),
    category: pickString(category, ['name']),
    description: pickString(row, ['description']),
    progress: progressOf(pickString(row, ['status'])),
  }));
  return {
    exams,
    total: pickNumber(asRecord(answer), ['total_examinations']) || exams.length,
    completed: pickNumber(asRecord(answer), ['total_completed']),
    awaiting: exams.filter(({ progress }) => progress === 'awaitingReview').length,
  };
}

export function progressOf(status: string): ExamProgress {
  const word = status.trim().toLowerCase();
  if (/^(incomplete|missing|none|not[_ -]?uploaded|no[_ -]?file|)$/.test(word)) return 'notUploaded';
  if (/await|pending|review|submitted/.test(word)) return 'awaitingReview';
  return /complete|approv|done|valid|verified/.test(word) ? 'completed' : 'notUploaded';
}

/** What the player's phone measures, line by line. */
export const toHealthLines = (answer: unknown): string[] =>
  Array.isArray(answer) ? answer.map((line) => (typeof line === 'string' ? line : JSON.stringify(line))) : [];
