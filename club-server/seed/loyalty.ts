import type { Club } from '../club';
import { addDays, today } from '../dates';
import type { Person } from './people';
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

export const tiers = [
  {
    id: 1,
    code: 'bronze',
    name: 'Bronze',
    name_ar: 'البرونزية',
    order: 1,
    required_streak_days: 7,
    monthly_restorations: 1,
    points_multiplier: '1.00',
    icon: null,
  },
  {
    id: 2,
    code: 'silver',
    name: 'Silver',
    name_ar: 'الفضية',
    order: 2,
    required_streak_days: 21,
    monthly_restorations: 1,
    points_multiplier: '1.25',
    icon: null,
  },
  {
    id: 3,
    code: 'gold',
    name: 'Gold',
    name_ar: 'الذهبية',
    order: 3,
    required_streak_days: 50,
    monthly_restorations: 2,
    points_multiplier: '1.50',
    icon: null,
  },
  {
    id: 4,
    code: 'platinum',
    name: 'Platinum',
    name_ar: 'البلاتينية',
    order: 4,
    required_streak_days: 100,
    monthly_restorations: 2,
    points_multiplier: '2.00',
    icon: null,
  },
  {
    id: 5,
    code: 'diamond',
    name: 'Diamond',
    name_ar: 'الماسية',
    order: 5,
    required_streak_days: 200,
    monthly_restorations: 3,
    points_multiplier: '3.00',
    icon: null,
  },
];

export const milestones = [
  {
    id: 1,
    day_number: 3,
    title: 'Warmed up',
    title_ar: 'بداية قوية',
    description: 'Three days in a row',
    bonus_points: 20,
    reward_id: null,
  },
  {
    id: 2,
    day_number: 7,
    title: 'One week',
    title_ar: 'أسبوع كامل',
    description: 'A whole week at the club',
    bonus_points: 50,
    reward_id: null,
  },
  {
    id: 3,
    day_number: 14,
    title: 'Two weeks',
    title_ar: 'أسبوعان',
    description: '',
    bonus_points: 100,
    reward_id: 1,
  },
  {
    id: 4,
    day_number: 30,
    title: 'A month',
    title_ar: 'شهر',
    description: '',
    bonus_points: 250,
    reward_id: null,
  },
  {
    id: 5,
    day_number: 60,
    title: 'Unstoppable',
    title_ar: 'لا يتوقف',
    description: '',
    bonus_points: 500,
    reward_id: 3,
  },
  {
    id: 6,
    day_number: 100,
    title: 'One hundred',
    title_ar: 'مئة يوم',
    description: '',
    bonus_points: 1000,
    reward_id: 5,
  },
];

const cafe = {
  id: 1,
  code: 'CAFE',
  name: 'Club Café',
  name_ar: 'مقهى النادي',
  logo: '/pictures/crest/Club Cafe.svg',
};
const shop = { id: 2, code: 'SHOP', name: 'Club Shop', name_ar: 'متجر النادي', logo: null };

export const rewards = [
  {
    id: 1,
    name: 'Free coffee',
    name_ar: 'قهوة مجانية',
    description: 'Any hot drink',
    points_cost: 120,
    reward_type: 'discount',
    stock: null,
    per_member_limit: 5,
    vendor: cafe,
    face_value: '45.00',
    currency: 'EGP',
  },
  {
    id: 2,
    name: 'Guest pass',
    name_ar: 'تصريح ضيف',
    description: 'Bring a friend for a day',
    points_cost: 300,
    reward_type: 'guest_pass',
    stock: 40,
    per_member_limit: 2,
    vendor: null,
    face_value: null,
    currency: null,
  },
  {
    id: 3,
    name: 'One hour of padel',
    name_ar: 'ساعة بادل',
    description: 'On any weekday',
    points_cost: 500,
    reward_type: 'court_credit',
    stock: 12,
    per_member_limit: null,
    vendor: null,
    face_value: '200.00',
    currency: 'EGP',
  },
  {
    id: 4,
    name: 'Club shirt',
    name_ar: 'قميص النادي',
    description: 'This season’s home shirt',
    points_cost: 1800,
    reward_type: 'merch',
    stock: 3,
    per_member_limit: 1,
    vendor: shop,
    face_value: '650.00',
    currency: 'EGP',
  },
  {
    id: 5,
    name: 'Personal training',
    name_ar: 'تدريب شخصي',
    description: 'A session with a coach of your choice',
    points_cost: 2500,
    reward_type: 'session',
    stock: 0,
    per_member_limit: 1,
    vendor: null,
    face_value: null,
    currency: null,
  },
];

export const perCheckIn = 10;

/** Accounts that have been changed or looked at; the others follow from their person's id. */
const seedAccounts = () => new Map<number, LoyaltyAccount>();

export function accountOfMember(club: Club, person: Person): LoyaltyAccount {
  const accounts = club.data(seedAccounts);
  const old = accounts.get(person.id);
  if (old) return old;
  const streak = between(0, 45, person.id, 111);
  const total = streak + between(0, 60, person.id, 112);
  const last = streak ? addDays(today(club), chance(person.id, 113) < 0.8 ? -1 : -4) : '';
  const ledger = Array.from({ length: total }, (_, index): Entry => {
    const number = index + 1;
    const created_at = `${addDays(last || today(club), index + 1 - total)}T17:05:00Z`;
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
