import { crestAddress } from '../documents/pictures';
import { byId } from '../table';
import { personName } from './names';
import { seedSports } from './sports';

export interface Opponent {
  id: number;
  name: string;
  kind: 'Team' | 'Individual';
  sport: number;
  logo: string | null;
  notes: string;
  is_active: boolean;
}

const clubs = [
  'Northgate United',
  'Desert Falcons',
  'Harbour City',
  'Old Town SC',
  'Green Valley',
  'Lakeside Rovers',
  'Pyramid Stars',
];

/** Registered the other day, and not played yet. */
export const newcomer = 'نجوم النيل';

/** Rivals in the sports that are played against somebody. */
export const seedOpponents = () =>
  byId(
    [...seedSports().values()]
      .filter(({ competitive }) => competitive)
      .flatMap((sport) =>
        clubs.map((name, index): Omit<Opponent, 'id'> => {
          const team = sport.type === 'Group';
          const { firstName, lastName } = personName(sport.id * 100 + index + 70_000, 'M');
          return {
            name: team ? name : `${firstName} ${lastName}`,
            kind: team ? 'Team' : 'Individual',
            sport: sport.id,
            logo: team ? crestAddress(name) : null,
            notes: index === 1 ? 'Fast on the counter-attack.' : '',
            is_active: index < clubs.length - 1,
          };
        }),
      )
      .concat({
        name: newcomer,
        kind: 'Team',
        sport: 1,
        logo: null,
        notes: '',
        is_active: true,
      })
      .map((opponent, index): Opponent => ({ id: index + 1, ...opponent })),
  );
