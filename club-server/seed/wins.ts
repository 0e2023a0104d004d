import type { Club } from '../club';
import { achievementCategories, honoursOf, medalOf, type Honour } from './honours';
import { seedPeople, type Person } from './people';
import { seedSports, seedTeams, type Sport, type Team } from './sports';

/** A place on a podium, whoever stood on it. */
export interface Win extends Pick<Honour, 'id' | 'place' | 'location' | 'country' | 'coordinates'> {
  event: string;
  date: string;
  category: string;
  sport: Sport | undefined;
  person: Person | undefined;
  team: Team | undefined;
}

/** What players and teams brought home. The newest first. */
export const winsOf = (club: Club): Win[] =>
  honoursOf(club)
    .filter(medalOf)
    .map((one) => ({
      ...one,
      event: one.name,
      date: one.end,
      category: achievementCategories.get(one.category)?.name ?? '',
      sport: club.data(seedSports).get(one.sport),
      person: club.data(seedPeople).get(one.player ?? 0),
      team: club.data(seedTeams).get(one.team ?? 0),
    }));
