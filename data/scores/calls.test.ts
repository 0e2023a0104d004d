/*
 * Checks how a player's score is stored and read back, with and without a note, and how raw score
 * rows are mapped. The first test looks its ids up step by step, from team to KPI to metric to
 * player, and then writes three scores to the same row, each read back after its write.
 */
import { startClub } from '@/club-server/testing';
import { getKpiMetrics, getKpis } from '@/data/kpis/calls';
import { testInClub } from '@/data/shared/testing';
import { getSportDetails } from '@/data/sports/calls';

import { getPlayerKpiMetrics, updatePlayerPkmScore } from './calls';
import { toPlayerKpiScore } from './records';

const { club, sentBy } = testInClub(startClub);

const PATCH = 'PATCH /stakeholders_dashboard/teams/update-player-pkm-score/';
const POST = 'POST /core/player/score/notes/';

test('a score is stored, and what was said with it', async () => {
  const teamId = (await getSportDetails('1'))[0]?.id ?? '';
  const kpiId = (await getKpis({ sports: ['1'] }))[0]?.id ?? '';
  const metricId = (await getKpiMetrics(kpiId))[0]?.id ?? '';
  // Reads afresh on every call, so each check sees what the club holds after the write before it.
  const read = async () => (await getPlayerKpiMetrics(teamId, kpiId, metricId))[0];
  const { id = '', playerId = '' } = (await read()) ?? {};
  const score = { id, teamId, kpiId, metricId, playerId };

  // A blank note is trimmed to nothing: one request goes out, without note fields and with the ids
  // as numbers.
  const sent = await sentBy(() => updatePlayerPkmScore({ ...score, score: 4, note: ' ' }));
  expect(sent).toEqual([
    [
      PATCH,
      {
        player_kpi_metric_id: Number(id),
        id: Number(id),
        team_id: Number(teamId),
        kpi_id: Number(kpiId),
        metric_id: Number(metricId),
        player_id: Number(playerId),
        score: 4,
        max_score: 5,
      },
    ],
  ]);
  expect(await read()).toMatchObject({ score: 4, maxScore: 5 });

  const noted = await sentBy(() => updatePlayerPkmScore({ ...score, score: 2, note: ' Slow start ' }));
  expect(noted.map(([address]) => address)).toEqual([PATCH, POST]);
  // The second request is a form, so the score arrives as the text "2"; the note has lost its
  // outer spaces.
  expect(noted[1]?.[1]).toMatchObject({ score: '2', player_id: playerId, comment: 'Slow start' });
  expect((await read())?.notes[0]).toMatchObject({ text: 'Slow start' });

  // The note request fails once. The call rejects, yet the score of 1 is kept because it was sent
  // before.
  club().twist(POST, { status: 500, times: 1 });
  await expect(updatePlayerPkmScore({ ...score, score: 1, note: 'x' })).rejects.toMatchObject({
    status: 500,
  });
  expect(await read()).toMatchObject({ score: 1 });
});

test('a player without a score has none, and empty notes are none', () => {
  expect(toPlayerKpiScore({ id: 3 }, 0)).toMatchObject({ id: '3', score: 0, maxScore: 0, notes: [] });
  // The first note has neither text nor voice and is left out; the second stays for its voice
  // although its text is blank.
  const notes = [{ note: ' ' }, { note: ' ', voice: 'x' }];
  expect(toPlayerKpiScore({ id: 3, player_scores: { notes } }, 0).notes).toMatchObject([
    { id: '3-1', text: '', voiceUrl: 'x' },
  ]);
});
