import { namedOne } from '../../answers';
import type { Club } from '../../club';
import { flag, number, text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { seedMatches } from '../../seed/matches';
import { seedOpponents, type Opponent } from '../../seed/opponents';
import { fullName, seedPeople } from '../../seed/people';
import { groupBy, recordOf } from '../../seed/records';
import { seedSports, seedTeams } from '../../seed/sports';
import { insert } from '../../table';

/** The rivals and the club's record against them. */
export function opponentCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/opponents/';
  const opponentOf = (c: ClubContext) =>
    found(club.data(seedOpponents).get(Number(c.req.param('id'))), 'rival');
  const matchesOf = ({ id }: Opponent) =>
    [...club.data(seedMatches).values()].filter((match) => match.opponent === id);
  const sees = needs('Rivals', 'Rivals - List', 'Rivals - Leaderboard');

  const write = (opponent: Opponent) => ({
    ...opponent,
    sport: namedOne(club.data(seedSports), opponent.sport),
    matches_count: matchesOf(opponent).length,
  });

  const asked = (c: ClubContext) => {
    const [search, kind, status] = ['search', 'kind', 'status'].map((name) => text(c.req.query(name)));
    const sport = number(c.req.query('sport_id'));
    return [...club.data(seedOpponents).values()].filter(
      (one) =>
        (!sport || one.sport === sport) &&
        (!kind || one.kind === kind) &&
        (!status || one.is_active === (status === 'active')) &&
        finds(search, one.name),
    );
  };

  app.get(`${path}leaderboard/`, sees, (c) => {
    const matches = groupBy([...club.data(seedMatches).values()], ({ opponent }) => opponent);
    const results = asked(c)
      .map(({ id, name, kind, sport, logo, is_active }) => ({
        opponent_id: id,
        name,
        kind,
        logo,
        is_active,
        sport: namedOne(club.data(seedSports), sport),
        ...recordOf(club, matches.get(id) ?? []),
      }))
      .sort((a, b) => b.played - a.played);
    const total = (field: 'played' | 'wins' | 'draws' | 'losses') =>
      results.reduce((sum, row) => sum + row[field], 0);
    const totals = {
      played: total('played'),
      wins: total('wins'),
      draws: total('draws'),
      losses: total('losses'),
    };
    return c.json({ results, totals: { opponents: results.length, ...totals } });
  });

  // The match form picks from it too, and offers nobody who has been retired.
  app.get(path, (c) => {
    const { include_inactive, for_match } = c.req.query();
    const everybody = include_inactive === 'true' && for_match !== 'true';
    const counts = groupBy([...club.data(seedMatches).values()], ({ opponent }) => opponent);
    const rows = asked(c).filter(({ is_active }) => is_active || everybody);
    return c.json({
      results: rows.map((one) => ({
        ...one,
        sport: namedOne(club.data(seedSports), one.sport),
        matches_count: counts.get(one.id)?.length ?? 0,
      })),
    });
  });

  app.get(`${path}:id/`, sees, (c) => {
    const opponent = opponentOf(c);
    const matches = matchesOf(opponent);
    return c.json({
      ...write(opponent),
      by_team: [...groupBy(matches, ({ team }) => team)].map(([team_id, own]) => ({
        team_id,
        team_name: club.data(seedTeams).get(team_id)?.name ?? '—',
        ...recordOf(club, own),
      })),
      by_player: [...groupBy(matches, ({ player }) => player)].map(([player_id, own]) => {
        const player = club.data(seedPeople).get(player_id);
        return { player_id, player_name: player ? fullName(player) : '—', ...recordOf(club, own) };
      }),
    });
  });

  const nameOf = (body: Record<string, unknown>, sport: number, self?: Opponent) => {
    const name = text(body.name);
    const twin = [...club.data(seedOpponents).values()].find(
      (one) => one.sport === sport && one.name === name,
    );
    check({ name: (!name && blank) || (twin && twin !== self && 'This rival is registered already.') });
    return name;
  };

  app.post(path, needs('Add Rivals'), async (c) => {
    const body = c.get('body');
    const sport = found(club.data(seedSports).get(number(body.sport) ?? 0), 'sport');
    const name = nameOf(body, sport.id);
    const opponent = insert(club.data(seedOpponents), {
      name,
      sport: sport.id,
      notes: text(body.notes),
      is_active: !('is_active' in body) || flag(body.is_active),
      kind: sport.type === 'Group' ? 'Team' : 'Individual',
      logo: await sentFile(club, body.logo, null),
    });
    return c.json(write(opponent), 201);
  });

  // Who may retire a rival may bring it back.
  app.patch(`${path}:id/`, needs('Edit Rivals', 'Delete Rivals'), async (c) => {
    const [opponent, body] = [opponentOf(c), c.get('body')];
    if ('name' in body) opponent.name = nameOf(body, opponent.sport, opponent);
    if ('notes' in body) opponent.notes = text(body.notes);
    if ('is_active' in body) opponent.is_active = flag(body.is_active);
    if ('logo' in body) opponent.logo = await sentFile(club, body.logo, opponent.logo);
    return c.json(write(opponent));
  });

  // Who has been played stays in the records.
  app.delete(`${path}:id/`, needs('Delete Rivals'), (c) => {
    const opponent = opponentOf(c);
    const matches = matchesOf(opponent).length;
    if (matches) opponent.is_active = false;
    else club.data(seedOpponents).delete(opponent.id);
    return c.json({ deleted: !matches, retired: matches > 0, matches });
  });
}
