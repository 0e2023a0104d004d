import type { Club } from '../club';
import { dateOf, dayOf, today, weekday } from '../dates';
import { byId, type Table } from '../table';
import { seedPeople } from './people';
import { seedCourts, type Court } from './places';
import { between, chance, pick } from './random';
import { roleId } from './roles';
import { seedTeams } from './sports';

export interface Reservation {
  id: number;
  court: number;
  date: string;
  from_hour: string;
  duration_hours: number;
  coach: number | null;
  team: number | null;
  user: number | null;
  reservation_type: string;
  reservation_reason: string;
  status: string;
  add_to_team_calendar: boolean;
  /** Whether the member who booked it has come; known only once somebody has looked. */
  checked_in?: boolean;
}

const daysBefore = 7;
const daysAhead = 30;
const reasons = ['', '', 'Extra practice before the weekend', 'Trial training', 'Parents’ evening game'];

/** Hours in which they begin, so that none meets another. */
const partsOfDay = [
  [9, 12],
  [16, 17],
  [19, 20],
] as const;

type Draw = [key: number, second: number];

/** The front office still has to look at some of what members ask for. */
function statusOf(draw: Draw, isAsked: boolean): string {
  if (chance(...draw, 7) < 0.06) return 'cancelled';
  return isAsked && chance(...draw, 10) < 0.15 ? 'pending' : 'confirmed';
}

/** Some bookings for each court, from a week ago to a month ahead. */
export function seedReservations(club: Club): Table<Reservation> {
  const reservations: Reservation[] = [];
  const teams = [...club.data(seedTeams).values()];
  const people = [...club.data(seedPeople).values()];
  const coaches = people.filter(({ role }) => role === roleId('Coach'));
  const members = people.filter(({ role }) => role === roleId('Parent'));

  const ofTeam = ({ sport }: Court, draw: Draw) => {
    const own = teams.filter((team) => sport.includes(team.sport));
    const team = pick(own, ...draw, 2);
    const coach = coaches.find(({ teams: work }) => work.includes(team.id));
    const type = pick(['Training', 'Training', 'Match', 'Fitness', 'Tactical'], ...draw, 5);
    return {
      coach: coach?.id ?? null,
      team: team.id,
      user: null,
      reservation_type: type,
      add_to_team_calendar: true,
    };
  };
  const ofMember = (draw: Draw) => ({
    coach: null,
    team: null,
    user: pick(members, ...draw, 9).id,
    reservation_type: 'Friendly',
    add_to_team_calendar: false,
  });

  const now = dayOf(today(club));
  for (const court of club.data(seedCourts).values()) {
    const opensLate = court.available_from > '08:00:00';
    for (let day = now - daysBefore; day <= now + daysAhead; day++) {
      for (const [part, [first, last]] of partsOfDay.entries()) {
        const draw: Draw = [court.id * partsOfDay.length + part, day];
        const closed = first < 14 && (opensLate || weekday(day) === 5);
        if (closed || chance(...draw, 1) < 0.45) continue;
        // Where several may train beside each other, members come by themselves.
        const byMember = court.max_reservations_per_slot > 1 && chance(...draw, 8) < 0.5;
        reservations.push({
          id: reservations.length + 1,
          court: court.id,
          date: dateOf(day),
          from_hour: `${String(between(first, last, ...draw, 3)).padStart(2, '0')}:00:00`,
          duration_hours: pick([1, 1.5, 2], ...draw, 4),
          ...(byMember ? ofMember(draw) : ofTeam(court, draw)),
          reservation_reason: pick(reasons, ...draw, 6),
          status: statusOf(draw, byMember && day > now),
        });
      }
    }
  }
  return byId(reservations);
}
