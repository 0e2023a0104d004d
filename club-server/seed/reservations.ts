import type { Club } from '../club';
import { dateOf, dayOf, today } from '../dates';
import type { Table } from '../table';
import { seedPeople } from './people';
import { seedCourts } from './places';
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
}

const daysAround = 30;
const reasons = ['', '', 'Extra practice before the weekend', 'Trial training', 'Parents’ evening game'];

/** Some bookings for each court, from a month ago to a month ahead. */
export function seedReservations(club: Club): Table<Reservation> {
  const reservations: Table<Reservation> = new Map();
  const teams = [...club.data(seedTeams).values()];
  const coaches = [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Coach'));
  const now = dayOf(today(club));
  let id = 0;
  for (const court of club.data(seedCourts).values()) {
    const own = teams.filter(({ sport }) => court.sport.includes(sport));
    for (let day = now - daysAround; day <= now + daysAround; day++) {
      if (chance(court.id, day, 1) < 0.55) continue;
      const team = pick(own, court.id, day, 2);
      const coach = coaches.find(({ teams: work }) => work.includes(team.id));
      id += 1;
      reservations.set(id, {
        id,
        court: court.id,
        date: dateOf(day),
        from_hour: `${String(between(8, 20, court.id, day, 3)).padStart(2, '0')}:00:00`,
        duration_hours: pick([1, 1.5, 2], court.id, day, 4),
        coach: coach?.id ?? null,
        team: team.id,
        user: null,
        reservation_type: pick(['Training', 'Training', 'Friendly', 'Fitness', 'Tactical'], court.id, day, 5),
        reservation_reason: pick(reasons, court.id, day, 6),
        status: chance(court.id, day, 7) < 0.06 ? 'cancelled' : 'confirmed',
        add_to_team_calendar: true,
      });
    }
  }
  return reservations;
}
