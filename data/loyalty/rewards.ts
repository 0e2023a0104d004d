/*
 * Reads rewards and the redemptions made of them from server rows. Types and statuses are held to
 * the two lists here, and a word outside them becomes 'custom' or 'pending', so screens can switch
 * over a closed set. Amounts stay text, and null marks what the server left out wherever 0 or an
 * empty text would say something else.
 */
import { asRecord, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { isSet, oneOf, textOrNull } from '@/data/shared/readers';

/**
 * The order carries no meaning for the readers here, but 'custom' has to stay in the list as the
 * fallback of toReward.
 */
export const LOYALTY_REWARD_TYPES = [
  'guest_pass',
  'discount',
  'court_credit',
  'session',
  'merch',
  'custom',
] as const;
/**
 * A status that isn't listed here is shown as 'pending', so a new one has to be added before
 * screens can tell it apart.
 */
export const REDEMPTION_STATUSES = ['pending', 'fulfilled', 'cancelled'] as const;

/** Something that points are given for. */
export interface LoyaltyReward {
  id: number;
  name: string;
  nameAr: string;
  description: string;
  pointsCost: number;
  rewardType: (typeof LOYALTY_REWARD_TYPES)[number];
  icon: string | null;
  /** Null for any number. */
  stock: number | null;
  isReady: boolean;
  progressPercent: number;
  redeemedCount: number;
  /**
   * Null when the server names no limit, which 0 would not express.
   */
  perMemberLimit: number | null;
  /**
   * Null for a reward without a vendor record; otherwise all the fields are there, with empty
   * texts for those that are missing.
   */
  vendor: { id: number; code: string; name: string; nameAr: string; logo: string | null } | null;
  /** An amount. */
  faceValue: string | null;
  currency: string | null;
}

/** A reward that a member took. */
export interface Redemption {
  id: number;
  /** The reward's id. */
  item: number;
  /**
   * The names and the points spent are read from the redemption's own row, so no reward has to be
   * looked up to show it.
   */
  itemName: string;
  itemNameAr: string;
  pointsSpent: number;
  vendorName: string;
  vendorNameAr: string;
  faceValue: string | null;
  currency: string | null;
  status: (typeof REDEMPTION_STATUSES)[number];
  /** What the member shows to collect it. */
  code: string;
  redeemedAt: string;
  /**
   * Null until the server gives a time, as with cancelledAt; status is read apart from both.
   */
  fulfilledAt: string | null;
  cancelledAt: string | null;
  notes: string;
}

export function toReward(row: unknown): LoyaltyReward {
  // Read once up front, because the vendor is either null as a whole or a full object; the &&
  // below passes the null on.
  const vendor = asRecord(asRecord(row)?.vendor);
  return {
    id: pickNumber(row, ['id']),
    name: pickString(row, ['name']),
    nameAr: pickString(row, ['name_ar']),
    description: pickString(row, ['description']),
    pointsCost: pickNumber(row, ['points_cost']),
    rewardType: oneOf(LOYALTY_REWARD_TYPES, row, 'reward_type', 'custom'),
    icon: textOrNull(row, 'icon'),
    stock: pickNumberOrNull(row, ['stock']),
    isReady: isSet(row, 'is_ready'),
    progressPercent: pickNumber(row, ['progress_percent']),
    redeemedCount: pickNumber(row, ['redeemed_count']),
    perMemberLimit: pickNumberOrNull(row, ['per_member_limit']),
    vendor: vendor && {
      id: pickNumber(vendor, ['id']),
      code: pickString(vendor, ['code']),
      name: pickString(vendor, ['name']),
      nameAr: pickString(vendor, ['name_ar']),
      logo: textOrNull(vendor, 'logo'),
    },
    faceValue: textOrNull(row, 'face_value'),
    currency: textOrNull(row, 'currency'),
  };
}

/**
 * The vendor's names lie flat in the row here, unlike the nested vendor of a reward, and are empty
 * texts when there is none.
 */
export function toRedemption(row: unknown): Redemption {
  return {
    id: pickNumber(row, ['id']),
    item: pickNumber(row, ['item']),
    itemName: pickString(row, ['item_name']),
    itemNameAr: pickString(row, ['item_name_ar']),
    pointsSpent: pickNumber(row, ['points_spent']),
    vendorName: pickString(row, ['vendor_name']),
    vendorNameAr: pickString(row, ['vendor_name_ar']),
    faceValue: textOrNull(row, 'face_value'),
    currency: textOrNull(row, 'currency'),
    status: oneOf(REDEMPTION_STATUSES, row, 'status', 'pending'),
    code: pickString(row, ['code']),
    redeemedAt: pickString(row, ['redeemed_at']),
    fulfilledAt: textOrNull(row, 'fulfilled_at'),
    cancelledAt: textOrNull(row, 'cancelled_at'),
    notes: pickString(row, ['notes']),
  };
}
