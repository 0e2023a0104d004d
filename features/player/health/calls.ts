import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { unwrap } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';
import { idSent } from '@/data/shared/rows';

import { toChecklist } from './records';
import type { PlayerExamChecklist } from './records';

const EXAMS = '/stakeholders_dashboard/player/examinations/';

export async function getPlayerExamChecklist(playerId: string): Promise<PlayerExamChecklist> {
  const query = queryString({ player_id: playerId });
  return toChecklist(unwrap(await apiClient(`${EXAMS}summary/${query}`)));
}

interface ExamUpload {
  playerId: string;
  /** None leaves it to the reviewers which exams the files answer. */
  examIds: readonly string[];
  notes: string;
  files: readonly PickedFile[];
}

export async function uploadPlayerExamination({
  playerId,
  examIds,
  notes,
  files,
}: ExamUpload): Promise<void> {
  const form = new FormData();
  const add = (value: string, ...fields: string[]) => fields.forEach((field) => form.append(field, value));
  add(String(idSent(playerId)), 'player_id', 'player');
  const ids = examIds.map(idSent);
  if (ids.length > 0) add(JSON.stringify(ids), 'examinations');
  ids.forEach((id) => add(String(id), 'examination_ids'));
  if (ids.length === 1) add(String(ids[0]), 'examination_id', 'examination');
  if (notes.trim()) add(notes.trim(), 'notes', 'note');
  files.forEach((file) => appendFile(form, 'files', file));
  await apiClient(EXAMS, { method: 'POST', addsRecord: true, body: form });
}
