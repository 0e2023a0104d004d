/*
 * Reads and sets the final ranking of a competition, for the club's own side and for its
 * opponents. Places are stored as lists of ids, one list per rank, and inOrder turns them into
 * rows by looking each id up in a table. Which table that is depends on the sport: teams for a
 * group sport, people otherwise. Reading gives the podium with everyone it can be filled from,
 * while saving gives back the club's podium alone.
 */
import type { Club } from '../../club';
import { numbers, text } from '../../fields';
import { found, needs, type ClubApp, type ClubContext } from '../../http';
import type { Competition } from '../../seed/competitions';
import { seedOpponents } from '../../seed/opponents';
import { fullName, seedPeople } from '../../seed/people';
import { seedSports, seedTeams } from '../../seed/sports';
import type { Table } from '../../table';
import { competitionIn, competitionPath, matchesOf, seesCompetitions } from './oneCompetition';
import { writePlayer } from './players';

const medals = ['Gold', 'Silver', 'Bronze'];

/** Who won it. */
export function competitionPodiumCalls(app: ClubApp, club: Club) {
  // A sport that can't be looked up counts as individual, so its places are read as player ids.
  const isGroup = ({ sport }: Competition) => club.data(seedSports).get(sport)?.type === 'Group';
  /** Those who are still in the club's lists. */
  const inOrder = <Row>(places: number[][], table: Table<Row>, write: (row: Row) => object) =>
    places.flatMap((ids, index) =>
      ids.flatMap((id) => {
        const row = table.get(id);
        // The rank is the outer index plus one, so ids in one list share it: [[4], [7, 9]] gives 4
        // rank 1 and Gold, then 7 and 9 both rank 2 and Silver. An id without a row is left out,
        // and nobody moves up for it.
        return row ? { rank: index + 1, position: medals[index], ...write(row) } : [];
      }),
    );

  const podiumOf = (competition: Competition) =>
    isGroup(competition)
      ? inOrder(competition.places, club.data(seedTeams), (team) => ({
          team_id: team.id,
          team_name: team.name,
          photo: team.icon,
        }))
      : inOrder(competition.places, club.data(seedPeople), (person) => ({
          player_id: person.id,
          player_name: fullName(person),
          photo: person.photo,
        }));

  const write = (c: ClubContext) => {
    const competition = competitionIn(club, c);
    const players = competition.players.map((id) => found(club.data(seedPeople).get(id), 'player'));
    // The Set names an opponent once however many matches it plays. Ids without a row, 0 for a
    // match with no opponent among them, drop out when they are looked up below.
    const rivals = new Set(matchesOf(club, competition).map(({ opponent }) => opponent ?? 0));
    return {
      sport_type: isGroup(competition) ? 'Group' : 'Individual',
      podium: podiumOf(competition),
      players: players.map((person) => {
        const { id: player_id, ...player } = writePlayer(club, competition, person);
        return { player_id, ...player };
      }),
      teams: [...club.data(seedTeams).values()]
        .filter(
          ({ id, sport }) => sport === competition.sport && players.some(({ teams }) => teams.includes(id)),
        )
        .map(({ id, name, icon }) => ({ id, name, icon_url: icon })),
      opponents: [...rivals].flatMap((id) => {
        const one = club.data(seedOpponents).get(id);
        return one ? { id, name: one.name, logo: one.logo } : [];
      }),
      opponent_podium: inOrder(competition.rivalPlaces, club.data(seedOpponents), (one) => ({
        opponent_id: one.id,
        opponent_name: one.name,
        logo: one.logo,
      })),
      final_position: competition.finalPosition,
    };
  };

  app.get(`${competitionPath}podium/`, seesCompetitions, (c) => c.json(write(c)));

  app.post(`${competitionPath}podium/`, needs('Edit Competitions'), (c) => {
    const [competition, body] = [competitionIn(club, c), c.get('body')];
    // The order of these names fixes the medals, since inOrder reads rank and medal from the
    // index. Both lists are rewritten on each save, but the final position just when it is sent.
    competition.places = ['first', 'second', 'third'].map((place) => numbers(body[place]));
    competition.rivalPlaces = ['first', 'second', 'third'].map((place) =>
      numbers(body[`${place}_opponents`]),
    );
    if ('final_position' in body) competition.finalPosition = text(body.final_position);
    return c.json({ podium: podiumOf(competition) });
  });
}
