import { isNew, type Club } from '../club';
import { addDays, clockTime, dateOf, dayOf, period, today, weekday } from '../dates';
import { accountOf } from './accounts';
import { seedDoseLog, seedPrescriptions, type Prescription } from './medication';
import { chance } from './random';

interface Dose {
  id: string;
  prescription: Prescription;
  date: string;
  time: string;
  log?: { time: string; by: string };
  status: 'taken' | 'missed' | 'pending';
}

function isDueOn({ from, until, active, frequency }: Prescription, date: string) {
  if (!active || date < from || (until && date > until) || frequency === 'as_needed') return false;
  if (frequency === 'weekly') return weekday(dayOf(date)) === weekday(dayOf(from));
  return frequency !== 'monthly' || date.slice(8) === from.slice(8);
}

const minutes = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3));
export const isLate = ({ time, log }: Dose) => !!log && minutes(log.time) > minutes(time) + 60;

/** What the player takes on a day, in the order of the day. */
export function dosesOn(club: Club, player: number, date: string): Dose[] {
  const opening = club.opening();
  const openedAt = `${today(opening)} ${clockTime(opening.now())}`;
  const logged = (id: string, one: Prescription, time: string) => {
    // Before the club opened most doses were taken; the sample player's of today wait for him.
    const waits = player === accountOf('player').id && date === openedAt.slice(0, 10);
    const before = `${date} ${time}` < openedAt && !waits && !isNew(club, seedPrescriptions, one.id);
    const taken = before && chance(one.id, dayOf(date), minutes(time)) < 0.85;
    return club.data(seedDoseLog).get(id) ?? (taken ? { time, by: one.addedBy } : undefined);
  };
  return [...club.data(seedPrescriptions).values()]
    .filter((one) => one.player === player && isDueOn(one, date))
    .flatMap((prescription) =>
      prescription.times.map((time): Dose => {
        const id = `${prescription.id}-${date}-${time.replace(':', '')}`;
        const found = logged(id, prescription, time);
        const open = date < today(club) ? 'missed' : 'pending';
        return { id, prescription, date, time, log: found, status: found ? 'taken' : open };
      }),
    )
    .sort((a, b) => (a.time < b.time ? -1 : 1));
}

export const isOverdue = (club: Club, { date, time, status }: Dose) =>
  status === 'pending' && `${date} ${time}` < `${today(club)} ${clockTime(club.now())}`;

export function doseOf(club: Club, id: string) {
  const [, prescription, date = ''] = /^(\d+)-(\d{4}-\d\d-\d\d)-\d{4}$/.exec(id) ?? [];
  const player = club.data(seedPrescriptions).get(Number(prescription))?.player;
  return player ? dosesOn(club, player, date).find((dose) => dose.id === id) : undefined;
}

export function datesOf(year: number, month: number) {
  const [first, last] = period(year, month);
  return Array.from({ length: last - first + 1 }, (_, index) => addDays(dateOf(first), index));
}
