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

/** What members are reproached with, and how somebody has put it. */
const reports: Record<string, string> = {
  'Damage to equipment': 'كسر مضرب تنس مستعار ولم يبلّغ المكتب.',
  Disturbance: 'Shouted at the referee during a children’s match.',
  'Misuse of the pool': 'Brought glass bottles to the pool.',
  Parking: 'Parked across two places for the third time this month.',
  'Guests without a pass': 'Left the court after closing time and let others in.',
};

export const violationTypes = byId(Object.keys(reports).map((name, index) => ({ id: index + 1, name })));

/** A few members have something to settle, and some have settled it. */
export function seedViolations(club: Club) {
  const now = today(club);
  return byId([...club.data(seedMembers).values()].flatMap((member) => historyOf(member, now)));
}

function historyOf({ id, dependents }: Member, now: string): Violation[] {
  const count = chance(id, 105) < 0.08 ? between(1, 3, id, 106) : 0;
  return Array.from({ length: count }, (_, index): Violation => {
    const type = pick([...violationTypes.values()], id, index, 111);
    const status = index === 0 ? 'open' : pick(['resolved', 'dismissed'] as const, id, index, 110);
    return {
      id: id * 10 + index,
      member: id,
      dependant: (index === 1 && dependents[0]?.id) || null,
      type: type.id,
      severity: pick(severities, id, index, 112),
      description: reports[type.name] ?? '',
      status,
      created: `${addDays(now, -3 - index * 45 - between(0, 30, id, index))}T14:20:00`,
      resolution: status === 'resolved' ? 'Talked to the member; the fee has been paid.' : '',
      dismissal: '',
      fees: index === 1 ? '150.00' : '',
    };
  });
}
