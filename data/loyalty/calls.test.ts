import { startClub } from '@/club-server/testing';
import { getBranches } from '@/data/branches/calls';
import { testInClub } from '@/data/shared/testing';

import {
  cancelRedemption,
  checkIn,
  getActivity,
  getBadges,
  getLeaderboard,
  getLoyaltyProfile,
  getMilestones,
  getRedemptions,
  getRewards,
  getStreak,
  getSummary,
  redeemReward,
  restoreStreak,
} from './calls';

const { club, sentBy } = testInClub(startClub);

test.each([
  [() => getActivity(2, 10), '/me/activity/?page=2&page_size=10'],
  [() => getRedemptions(), '/me/redemptions/?page=1&page_size=20'],
  [() => getLeaderboard(), '/leaderboard/?limit=50'],
  [() => getLeaderboard('total_points', 5), '/leaderboard/?metric=total_points&limit=5'],
])('the programme is asked %#', async (read, address) => {
  expect(await sentBy(read)).toEqual([[`GET /loyalty${address}`, {}]]);
});

test('a member checks in, and the streak, the points and the badges say so', async () => {
  const place = (await getBranches()).find(({ coordinates }) => coordinates)?.coordinates;
  const position = { latitude: place?.lat ?? 0, longitude: place?.lng ?? 0 };
  const before = await getStreak();
  let result: Awaited<ReturnType<typeof checkIn>> | undefined;
  expect(await sentBy(async () => (result = await checkIn(position)))).toEqual([
    ['POST /loyalty/me/check-in/', position],
  ]);
  expect(result?.message).toMatch(/\w/);
  expect(result?.data).toMatchObject({ alreadyCheckedIn: false, checkedInToday: true, distanceMeters: 0 });
  expect(result?.data.pointsAwarded).toBeGreaterThan(0);

  const { streak, pointsBalance, recentActivity, badges } = await getSummary();
  expect(streak.totalCheckins).toBe(before.totalCheckins + 1);
  expect(streak.week.filter(({ checkedIn }) => checkedIn).length).toBeGreaterThan(0);
  expect(recentActivity[0]).toMatchObject({ reason: expect.any(String), balanceAfter: pointsBalance });
  expect((await getBadges()).tiers).toEqual(badges);
  expect((await getMilestones()).milestones[0]).toMatchObject({ dayNumber: expect.any(Number) });
  expect((await getLoyaltyProfile()).stats.totalCheckins).toBe(streak.totalCheckins);
  expect((await getLeaderboard('', 1000)).results).toContainEqual(
    expect.objectContaining({ isMe: true, currentStreak: streak.currentStreak }),
  );
  const [[, body] = []] = await sentBy(() => checkIn({ ...position, accuracyMeters: 12.5 }));
  expect(body).toEqual({ ...position, accuracy_meters: 12.5 });
});

test('points buy a reward, and come back when it is cancelled', async () => {
  const { pointsBalance, rewards } = await getRewards();
  const reward = rewards.find(({ isReady }) => isReady);
  const { data } = await redeemReward(reward?.id ?? 0);
  expect(data).toMatchObject({ item: reward?.id, status: 'pending', code: expect.stringMatching(/\w/) });
  expect((await getRewards()).pointsBalance).toBe(pointsBalance - (reward?.pointsCost ?? 0));
  expect((await cancelRedemption(data.id)).data.status).toBe('cancelled');
  expect(await getRedemptions()).toMatchObject({ nextPage: null, items: [{ id: data.id }] });
  expect((await getRewards()).pointsBalance).toBe(pointsBalance);
});

test('a streak that was put back is read with its new length', async () => {
  const body = { message: 'Back', data: { state: 'active', current_streak: 7, restored_streak_value: '7' } };
  club().twist('POST /loyalty/me/streak/restore/', { status: 200, body, times: 1 });
  expect(await restoreStreak()).toMatchObject({
    message: 'Back',
    data: { state: 'active', currentStreak: 7, restoredStreakValue: 7 },
  });
});
