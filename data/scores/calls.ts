/*
 * Reads the scores of a team's players for one metric, and stores a new score with an optional
 * note, picture or voice recording. Storing takes up to two requests: a JSON one for the score,
 * and a form for the rest, which can carry files. They run in sequence, so a failed score stops
 * the note from being sent.
 */
import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { extractList } from '@/core/server/readers';
import { appendGiven } from '@/data/shared/forms';

import { PKM_MAX_SCORE, toPlayerKpiScore } from './records';
import type { PlayerKpiScore } from './records';

export async function getPlayerKpiMetrics(
  teamId: string,
  kpiId: string,
  metricId: string,
): Promise<PlayerKpiScore[]> {
  const answer = await apiClient(
    path`/stakeholders_dashboard/teams/player-kpi-metrics-list/${teamId}/${kpiId}/${metricId}/`,
  );
  const keys = ['players', 'player_metrics', 'player_kpi_metrics', 'results', 'data', 'items'];
  return extractList(answer, keys).map(toPlayerKpiScore);
}

export interface PkmScoreInput {
  /**
   * Sent under two names, `player_kpi_metric_id` and `id`.
   */
  id: string;
  teamId: string;
  kpiId: string;
  metricId: string;
  playerId: string;
  /** Up to `PKM_MAX_SCORE`; 0 takes the rating back. */
  score: number;
  note?: string;
  image?: PickedFile | null;
  voice?: PickedFile | null;
}

/** The score first, then what was said about it. When the second fails, the first stays. */
export async function updatePlayerPkmScore({ note, image, voice, ...input }: PkmScoreInput): Promise<void> {
  const text = note?.trim() ?? '';
  const ids = {
    player_kpi_metric_id: input.id,
    id: input.id,
    team_id: input.teamId,
    kpi_id: input.kpiId,
    metric_id: input.metricId,
    player_id: input.playerId,
  };
  const said = text ? { note: text, comment: text } : {};
  // Empty ids are left out, because `Number('')` is 0 and would be sent as an id. "12" goes as 12;
  // the ids have to be numeric, as JSON writes NaN as null.
  const numbers = Object.entries(ids).flatMap(([key, id]) => (id ? [[key, Number(id)]] : []));
  const body = JSON.stringify({
    ...Object.fromEntries(numbers),
    score: input.score,
    max_score: PKM_MAX_SCORE,
    ...said,
  });
  await apiClient('/stakeholders_dashboard/teams/update-player-pkm-score/', { method: 'PATCH', body });

  // A note of spaces counts as none, so a bare score ends here.
  if (!text && !image && !voice) return;
  const form = new FormData();
  // The form repeats the score and takes the ids as the texts they came as, not as the numbers of
  // the JSON body.
  appendGiven(form, { score: String(input.score), max_score: String(PKM_MAX_SCORE), ...ids, ...said });
  appendFile(form, 'image', image);
  appendFile(form, 'voice', voice);
  await apiClient('/core/player/score/notes/', { method: 'POST', addsRecord: true, body: form });
}
