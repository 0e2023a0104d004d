import { isNew, type Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { accountOf } from './accounts';
import { seedPeople } from './people';
import { between, chance } from './random';
import { roleId } from './roles';

export interface Prescription {
  id: number;
  player: number;
  name: string;
  strength: string;
  quantity: number;
  unit: string;
  /** "HH:MM", in the order of the day. */
  times: string[];
  frequency: string;
  from: string;
  until: string | null;
  instructions: string;
  sideEffects: string;
  type: number | null;
  addedBy: string;
  active: boolean;
}

export const medicationTypes = byId(
  ['Painkiller', 'Anti-inflammatory', 'Vitamin', 'Supplement', 'Antibiotic'].map((name, index) => ({
    id: index + 1,
    name,
  })),
);

type Drug = Omit<Prescription, 'id' | 'player' | 'from' | 'until' | 'addedBy' | 'active'>;

const drug = (
  [name, strength, unit]: [string, string, string],
  type: number | null,
  times: string[],
  more: Partial<Drug> = {},
): Drug => ({
  ...{ name, strength, unit, type, times },
  ...{ quantity: 1, frequency: 'daily', instructions: '', sideEffects: '', ...more },
});

const drugs = [
  drug(['Vitamin D', '1000 IU', 'capsule'], 3, ['08:00'], { instructions: 'With breakfast.' }),
  drug(['Ibuprofen', '400 mg', 'tablet'], 2, ['08:00', '20:00'], {
    instructions: 'After food, with a full glass of water.',
    sideEffects: 'May upset the stomach.',
  }),
  drug(['Amoxicillin', '500 mg', 'capsule'], 5, ['06:00', '14:00', '22:00']),
  drug(['Magnesium', '', 'sachet'], 4, ['21:00'], { quantity: 0.5 }),
  drug(['Iron', '65 mg', 'tablet'], 4, ['12:00'], {
    quantity: 2,
    frequency: 'weekly',
    instructions: 'Not together with milk or tea.',
    sideEffects: 'May upset the stomach.',
  }),
  drug(['Paracetamol', '500 mg', 'tablet'], 1, ['09:00'], { quantity: 2, frequency: 'as_needed' }),
];

const onMedication = 26;

/** What is prescribed in the club. */
export function seedPrescriptions(club: Club) {
  const day = today(club);
  const players = [...club.data(seedPeople).values()].filter(
    ({ role, active }) => active && role === roleId('Player'),
  );
  const chosen = players.filter(({ id }, index) => id === accountOf('player').id || index % 31 === 7);
  const prescriptions = chosen.slice(0, onMedication).flatMap(({ id }, place) =>
    drugs
      .filter((_drug, index) => index === place % drugs.length || (index + place) % 5 === 0)
      .map((one, index) => ({
        ...one,
        player: id,
        from: addDays(day, -between(5, 50, id, index, 301)),
        until: index === 0 ? null : addDays(day, between(2, 30, id, index, 302)),
        addedBy: index === 2 ? '' : 'Daniel Okafor',
        active: index < 2 || chance(id, index, 303) < 0.6,
      })),
  );
  return byId(prescriptions.map((one, index): Prescription => ({ id: index + 1, ...one })));
}

/** The doses that have been logged since the club opened, by their ids. */
export const seedDoseLog = () => new Map<string, { time: string; by: string }>();

/** Those that have been set; of most others the club knows what they told when joining. */
export const seedBloodTypes = () => new Map<number, string>();

export function bloodTypeOf(club: Club, player: number) {
  const told =
    isNew(club, seedPeople, player) || player % 9 === 4 ? 'NONE' : ['O+', 'A+', 'B+', 'AB-'][player % 4];
  return club.data(seedBloodTypes).get(player) ?? told;
}
