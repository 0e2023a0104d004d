import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { seedMembers, type Member } from './members';
import { between, chance, pick } from './random';

export interface Violation {
  id: number;
  member: number;
  /** The one of the family whom it is about, if it isn't the member. */
  dependant: number | null;
  type: number;
  severity: string;
  description: string;
  status: 'open' | 'resolved' | 'dismissed';
  created: string;
  resolution: string;
  dismissal: string;
  fees: string;
}

export const severities = ['low', 'medium', 'high', 'critical'];

export const violationTypes = byId(
  ['Damage to equipment', 'Disturbance', 'Misuse of the pool', 'Parking', 'Guests without a pass'].map(
    (name, index) => ({ id: index + 1, name }),
  ),
);

const reports = [
  'Left the court after closing time and let others in.',
  'Parked across two places for the third time this month.',
  'Brought glass bottles to the pool.',
  'كسر مضرب تنس مستعار ولم يبلّغ المكتب.',
];

/** A few members have something to settle, and some have settled it. */
export function seedViolations(club: Club) {
  const now = today(club);
  return byId([...club.data(seedMembers).values()].flatMap((member) => historyOf(member, now)));
}

function historyOf({ id, dependents }: Member, now: string): Violation[] {
  const count = chance(id, 105) < 0.08 ? between(1, 3, id, 106) : 0;
  return Array.from({ length: count }, (_, index): Violation => {
    const status = index === 0 ? 'open' : pick(['resolved', 'dismissed'] as const, id, index, 110);
    return {
      id: id * 10 + index,
      member: id,
      dependant: (index === 1 && dependents[0]?.id) || null,
      type: between(1, violationTypes.size, id, index, 111),
      severity: pick(severities, id, index, 112),
      description: pick(reports, id, index, 113),
      status,
      created: `${addDays(now, -3 - index * 45 - between(0, 30, id, index))}T14:20:00`,
      resolution: status === 'resolved' ? 'Talked to the member; the fee has been paid.' : '',
      dismissal: '',
      fees: index === 1 ? '150.00' : '',
    };
  });
}
