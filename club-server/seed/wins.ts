import type { Club } from '../club';
import { seedCompetitions } from './competitions';
import { achievementCategories, seedHonours, type Honour } from './honours';
import { seedPeople, type Person } from './people';
import { seedSports, seedTeams, type Sport, type Team } from './sports';

/** A place on a podium, whoever stood on it. */
export interface Win extends Pick<Honour, 'place' | 'location' | 'country'> {
  id: string;
  event: string;
  date: string;
  category: string;
  coordinates: Honour['coordinates'];
  sport: Sport | undefined;
  person: Person | undefined;
  team: Team | undefined;
}

/** What players and teams brought home, and the podiums of the club's own competitions. The newest first. */
export function winsOf(club: Club): Win[] {
  const [people, teams, sports] = [club.data(seedPeople), club.data(seedTeams), club.data(seedSports)];
  const honours = [...club.data(seedHonours).values()]
    .filter(({ place }) => place <= 3)
    .map((one) => ({
      ...one,
      id: `${one.id}`,
      event: one.name,
      date: one.end,
      category: achievementCategories.get(one.category)?.name ?? '',
      sport: sports.get(one.sport),
      person: people.get(one.player ?? 0),
      team: teams.get(one.team ?? 0),
    }));
  const podiums = [...club.data(seedCompetitions).values()].flatMap((one) => {
    const sport = sports.get(one.sport);
    const inTeams = sport?.type === 'Group';
    return one.places.flatMap((winners, index) =>
      winners.map((winner) => ({
        id: `c${one.id}-${winner}`,
        event: one.name,
        date: one.end,
        place: index + 1,
        category: one.category,
        location: one.location,
        country: one.scope === 'Internal' ? '' : one.country,
        coordinates: one.coordinates,
        sport,
        person: inTeams ? undefined : people.get(winner),
        team: inTeams ? teams.get(winner) : undefined,
      })),
    );
  });
  return [...honours, ...podiums]
    .filter(({ person, team }) => person ?? team)
    .sort((a, b) => b.date.localeCompare(a.date));
}
