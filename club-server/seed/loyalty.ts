import { crestAddress } from '../documents/pictures';
import { isNew, type Club } from '../club';
import { addDays, today } from '../dates';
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
  longest: number;
  total: number;
  /** The day of the last check-in, or empty. */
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
  [14, 'Two weeks', 'أسبوعان', 100, 1],
  [30, 'A month', 'شهر', 250, null],
  [60, 'Unstoppable', 'لا يتوقف', 500, 3],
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

export const perCheckIn = 10;

/** Accounts that have been changed or looked at; the others follow from their person's id. */
const seedAccounts = () => new Map<number, LoyaltyAccount>();

export function accountOfMember(club: Club, person: Person): LoyaltyAccount {
  const accounts = club.data(seedAccounts);
  const old = accounts.get(person.id);
  if (old) return old;
  const isFresh = isNew(club, seedPeople, person.id);
  const now = today(club.opening());
  const streak = isFresh ? 0 : between(0, 45, person.id, 111);
  const total = isFresh ? 0 : streak + between(0, 60, person.id, 112);
  const last = streak ? addDays(now, chance(person.id, 113) < 0.8 ? -1 : -4) : '';
  const ledger = Array.from({ length: total }, (_, index): Entry => {
    const number = index + 1;
    const created_at = `${addDays(last || now, index + 1 - total)}T17:05:00Z`;
    return {
      id: number,
      delta: perCheckIn,
      balance_after: number * perCheckIn,
      reason: 'checkin',
      note: '',
      created_at,
    };
  }).reverse();
  const account = {
    streak,
    longest: Math.max(streak, total - 20),
    total,
    last,
    restored: 0,
    ledger,
    redemptions: [],
  };
  accounts.set(person.id, account);
  return account;
}

export const balance = ({ ledger }: LoyaltyAccount) => ledger[0]?.balance_after ?? 0;

export function addPoints(
  club: Club,
  account: LoyaltyAccount,
  delta: number,
  reason: Entry['reason'],
  note = '',
) {
  const id = (account.ledger[0]?.id ?? 0) + 1;
  account.ledger.unshift({
    id,
    delta,
    balance_after: balance(account) + delta,
    reason,
    note,
    created_at: club.now().toISOString(),
  });
}

export const tierOf = (longest: number) =>
  tiers.findLast((tier) => longest >= tier.required_streak_days) ?? null;

const graceDays = 1;

/** How a streak stands today; one that has been missed for too long has expired and can be restored. */
export function standing(club: Club, account: LoyaltyAccount) {
  const now = today(club);
  const days = account.last ? (Date.parse(now) - Date.parse(account.last)) / 86_400_000 : 0;
  const missed = Math.max(0, days - 1);
  const state = !account.last ? 'none' : missed > graceDays ? 'expired' : 'active';
  const allowance = tierOf(account.longest)?.monthly_restorations ?? 0;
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
