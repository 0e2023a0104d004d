import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { seedMembers } from './members';
import { between, chance, pick } from './random';

/** What the front office offers to members and their families. */
export interface MemberEvent {
  id: number;
  name: string;
  description: string;
  event_type: number | null;
  start_date: string;
  start_time: string;
  end_date: string;
  end_time: string;
  location: string;
  /** 0 for no limit. */
  capacity: number;
  fee: number;
  cancelled: boolean;
}

export interface Registration {
  id: number;
  event: number;
  name: string;
  /** Who has registered with an account of the club. */
  account: number | null;
  payment_status: 'paid' | 'pending';
  amount: number;
  registered_at: string;
}

export const memberEventTypes = byId(
  ['Family', 'Workshop', 'Trip', 'Tournament for all', 'Gala'].map((name, index) => ({
    id: index + 1,
    name,
  })),
);

type Kind = [type: number, name: string, description: string, from: number, hours: number, fee: number];

/** One after the other, all the year round. */
const events: [Kind, ...Kind[]] = [
  [1, 'Family sports day', 'Relay races, a bouncy castle and lunch on the lawn.', 10, 6, 0],
  [1, 'يوم العائلة في النادي', 'ألعاب ومسابقات وغداء للعائلات.', 10, 6, 0],
  [2, 'First aid for parents', 'Two hours with our physiotherapists. Places are few.', 18, 2, 150],
  [2, 'Learn padel in a morning', '', 9, 3, 400],
  [3, 'Two days at the Red Sea', 'The bus leaves at the main gate. Bring a hat.', 7, 12, 1250],
  [4, 'Members’ tennis doubles', 'Partners are drawn on the day.', 16, 4, 0],
  [5, 'Dinner on the terrace', 'Three courses and live music.', 19, 3, 800],
];

/** From half a year ago to three months ahead. */
export const seedMemberEvents = (club: Club) =>
  byId(
    Array.from({ length: 28 }, (_, index): MemberEvent => {
      const id = index + 1;
      const [event_type, name, description, hour, hours, fee] = events[index % events.length] ?? events[0];
      const start_date = addDays(today(club), (id - 19) * 9 + between(1, 5, id, 502));
      return {
        id,
        name,
        description,
        event_type: chance(id, 504) < 0.9 ? event_type : null,
        start_date,
        start_time: `${String(hour).padStart(2, '0')}:00`,
        end_date: event_type === 3 ? addDays(start_date, 1) : start_date,
        end_time: `${hour + hours}:00`,
        location: 'Main Grounds',
        capacity: pick([0, 20, 40, 120], id, 506),
        fee,
        cancelled: chance(id, 508) < 0.08,
      };
    }),
  );

export function seedRegistrations(club: Club) {
  const members = [...club.data(seedMembers).values()];
  const registrations: Registration[] = [];
  for (const { id: event, fee, start_date } of club.data(seedMemberEvents).values()) {
    for (let place = 0; place < between(2, 14, event, 511); place++) {
      const id = registrations.length + 1;
      const registered_at = addDays(start_date, -between(10, 40, id, 512));
      const isPaid = fee === 0 || chance(id, 513) < 0.7;
      registrations.push({
        id,
        event,
        name: pick(members, id, 514).full_name,
        account: null,
        payment_status: isPaid ? 'paid' : 'pending',
        amount: fee,
        registered_at: registered_at < today(club) ? registered_at : today(club),
      });
    }
  }
  return byId(registrations);
}
