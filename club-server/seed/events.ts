import type { Club } from '../club';
import { dateOf, dayOf, period, today } from '../dates';
import { byId } from '../table';
import { seedPeople } from './people';
import { between, chance, pick } from './random';
import { roleId } from './roles';
import { seedTeams } from './sports';

/** The kinds of events, by the names under which the club counts them. */
export const eventTypes = {
  championships: 'Championship',
  training_sessions: 'Training',
  camps: 'Camp',
  special_events: 'Special Event',
} as const;

export type EventType = keyof typeof eventTypes;

export interface ClubEvent {
  id: number;
  name: string;
  type: EventType;
  team: number;
  coach: number | null;
  date: string;
  from: string;
  to: string;
  location: string;
}

const names: Record<EventType, string[]> = {
  championships: ['Spring Cup', 'City Championship', 'Nile Trophy', 'بطولة الناشئين'],
  training_sessions: ['Open training', 'Joint training', 'Test match', 'Goalkeeping day'],
  camps: ['Holiday camp', 'Preseason camp', 'Camp by the sea'],
  special_events: ['Parents’ evening', 'Family day', 'Meet the first team', 'Blood donation'],
};

const perMonth = 14;
const order = Object.keys(eventTypes) as EventType[];

/** The first coach of each team. */
export function coachesByTeam(club: Club): Map<number, number> {
  const coaches = [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Coach'));
  return new Map(coaches.reverse().flatMap(({ id, teams }) => teams.map((team) => [team, id] as const)));
}

/** What is on beside the regular training, from last year to the next. */
export function seedEvents(club: Club) {
  const thisYear = Number(today(club).slice(0, 4));
  const teams = [...club.data(seedTeams).values()];
  const coaches = coachesByTeam(club);
  const events: ClubEvent[] = [];
  for (let month = 0; month < 36; month++) {
    const [first, last] = period(thisYear - 1 + Math.floor(month / 12), (month % 12) + 1);
    for (let place = 0; place < perMonth; place++) {
      const id = events.length + 1;
      const type = chance(id, 301) < 0.5 ? 'training_sessions' : pick(order, id, 302);
      // Footballers meet most.
      const team = pick(chance(id, 303) < 0.4 ? teams.slice(0, 8) : teams, id, 304).id;
      const hour = between(9, 19, id, 305);
      events.push({
        id,
        name: pick(names[type], id, 306),
        type,
        team,
        coach: coaches.get(team) ?? null,
        date: dateOf(between(first, last, id, 307)),
        from: `${String(hour).padStart(2, '0')}:00`,
        to: `${hour + 2}:00`,
        location: pick(['Main Grounds', 'Garden City Hall', 'Harbour Pool', ''], id, 308),
      });
    }
  }
  return byId(events.sort((a, b) => dayOf(a.date) - dayOf(b.date)));
}
