import { crestAddress } from '../documents/pictures';
import { isNew, type Club } from '../club';
import { addDays, isoDate, today } from '../dates';
import { seedPeople, type Person } from './people';
import { between, chance } from './random';

export interface Entry {
  id: number;
  delta: number;
  balance_after: number;
  reason: 'checkin' | 'milestone_bonus' | 'redemption' | 'redemption_refund' | 'admin_adjustment';
  note: string;
  created_at: string;
}

export interface Redemption {
  id: number;
  reward: number;
  status: 'pending' | 'fulfilled' | 'cancelled';
  code: string;
  redeemed_at: string;
  cancelled_at: string | null;
}

export interface LoyaltyAccount {
  streak: number;
  /** When the streak was first one day long, two days, and so on: as many as the longest had. */
  reached: string[];
  /** The day until which the streak counts, or empty. */
  last: string;
  restored: number;
  /** The newest first. */
  ledger: Entry[];
  redemptions: Redemption[];
}

type TierRow = [
  code: string,
  name: string,
  arabic: string,
  days: number,
  restorations: number,
  multiplier: string,
];

const tierRows: TierRow[] = [
  ['bronze', 'Bronze', 'البرونزية', 7, 1, '1.00'],
  ['silver', 'Silver', 'الفضية', 21, 1, '1.25'],
  ['gold', 'Gold', 'الذهبية', 50, 2, '1.50'],
  ['platinum', 'Platinum', 'البلاتينية', 100, 2, '2.00'],
  ['diamond', 'Diamond', 'الماسية', 200, 3, '3.00'],
];

export const tiers = tierRows.map(
  ([code, name, name_ar, days, monthly_restorations, points_multiplier], index) => ({
    id: index + 1,
    code,
    name,
    name_ar,
    order: index + 1,
    required_streak_days: days,
    monthly_restorations,
    points_multiplier,
    icon: null,
  }),
);

type MilestoneRow = [day: number, title: string, arabic: string, bonus: number, reward: number | null];

const milestoneRows: MilestoneRow[] = [
  [3, 'Warmed up', 'بداية قوية', 20, null],
  [7, 'One week', 'أسبوع كامل', 50, null],
  [14, 'Two weeks', 'أسبوعان', 100, null],
  [30, 'A month', 'شهر', 250, null],
  [60, 'Unstoppable', 'لا يتوقف', 500, null],
  [100, 'One hundred', 'مئة يوم', 1000, 5],
];

export const milestones = milestoneRows.map(
  ([day_number, title, title_ar, bonus_points, reward_id], index) => ({
    id: index + 1,
    day_number,
    title,
    title_ar,
    description: `${day_number} days in a row`,
    bonus_points,
    reward_id,
  }),
);

const cafe = {
  id: 1,
  code: 'CAFE',
  name: 'Club Café',
  name_ar: 'مقهى النادي',
  logo: crestAddress('Club Café'),
};
const shop = { id: 2, code: 'SHOP', name: 'Club Shop', name_ar: 'متجر النادي', logo: null };

interface Reward {
  name: string;
  name_ar: string;
  description: string;
  points_cost: number;
  reward_type: string;
  /** How many are left; no limit, when null. */
  stock: number | null;
  per_member_limit: number | null;
  vendor?: typeof cafe | typeof shop;
  face_value?: string;
}

const offers: Reward[] = [
  {
    name: 'Free coffee',
    name_ar: 'قهوة مجانية',
    description: 'Any hot drink',
    points_cost: 120,
    reward_type: 'discount',
    stock: null,
    per_member_limit: 5,
    vendor: cafe,
    face_value: '45.00',
  },
  {
    name: 'Guest pass',
    name_ar: 'تصريح ضيف',
    description: 'Bring a friend for a day',
    points_cost: 300,
    reward_type: 'guest_pass',
    stock: 40,
    per_member_limit: 2,
  },
  {
    name: 'One hour of padel',
    name_ar: 'ساعة بادل',
    description: 'On any weekday',
    points_cost: 500,
    reward_type: 'court_credit',
    stock: 12,
    per_member_limit: null,
    face_value: '200.00',
  },
  {
    name: 'Club shirt',
    name_ar: 'قميص النادي',
    description: 'This season’s home shirt',
    points_cost: 1800,
    reward_type: 'merch',
    stock: 3,
    per_member_limit: 1,
    vendor: shop,
    face_value: '650.00',
  },
  {
    name: 'Personal training',
    name_ar: 'تدريب شخصي',
    description: 'With a coach of your choice',
    points_cost: 2500,
    reward_type: 'session',
    stock: 0,
    per_member_limit: 1,
  },
];

