import { apiClient } from '@/core/server/api';
import type { RequestOptions } from '@/core/server/api';
import { path } from '@/core/server/path';
import { asRecord, pickArray, pickNumber, pickString, unwrap } from '@/core/server/readers';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';

import { toActivity, toLeaderboardRow, toProfile, toSummary } from './records';
import type { LoyaltyActivity, LoyaltyLeaderboardRow, LoyaltyProfile, LoyaltySummary } from './records';
import { toRedemption, toReward } from './rewards';
import type { LoyaltyReward, Redemption } from './rewards';
import { toCheckInResult, toMilestone, toStreak } from './streak';
import type { CheckInResult, LoyaltyStreak, StreakMilestone } from './streak';
import { toBadges } from './tiers';
import type { BadgeTier } from './tiers';

/** The user's own part of the programme. */
const ME = '/loyalty/me';

const read = async (address: string) => unwrap(await apiClient(address));

export async function getSummary(): Promise<LoyaltySummary> {
  return toSummary(await read(`${ME}/summary/`));
}

export async function getStreak(): Promise<LoyaltyStreak> {
  return toStreak(await read(`${ME}/streak/`));
}

export async function getLoyaltyProfile(): Promise<LoyaltyProfile> {
  return toProfile(await read(`${ME}/profile/`));
}

export interface LoyaltyBadges {
  earnedCount: number;
  totalCount: number;
  currentStreak: number;
  tiers: BadgeTier[];
}

export async function getBadges(): Promise<LoyaltyBadges> {
  const answer = await read(`${ME}/badges/`);
  return {
    earnedCount: pickNumber(answer, ['earned_count']),
    totalCount: pickNumber(answer, ['total_count']),
    currentStreak: pickNumber(answer, ['current_streak']),
    tiers: toBadges(answer, 'tiers'),
  };
}

export async function getMilestones(): Promise<{ currentStreak: number; milestones: StreakMilestone[] }> {
  const answer = await read(`${ME}/milestones/`);
  return {
    currentStreak: pickNumber(answer, ['current_streak']),
    milestones: pickArray(answer, ['milestones']).map(toMilestone),
  };
}

export async function getRewards(): Promise<{ pointsBalance: number; rewards: LoyaltyReward[] }> {
  const answer = await read(`${ME}/rewards/`);
  return {
    pointsBalance: pickNumber(answer, ['points_balance']),
    rewards: pickArray(answer, ['rewards']).map(toReward),
  };
}

export function getRedemptions(page = 1, pageSize = 20): Promise<PageResult<Redemption>> {
  return readResults(`${ME}/redemptions/`, page, pageSize, toRedemption);
}

export function getActivity(page = 1, pageSize = 20): Promise<PageResult<LoyaltyActivity>> {
  return readResults(`${ME}/activity/`, page, pageSize, toActivity);
}

/** These lists stand under `results` and nowhere else. */
async function readResults<Row>(
  address: string,
  page: number,
  pageSize: number,
  toRow: (row: unknown) => Row,
): Promise<PageResult<Row>> {
  const answer = asRecord(await read(address + queryString({ page, page_size: pageSize })));
  const items = pickArray(answer?.results, []).map(toRow);
  return {
    items,
    nextPage: answer?.next && items.length > 0 ? page + 1 : null,
    total: pickNumber(answer, ['count']),
  };
}

export interface LoyaltyLeaderboard {
  metric: string;
  myRank: { rank: number; value: number } | null;
  results: LoyaltyLeaderboardRow[];
}

export async function getLeaderboard(metric?: string, limit = 50): Promise<LoyaltyLeaderboard> {
  const answer = await read(`/loyalty/leaderboard/${queryString({ metric, limit })}`);
  const mine = asRecord(asRecord(answer)?.my_rank);
  return {
    metric: pickString(answer, ['metric'], 'current_streak'),
    myRank: mine && { rank: pickNumber(mine, ['rank']), value: pickNumber(mine, ['value']) },
    results: pickArray(answer, ['results']).map(toLeaderboardRow),
  };
}

/** What the server says to something that the user did, and what came of it. */
export interface ActionResult<Data> {
  message: string;
  data: Data;
}

async function act<Data>(
  address: string,
  toData: (answer: unknown) => Data,
  options?: RequestOptions,
): Promise<ActionResult<Data>> {
  const answer = await apiClient(address, { method: 'POST', addsRecord: true, ...options });
  return { message: pickString(answer, ['message']), data: toData(unwrap(answer)) };
}

export interface CheckInPosition {
  latitude: number;
  longitude: number;
  accuracyMeters?: number | null;
}

export function checkIn({ latitude, longitude, accuracyMeters }: CheckInPosition) {
  const body = JSON.stringify({ latitude, longitude, accuracy_meters: accuracyMeters ?? undefined });
  // A second one of the same day counts for nothing.
  return act<CheckInResult>(`${ME}/check-in/`, toCheckInResult, { addsRecord: false, body });
}

export function restoreStreak() {
  return act(`${ME}/streak/restore/`, (answer) => ({
    ...toStreak(answer),
    restoredStreakValue: pickNumber(answer, ['restored_streak_value']),
  }));
}

export function redeemReward(id: number) {
  return act(path`/loyalty/me/rewards/${id}/redeem/`, toRedemption);
}

export function cancelRedemption(id: number) {
  return act(path`/loyalty/me/redemptions/${id}/cancel/`, toRedemption);
}
