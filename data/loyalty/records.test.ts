/*
 * Feeds hand-written answers to the record readers and to the gate, without a server. It pins down
 * what a missing, unknown or wrongly typed value turns into, and which failures close the
 * programme and with what reason.
 */
import { ApiError } from '@/core/server/api';

import { gateReasonOf, isLoyaltyGateError } from './gate';
import { toActivity } from './records';
import { toRedemption, toReward } from './rewards';
import { toCheckInResult, toStreak } from './streak';
import { toBadges, toTier } from './tiers';

test('what the app doesn’t know falls back', () => {
  expect(toStreak({ state: 'frozen' }).state).toBe('none');
  expect(toReward({ reward_type: 'car' }).rewardType).toBe('custom');
  expect(toRedemption({ status: 'lost' }).status).toBe('pending');
  expect(toActivity({}).reason).toBe('admin_adjustment');
});

test('counts and amounts are taken in their own form only', () => {
  // Text passes for a number in points_cost, but not in stock, which turns null; face_value is
  // text, so the number 10 is dropped.
  expect(toReward({ stock: '5', points_cost: '250', face_value: 10, icon: '' })).toMatchObject({
    stock: null,
    pointsCost: 250,
    faceValue: null,
    icon: null,
    vendor: null,
  });
  expect(toTier({ points_multiplier: 1.5 })).toMatchObject({ pointsMultiplier: '' });
  expect(toTier('Gold')).toBeNull();
  expect(toCheckInResult({ distance_meters: '12' })).toMatchObject({
    distanceMeters: null,
    milestonesAwarded: [],
  });
});

// The text 'true' is not the boolean, so that badge stays unearned, and 'Gold' is no record and
// drops out.
test('tiers', () => {
  expect(
    toBadges({ tiers: [{ id: 1, earned: 'true' }, 'Gold', { id: 2, earned: true }] }, 'tiers'),
  ).toMatchObject([
    { id: 1, earned: false },
    { id: 2, earned: true },
  ]);
  expect(toStreak({ next_tier: { id: 3, days_remaining: 4 }, current_tier: 'Gold' })).toMatchObject({
    nextTier: { id: 3, daysRemaining: 4, progressPercent: 0 },
    currentTier: null,
  });
});

// The first filled reason wins, known or not: 'E403' at the top hides the NO_CLUB below it, and
// the result is null. An empty reason is passed over.
test.each([
  [{ reason: 'MEMBERSHIP_LAPSED' }, 'MEMBERSHIP_LAPSED'],
  [{ data: { code: 'NO_CLUB' } }, 'NO_CLUB'],
  [{ reason: '', errors: { error_code: 'PROGRAM_DISABLED' } }, 'PROGRAM_DISABLED'],
  [{ code: 'E403', data: { reason: 'NO_CLUB' } }, null],
  [{ detail: 'No' }, null],
  ['No', null],
])('a programme is closed because of %j', (body, reason) => {
  const failure = new ApiError('No', 403, body);
  expect(isLoyaltyGateError(failure)).toBe(true);
  expect(gateReasonOf(failure)).toBe(reason);
});

test('other failures don’t close the programme', () => {
  expect(isLoyaltyGateError(new ApiError('No', 500, {}))).toBe(false);
  expect(isLoyaltyGateError(new Error('No'))).toBe(false);
});
