import type { Club } from '../club';
import { addDays, dayOf, today, weekday } from '../dates';
import { byId } from '../table';
import { accountOf } from './accounts';
import { seedCompetitions } from './competitions';
import { seedPeople, type Person } from './people';
import { between, chance, pick } from './random';
import { roleId } from './roles';
import { seedSports, seedTeams } from './sports';

/** How far a championship reaches. */
export const achievementCategories = byId([
  { id: 1, name: 'Local' },
  { id: 2, name: 'National' },
  { id: 3, name: 'International' },
]);

export const medals = ['Gold', 'Silver', 'Bronze'] as const;
export type Medal = (typeof medals)[number];

/** A championship that a player or a team has taken part in. */
export interface Honour {
  id: number;
  player: number | null;
  team: number | null;
  sport: number;
  name: string;
  start: string;
  end: string;
  /** The first three get a medal. */
  place: number;
  category: number;
  location: string;
  country: string;
  /** Null on the club's own grounds. */
  coordinates: { lat: number; lng: number } | null;
}

export const medalOf = ({ place }: Pick<Honour, 'place'>): Medal | undefined => medals[place - 1];

export const placeWord = ({ place }: Pick<Honour, 'place'>) =>
  ['1st', '2nd', '3rd'][place - 1] ?? `${place}th`;

const venues = [
  { location: 'Cairo', country: 'Egypt', category: 1, coordinates: { lat: 30.044, lng: 31.236 } },
  { location: 'Alexandria', country: 'Egypt', category: 2, coordinates: { lat: 31.2, lng: 29.919 } },
  { location: 'Amman', country: 'Jordan', category: 3, coordinates: { lat: 31.954, lng: 35.911 } },
  { location: 'Athens', country: 'Greece', category: 3, coordinates: { lat: 37.984, lng: 23.728 } },
  { location: 'Riyadh', country: 'Saudi Arabia', category: 3, coordinates: { lat: 24.714, lng: 46.675 } },
  { location: 'Nairobi', country: 'Kenya', category: 3, coordinates: { lat: -1.286, lng: 36.817 } },
];

const atHome = { location: 'Main Grounds', country: '', coordinates: null };

const names = ['Spring Cup', 'كأس الصداقة', 'New Year Open', 'Delta Championship', 'Harbour Trophy'];

/** A few win a lot, most have been there once. */
export function seedHonours(club: Club) {
  const now = today(club);
  const championships = (
    key: number,
    count: number,
    team: number,
    owner: Pick<Honour, 'player' | 'team' | 'sport'>,
  ) =>
    Array.from({ length: count }, (_, index) => {
      // Nobody is at two places on one day.
      const apart = Math.floor(390 / count);
      const about = addDays(now, -10 - index * apart - between(0, apart - 8, key, index, 452));
      // On the two days in a row on which the team doesn't train.
      const start = addDays(about, 6 - ((weekday(dayOf(about)) + team + 1) % 7));
      return {
        ...owner,
        ...pick(venues, key, index, 453),
        name: pick(names, key, index, 454),
        start,
        end: addDays(start, 1),
        place: between(1, 5, key, index, 456),
      };
    });

  const ofPlayers = [...club.data(seedPeople).values()]
    .filter(({ role }) => role === roleId('Player'))
    .flatMap(({ id, sports, teams }) => {
      const count = id === accountOf('player').id ? 14 : Math.floor(chance(id, 451) ** 14 * 9);
      return championships(id, count, teams[0] ?? 0, { player: id, team: null, sport: sports[0] ?? 1 });
    });
  const ofTeams = [...club.data(seedTeams).values()].flatMap(({ id, sport }) =>
    championships(-id, between(1, 7, id, 457), id, { player: null, team: id, sport }),
  );
  return byId(
    [...ofPlayers, ...ofTeams].map((one, index): Honour => ({
      id: index + 1,
      ...one,
      ...(one.location === 'Cairo' && chance(index, 458) < 0.1 && atHome),
    })),
  );
}

/** With those who stand on the podiums of the club's own competitions. The latest first. */
export function honoursOf(club: Club): Honour[] {
  const podiums = [...club.data(seedCompetitions).values()].flatMap((one) => {
    const inTeams = club.data(seedSports).get(one.sport)?.type === 'Group';
    const known = club.data<Map<number, unknown>>(inTeams ? seedTeams : seedPeople);
    return one.places.flatMap((winners, index) =>
      winners
        .filter((winner) => known.has(winner))
        .map((winner) => ({
          // Beyond the numbers of all others.
          id: one.id * 1_000_000 + winner,
          player: inTeams ? null : winner,
          team: inTeams ? winner : null,
          sport: one.sport,
          name: one.name,
          start: one.start,
          end: one.end,
          place: index + 1,
          category: [...achievementCategories.values()].find(({ name }) => name === one.category)?.id ?? 0,
          location: one.location,
          country: one.scope === 'Internal' ? '' : one.country,
          coordinates: one.scope === 'Internal' ? null : one.coordinates,
        })),
    );
  });
  return [...club.data(seedHonours).values(), ...podiums].sort((a, b) => b.end.localeCompare(a.end));
}

/** What a player has won. */
export const medalsOf = (club: Club, { id }: Person) =>
  honoursOf(club).filter((one) => one.player === id && medalOf(one));

export interface PointsRule {
  id: number;
  /** One of the options below. */
  option: number;
  medal: Medal | '';
  category: number;
  points: number;
}

export const pointsOptions = byId([
  { id: 1, name: 'Achievement' },
  { id: 2, name: 'Participation' },
]);

/** Nothing has been decided yet for taking part in local championships. */
export const seedPointsRules = () =>
  byId(
    [
      [1, 'Gold', 1, 30],
      [1, 'Silver', 1, 20],
      [1, 'Bronze', 1, 10],
      [1, 'Gold', 2, 60],
      [1, 'Silver', 2, 40],
      [1, 'Bronze', 2, 25],
      [1, 'Gold', 3, 120],
      [1, 'Silver', 3, 80],
      [1, 'Bronze', 3, 50],
      [2, '', 2, 10],
      [2, '', 3, 20],
    ].map(
      ([option, medal, category, points], index) =>
        ({ id: index + 1, option, medal, category, points }) as PointsRule,
    ),
  );

/** What somebody gets for a championship, by the rules as they are now. */
export function worthOf(club: Club) {
  const rules = [...club.data(seedPointsRules).values()];
  const given = new Map(rules.map((rule) => [`${rule.option}${rule.medal}${rule.category}`, rule.points]));
  return (honour: Honour) => ({
    achievement: given.get(`1${medalOf(honour) ?? 'none'}${honour.category}`) ?? 0,
    participation: given.get(`2${honour.category}`) ?? 0,
  });
}