export const rewards = offers.map((offer, index) => ({
  id: index + 1,
  icon: null,
  vendor: null,
  face_value: null,
  currency: offer.face_value ? 'EGP' : null,
  ...offer,
}));

const perCheckIn = 10;

/** Accounts that have been changed or looked at; the others follow from their person's id. */
const seedAccounts = () => new Map<number, LoyaltyAccount>();

export function accountOfMember(club: Club, person: Person): LoyaltyAccount {
  const accounts = club.data(seedAccounts);
  const old = accounts.get(person.id);
  if (old) return old;
  const account: LoyaltyAccount = {
    streak: 0,
    reached: [],
    last: '',
    restored: 0,
    ledger: [],
    redemptions: [],
  };
  accounts.set(person.id, account);
  if (isNew(club, seedPeople, person.id)) return account;
  const streak = between(0, 45, person.id, 111);
  const last = addDays(today(club.opening()), chance(person.id, 113) < 0.8 ? -1 : -4);
  const comeFor = (days: number, until: string) => {
    account.streak = 0;
    for (let day = 1 - days; day <= 0; day++) {
      const date = addDays(until, day);
      checkIn(account, date, new Date(`${date}T17:05`).toISOString());
    }
  };
  comeFor(between(0, 60, person.id, 112), addDays(last, -streak - 3));
  if (streak) comeFor(streak, last);
  return account;
}

export const balance = ({ ledger }: LoyaltyAccount) => ledger[0]?.balance_after ?? 0;

export function addPoints(
  { ledger }: LoyaltyAccount,
  delta: number,
  reason: Entry['reason'],
  created_at: string,
  note = '',
) {
  const [newest = { id: 0, balance_after: 0 }] = ledger;
  ledger.unshift({
    id: newest.id + 1,
    delta,
    balance_after: newest.balance_after + delta,
    reason,
    note,
    created_at,
  });
}

/** One more day of the streak, with the milestones that are reached for the first time. */
export function checkIn(account: LoyaltyAccount, date: string, at: string) {
  const points_awarded = Math.round(perCheckIn * Number(tierOf(account)?.points_multiplier ?? 1));
  addPoints(account, points_awarded, 'checkin', at);
  account.last = date;
  account.streak += 1;
  const isLongest = account.streak > account.reached.length;
  if (isLongest) account.reached.push(at);
  const milestones_awarded = milestones.filter(
    ({ day_number }) => isLongest && day_number === account.streak,
  );
  for (const { bonus_points, title } of milestones_awarded)
    addPoints(account, bonus_points, 'milestone_bonus', at, title);
  return { points_awarded, milestones_awarded };
}

/** The days of the check-ins, the newest first. */
export const checkIns = ({ ledger }: LoyaltyAccount) =>
  ledger.flatMap(({ reason, created_at }) => (reason === 'checkin' ? isoDate(new Date(created_at)) : []));

export const tierOf = ({ reached }: LoyaltyAccount) =>
  tiers.findLast((tier) => reached.length >= tier.required_streak_days) ?? null;

const graceDays = 1;

/** How a streak stands today; one that has been missed for too long has expired and can be restored. */
export function standing(club: Club, account: LoyaltyAccount) {
  const now = today(club);
  const days = account.last ? (Date.parse(now) - Date.parse(account.last)) / 86_400_000 : 0;
  const missed = Math.max(0, days - 1);
  const state = !account.last ? 'none' : missed > graceDays ? 'expired' : 'active';
  const allowance = tierOf(account)?.monthly_restorations ?? 0;
  const remaining = Math.max(0, allowance - account.restored);
  return {
    now,
    missed,
    state,
    allowance,
    remaining,
    current: state === 'active' ? account.streak : 0,
    graceDays,
  };
}
