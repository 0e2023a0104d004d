/*
 * Answers with reports on one player. The inner report function is the shared frame: it opens the
 * player named in the query and puts the writer's result under data. The statistics combine
 * matches and training sessions over a range of dates.
 */
import type { Club } from '../club';
import { text } from '../fields';
import type { ClubApp, ClubContext } from '../http';
import { seedMatches } from '../seed/matches';
import type { Person } from '../seed/people';
import { trainingOf } from '../seed/playerTraining';
import { between, chance } from '../seed/random';
import { sponsorsOf } from '../seed/sponsors';
import { dayOf, today } from '../dates';
import { openPerson } from './people';

/** What the club reports on one player. */
export function playerReportCalls(app: ClubApp, club: Club) {
  const report = (name: string, write: (player: Person, c: ClubContext) => unknown) =>
    app.get(`/stakeholders_dashboard/player-${name}/`, (c) =>
      c.json({ message: '', data: write(openPerson(c, club, c.req.query('player_id'), 'player'), c) }),
    );

  report('statistics', (player, c) => {
    const now = today(club);
    const from = text(c.req.query('from_date')) || '2026-01-01';
    const to = text(c.req.query('to_date')) || now;
    // Dates compare as text. Matches of today or later stay out even when to_date lies ahead.
    const matches = [...club.data(seedMatches).values()].filter(
      ({ primary, date }) => primary.includes(player.id) && date >= from && date <= to && date < now,
    );
    const scored = matches
      .flatMap(({ score }) => score?.scorers ?? [])
      .filter((row) => row.player === player.id);
    const sessions = trainingOf(club, player, dayOf(from), dayOf(to)).filter(({ mark }) => mark);
    // The blocks go empty only when both lists are; with 0 matches and 5 sessions, the match block
    // shows 0 played and null minutes.
    const hasNone = !matches.length && !sessions.length;
    // Minutes and distance are derived from the player's id, not measured: if chance gives 0.5, 10
    // sessions make 10 * (3 + 2) = 50 km.
    return {
      player_id: player.id,
      from_date: from,
      to_date: to,
      matches: hasNone
        ? {}
        : {
            matches_played: matches.length,
            goals: scored.reduce((sum, { goals }) => sum + goals, 0),
            minutes_per_match: matches.length ? between(48, 90, player.id, 401) : null,
          },
      training: hasNone
        ? {}
        : {
            sessions: sessions.length,
            attended: sessions.filter(({ mark }) => mark === 'present').length,
            distance_km: Math.round(sessions.length * (3 + chance(player.id, 402) * 4)),
          },
    };
  });

  report('sponsors', sponsorsOf);
}
