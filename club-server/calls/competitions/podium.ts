import type { Club } from '../../club';
import { numbers, text } from '../../fields';
import { found, needs, type ClubApp, type ClubContext } from '../../http';
import type { Competition } from '../../seed/competitions';
import { seedOpponents } from '../../seed/opponents';
import { fullName, seedPeople } from '../../seed/people';
import { seedSports, seedTeams } from '../../seed/sports';
import { competitionIn, competitionPath, matchesOf, seesCompetitions } from './oneCompetition';
import { writePlayer } from './players';

const medals = ['Gold', 'Silver', 'Bronze'];

/** Who won it. */
export function competitionPodiumCalls(app: ClubApp, club: Club) {
  const isGroup = ({ sport }: Competition) => club.data(seedSports).get(sport)?.type === 'Group';
  const inOrder = <Place>(places: number[][], write: (id: number) => Place) =>
    places.flatMap((ids, index) =>
      ids.map((id) => ({ rank: index + 1, position: medals[index], ...write(id) })),
    );

  const podiumOf = (competition: Competition) =>
    inOrder(competition.places, (id) => {
      if (isGroup(competition)) {
        const team = club.data(seedTeams).get(id);
        return { team_id: id, team_name: team?.name, photo: team?.icon };
      }
      const person = found(club.data(seedPeople).get(id), 'player');
      return { player_id: id, player_name: fullName(person), photo: person.photo };
    });

  const write = (c: ClubContext) => {
    const competition = competitionIn(club, c);
    const players = competition.players.map((id) => found(club.data(seedPeople).get(id), 'player'));
    const rivals = new Set(matchesOf(club, competition).map(({ opponent }) => opponent ?? 0));
    const rival = (id: number) => club.data(seedOpponents).get(id);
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
        const one = rival(id);
        return one ? { id, name: one.name, logo: one.logo } : [];
      }),
      opponent_podium: inOrder(competition.rivalPlaces, (id) => ({
        opponent_id: id,
        opponent_name: rival(id)?.name,
        logo: rival(id)?.logo,
      })),
      final_position: competition.finalPosition,
    };
  };

  app.get(`${competitionPath}podium/`, seesCompetitions, (c) => c.json(write(c)));

  app.post(`${competitionPath}podium/`, needs('Edit Competitions'), (c) => {
    const [competition, body] = [competitionIn(club, c), c.get('body')];
    competition.places = ['first', 'second', 'third'].map((place) => numbers(body[place]));
    competition.rivalPlaces = ['first', 'second', 'third'].map((place) =>
      numbers(body[`${place}_opponents`]),
    );
    if ('final_position' in body) competition.finalPosition = text(body.final_position);
    return c.json({ podium: podiumOf(competition) });
  });
}
