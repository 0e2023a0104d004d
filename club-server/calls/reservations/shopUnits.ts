import type { Club } from '../../club';
import { addDays, dayOf, today } from '../../dates';
import { chance } from '../../seed/random';
import { courts, seedShop, type Court, type Line, type Place, type Service } from '../../seed/shop';

const clock = (hour: number) => `${String(hour).padStart(2, '0')}:00:00`;
const hours = (from: number, to: number) => Array.from({ length: to - from }, (_, index) => from + index);

/** Who has a place: those who have paid, and those for whom it is still held. */
export const isHeld = (club: Club, { receipt, until }: Line) =>
  receipt !== null || until > club.now().getTime();

function taken(club: Club, matches: (line: Line) => boolean): number {
  const lines = [...club.data(seedShop).lines.values()];
  return lines
    .filter((line) => isHeld(club, line) && matches(line))
    .reduce((sum, { quantity }) => sum + quantity, 0);
}

/** The pitch as a whole is one with its halves: who has one keeps others from the other. */
const meets = (court: Court, other: number | null) =>
  court.id === other ||
  court.parent === other ||
  courts.some(({ id, parent }) => id === other && parent === court.id);

const isPast = (club: Club, date: string, hour: number) =>
  date === today(club) && hour <= club.now().getHours();

function courtSlots(club: Club, court: Court, date: string) {
  const limit = court.service === 1 && court.id === 2 ? 2 : 1;
  return hours(8, 22).map((hour) => {
    const from = clock(hour);
    const isTaken = ({ id }: Court) => meets(court, id) && chance(id, dayOf(date), hour) < 0.2;
    const others = courts.some(isTaken) ? 1 : 0;
    const mine = taken(
      club,
      (line) => line.on_date === date && line.from_hour === from && meets(court, line.court),
    );
    const booked = Math.min(limit, others + mine);
    const open = booked === 0 ? 'free' : booked < limit ? 'partial' : 'full';
    const state = court.price === null ? 'unpriced' : isPast(club, date, hour) ? 'closed' : open;
    return { from, to: clock(hour + 1), state, booked, limit: limit > 1 ? limit : null };
  });
}

function timeSlots(club: Club, { id, capacity }: Service, date: string, person: number | null) {
  const room = capacity ?? 1;
  return hours(9, 20).map((hour) => {
    const from = clock(hour);
    const others = Math.floor(chance(id * 31 + (person ?? 0), dayOf(date), hour) * room * 1.3);
    const mine = taken(
      club,
      (line) =>
        line.service === id &&
        line.on_date === date &&
        line.from_hour === from &&
        line.responsible_person === person,
    );
    const booked = isPast(club, date, hour) ? room : Math.min(room, others + mine);
    return { from, to: clock(hour + 1), capacity: room, booked, remaining: room - booked };
  });
}

export function priceOfLocker(full: string, date: string) {
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  const days = new Date(Date.UTC(year, month, 0)).getUTCDate();
  const left = days - day + 1;
  return { days_left: left, price: ((Number(full) * left) / days).toFixed(2) };
}

const lockers = (club: Club, { id, price }: Service, date: string) =>
  hours(1, 25).map((unit) => {
    const month = date.slice(0, 7);
    const own = taken(club, (line) => line.locker_unit === unit && line.on_date.startsWith(month));
    const state = own || chance(unit, id) < 0.4 ? 'taken' : 'free';
    return {
      unit_id: unit,
      code: `L-${100 + unit}`,
      state,
      full_price: price,
      ...priceOfLocker(price, date),
    };
  });

const seatMap = (club: Club, service: Service) => ({
  screen_label: 'Stage',
  rows: ['A', 'B', 'C', 'D', 'E'].map((row, place) => ({
    row,
    seats: hours(1, 13).map((seat) => {
      const id = place * 12 + seat;
      const own = taken(club, (line) => line.service === service.id && line.seat === id);
      return { seat_id: id, number: String(seat), state: own || chance(id, 7) < 0.35 ? 'taken' : 'free' };
    }),
  })),
});

export const departures = (club: Club, service: Service) =>
  [-10, 9, 23, 37].map((days, index) => {
    const id = index + 1;
    const capacity = service.capacity ?? 12;
    const others = [12, 9, 2, 0][index] ?? 0;
    const booked = Math.min(capacity, others + taken(club, (line) => line.departure === id));
    const state = days < 0 ? 'past' : index === 3 ? 'not_open' : booked < capacity ? 'open' : 'full';
    return {
      departure_id: id,
      starts_on: addDays(today(club), days),
      ends_on: addDays(today(club), days + 2),
      capacity,
      booked,
      remaining: capacity - booked,
      state,
      description: 'Two nights under the stars, with meals and a guide',
      description_ar: 'ليلتان تحت النجوم مع الوجبات ومرشد',
    };
  });

/** What a service still has on a day. */
export function offerOf(club: Club, service: Service, date: string, person: number | null) {
  const offer = { mode: service.mode, service_id: service.id, date: date || null };
  const own = courts.filter((court) => court.service === service.id);
  if (service.mode === 'slot') return { ...offer, slots: timeSlots(club, service, date, person) };
  if (service.mode === 'locker') return { ...offer, lockers: lockers(club, service, date) };
  if (service.mode === 'seat') return { ...offer, seat_map: seatMap(club, service) };
  if (service.mode === 'date') return { ...offer, departures: departures(club, service) };
  return {
    ...offer,
    courts: own.map((court) => ({
      court_id: court.id,
      court_name: court.name,
      court_name_ar: court.name_ar,
      price: court.price,
      parent_id: court.parent,
      slots: courtSlots(club, court, date),
    })),
  };
}

/** How many more can have a place. */
export function roomFor(club: Club, service: Service, place: Place): number {
  const from = (slot: { from: string }) => slot.from.slice(0, 5) === place.from_hour.slice(0, 5);
  if (service.mode === 'slot') {
    return timeSlots(club, service, place.on_date, place.responsible_person).find(from)?.remaining ?? 0;
  }
  if (service.mode === 'locker') {
    const unit = lockers(club, service, place.on_date).find(({ unit_id }) => unit_id === place.locker_unit);
    return unit?.state === 'free' ? 1 : 0;
  }
  if (service.mode === 'seat') {
    const seats = seatMap(club, service).rows.flatMap((row) => row.seats);
    return seats.find(({ seat_id }) => seat_id === place.seat)?.state === 'free' ? 1 : 0;
  }
  if (service.mode === 'date') {
    const trip = departures(club, service).find(({ departure_id }) => departure_id === place.departure);
    return trip?.state === 'open' ? trip.remaining : 0;
  }
  const court = courts.find(({ id }) => id === place.court);
  const slot = court && courtSlots(club, court, place.on_date).find(from);
  return slot?.state === 'free' || slot?.state === 'partial' ? 1 : 0;
}
