import type { Club } from '../club';
import { addDays, ageOn, today } from '../dates';
import { byId } from '../table';
import { seedPeople } from './people';
import { between, chance, pick } from './random';
import { roleId } from './roles';

export interface Contract {
  id: number;
  person: number | null;
  type: number | null;
  title: string;
  start_date: string;
  end_date: string;
  salary: string;
  currency: string;
  notes: string;
  document: string | null;
}

export const contractTypes = byId([
  { id: 1, name: 'Full-time' },
  { id: 2, name: 'Part-time' },
  { id: 3, name: 'Player' },
  { id: 4, name: 'Consultancy' },
  { id: 5, name: 'Volunteer' },
]);

const notes = ['', '', 'Car allowance included', 'تُراجع الشروط كل ستة أشهر'];

/** Everybody of the staff works here by contract, and the best grown players do. */
export function seedContracts(club: Club) {
  const now = today(club);
  const people = [...club.data(seedPeople).values()].filter(({ id, role, starred, sports, birthday }) =>
    role === roleId('Player')
      ? starred && sports.includes(1) && ageOn(now, birthday) >= 18
      : id < 70 && role !== roleId('Parent'),
  );
  return byId(
    people.map(({ id: person, role }, index): Contract => {
      const start_date = addDays(now, -between(20, 700, person, 491));
      const isPlayer = role === roleId('Player');
      const type = isPlayer ? 3 : pick([1, 1, 2, 4], person, 492);
      return {
        id: index + 1,
        person,
        type,
        title: `${isPlayer ? 'Season' : (contractTypes.get(type)?.name ?? '')} ${start_date.slice(0, 4)}`,
        start_date,
        end_date: addDays(start_date, pick([365, 730], person, 493)),
        salary: chance(person, 494) < 0.08 ? '' : `${between(8, 60, person, 495) * 500}.00`,
        currency: chance(person, 496) < 0.85 ? 'EGP' : 'USD',
        notes: pick(notes, person, 497),
        document: null,
      };
    }),
  );
}
