import type { Club } from '../../club';
import { clockTime, today } from '../../dates';
import { flag, list, number, numbers } from '../../fields';
import { found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { dropPlayers, seedMatches, type Card, type Match } from '../../seed/matches';
import { fullName, seedPeople } from '../../seed/people';
import { positionOf } from '../../seed/sports';
import { playersOf } from '../../seed/training';
import { shown } from '../../words';

type Fields = Record<string, unknown>;

/** Who plays in a match, and how it ended. */
export function matchDetailCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/matches/:id';
  const matchOf = (c: ClubContext) => found(club.data(seedMatches).get(Number(c.req.param('id'))), 'match');

  const players = (c: ClubContext, ids: number[], { sport }: Match) =>
    ids.flatMap((id) => {
      const player = club.data(seedPeople).get(id);
      if (!player) return [];
      const [position, number] = [shown(c, positionOf(id, sport)), String((id % 98) + 1)];
      return [{ player_id: id, name: fullName(player), position, number, avatar_url: player.photo }];
    });

  app.get(`${path}/score/`, (c) => {
    const match = matchOf(c);
    const score = match.score ?? refuse(404, 'This match has no score yet.');
    return c.json({
      team_score: score.team,
      opponent_score: score.opponent,
      scorers: score.scorers,
      yellow_cards: score.yellow,
      red_cards: score.red,
      participated_substitutes: players(c, match.substitutes, match).map(({ player_id, name }) => ({
        player_id,
        player_name: name,
        participated: score.participated.includes(player_id),
      })),
    });
  });

  let rowsAdded = 0;
  const saveScore = (c: ClubContext) => {
    const [match, body] = [matchOf(c), c.get('body')];
    if (`${match.date} ${match.time}` > `${today(club)} ${clockTime(club.now())}`) {
      refuse(400, 'This match has not been played yet.');
    }
    // What isn't sent stays.
    const old = match.score;
    const team = number(body.team_score) ?? old?.team ?? -1;
    const opponent = number(body.opponent_score) ?? old?.opponent ?? -1;
    if (team < 0 || opponent < 0) return refuse(400, 'Enter both scores.');
    const rows = (field: string) =>
      (list(body[field]) as Fields[]).map((row) => ({
        id: number(row.id) ?? match.id * 1000 + (rowsAdded += 1),
        player: number(row.player) ?? refuse(400, 'Each row needs a player.'),
        row,
      }));
    const cards = (field: string, type: string): Card[] =>
      rows(field).map(({ id, player, row }) => {
        if (row.card_type !== type) refuse(400, 'Choose one of the list.');
        return { id, player, minute: number(row.minute) ?? 0 };
      });
    const scorers = rows('scorers').map(({ id, player, row }) => ({
      id,
      player,
      goals: number(row.goals) ?? 0,
      assists: number(row.assists) ?? 0,
    }));
    const { participated_substitutes } = body;
    match.score = {
      team,
      opponent,
      scorers: body.scorers ? scorers : (old?.scorers ?? []),
      yellow: body.yellow_cards ? cards('yellow_cards', 'Yellow') : (old?.yellow ?? []),
      red: body.red_cards ? cards('red_cards', 'Red') : (old?.red ?? []),
      participated: participated_substitutes ? numbers(participated_substitutes) : (old?.participated ?? []),
    };
    return c.json({ message: 'The score is saved.' });
  };
  app.post(`${path}/score/`, needs('Matches Score'), saveScore);
  app.patch(`${path}/score/`, needs('Matches Score'), saveScore);

  app.get(`${path}/lineup/`, (c) => {
    const match = matchOf(c);
    const { primary, substitutes } = match;
    if (primary.length + substitutes.length === 0) refuse(404, 'This match has no line-up yet.');
    return c.json({
      primary_players: players(c, primary, match),
      substitutes: players(c, substitutes, match),
    });
  });

  app.get(`${path}/lineup/players/`, (c) => {
    const match = matchOf(c);
    const squad = match.team ? playersOf(club, match.team).map(({ id }) => id) : [];
    return c.json({ players: players(c, squad, match) });
  });

  const statsOf = ({ score }: Match, player: number) => {
    const count = (rows: { player: number }[] = []) => rows.filter((row) => row.player === player).length;
    const own = score?.scorers.find((row) => row.player === player);
    const cards = { yellow_cards: count(score?.yellow), red_cards: count(score?.red) };
    return { player_id: player, goals: own?.goals ?? 0, assists: own?.assists ?? 0, ...cards };
  };

  const saveLineup = (c: ClubContext) => {
    const [match, body] = [matchOf(c), c.get('body')];
    const rows = (list(body.lineup) as Fields[]).map((row) => ({
      player: number(row.player) ?? refuse(400, 'Each row needs a player.'),
      starts: row.position_type === 'Primary',
    }));
    const isConfirmed = flag(body.confirm_remove_stats);
    const staying = new Set(rows.map(({ player }) => player));
    const dropped = [...match.primary, ...match.substitutes].filter((player) => !staying.has(player));
    const losing = dropped
      .map((player) => ({ ...statsOf(match, player), name: players(c, [player], match)[0]?.name ?? '—' }))
      .filter(
        ({ goals, assists, yellow_cards, red_cards }) => goals + assists + yellow_cards + red_cards > 0,
      );
    if (losing.length && !isConfirmed) {
      refuse(400, 'Some of these players have statistics in this match.', {
        data: { code: 'LINEUP_REMOVE_HAS_STATS', players: losing },
      });
    }
    dropPlayers(match, dropped);
    match.primary = rows.filter(({ starts }) => starts).map(({ player }) => player);
    match.substitutes = rows.filter(({ starts }) => !starts).map(({ player }) => player);
    return c.json({ message: 'The line-up is saved.' });
  };
  app.post(`${path}/lineup/`, needs('Matches Lineup'), saveLineup);
  app.patch(`${path}/lineup/`, needs('Matches Lineup'), saveLineup);
}
