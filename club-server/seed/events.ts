import type { Club } from '../club';
import { dateOf, dayOf, period, today } from '../dates';
import { byId } from '../table';
import { seedPeople } from './people';
import { seedCourts } from './places';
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
  description: string;
  type: EventType;
  team: number;
  coach: number | null;
  date: string;
  /** Empty for a single day. */
  endDate: string;
  from: string;
  /** Empty when the end is open. */
  to: string;
  /** Where it takes place in the club; outside, when there are none. */
  courts: number[];
  location: string;
  icon: string | null;
  files: number;
  /** Run by those who look after the members. */
  forMembers: boolean;
}

const names: Record<EventType, string[]> = {
  championships: ['Spring Cup', 'City Championship', 'Nile Trophy', 'بطولة الناشئين'],
  training_sessions: ['Open training', 'Joint training', 'Test match', 'Goalkeeping day'],
  camps: ['Holiday camp', 'Preseason camp', 'Camp by the sea'],
  special_events: ['Parents’ evening', 'Family day', 'Meet the first team', 'Blood donation'],
};

/** Where it takes place, as people say it. */
export const placeOf = (club: Club, { courts, location }: ClubEvent) =>
  location || courts.flatMap((id) => club.data(seedCourts).get(id)?.name ?? []).join(', ');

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
    for (let place = 0; place < between(8, 20, month, 317); place++) {
      const id = events.length + 1;
      const type = chance(id, 301) < 0.5 ? 'training_sessions' : pick(order, id, 302);
      // Footballers meet most.
      const team = pick(chance(id, 303) < 0.4 ? teams.slice(0, 8) : teams, id, 304);
      const day = between(first, last, id, 307);
      const hour = between(9, 19, id, 305);
      const isOutside = chance(id, 311) < 0.3;
      events.push({
        id,
        name: pick(names[type], id, 306),
        description: chance(id, 309) < 0.4 ? 'Please be there a quarter of an hour before.' : '',
        type,
        team: team.id,
        coach: coaches.get(team.id) ?? null,
        date: dateOf(day),
        endDate: type === 'camps' ? dateOf(day + between(2, 5, id, 310)) : '',
        from: `${String(hour).padStart(2, '0')}:00`,
        to: `${hour + 2}:00`,
        courts: isOutside ? [] : [(team.sport - 1) * 3 + between(1, 3, id, 312)],
        location: isOutside ? pick(['City Stadium', 'Lakeside Park', 'University Sports Hall'], id, 308) : '',
        icon: chance(id, 313) < 0.6 ? `/pictures/grounds/${id}.svg` : null,
        files: chance(id, 314) < 0.3 ? between(1, 8, id, 315) : 0,
        forMembers: chance(id, 316) < 0.05,
      });
    }
  }
  return byId(events.sort((a, b) => dayOf(a.date) - dayOf(b.date)));
}
