import { page } from '../../answers';
import type { Club } from '../../club';
import { found, refuse, type ClubApp, type ClubContext } from '../../http';
import {
  accountOfMember,
  addPoints,
  balance,
  rewards,
  type LoyaltyAccount,
  type Redemption,
} from '../../seed/loyalty';
import { roleId } from '../../seed/roles';

/** Who can't take part, and the reason that the server gives. */
const closed: Record<number, string> = {
  [roleId('Moderator')]: 'INELIGIBLE_USER_TYPE',
  [roleId('Physiotherapist')]: 'MEMBERSHIP_REQUIRED',
};

export function member(c: ClubContext, club: Club): LoyaltyAccount {
  const reason = closed[c.get('me').role];
  if (reason) refuse(403, 'The rewards programme is not open to you.', { reason });
  return accountOfMember(club, c.get('me'));
}

const redeemed = ({ redemptions }: LoyaltyAccount, reward: number) =>
  redemptions.filter((one) => one.reward === reward && one.status !== 'cancelled').length;

const offered = (account: LoyaltyAccount) =>
  rewards.map((reward) => {
    const count = redeemed(account, reward.id);
    const atLimit = reward.per_member_limit !== null && count >= reward.per_member_limit;
    return {
      ...reward,
      stock: reward.stock === null ? null : reward.stock - count,
      is_ready: !atLimit && reward.stock !== 0 && balance(account) >= reward.points_cost,
      progress_percent: Math.min(100, Math.round((balance(account) / reward.points_cost) * 100)),
      redeemed_count: count,
    };
  });

export const previewRewards = (account: LoyaltyAccount) => offered(account).slice(0, 3);

/** What points can be given for. */
export function rewardCalls(app: ClubApp, club: Club) {
  const write = (redemption: Redemption) => {
    const reward = rewards.find(({ id }) => id === redemption.reward);
    return {
      id: redemption.id,
      item: redemption.reward,
      item_name: reward?.name,
      item_name_ar: reward?.name_ar,
      points_spent: reward?.points_cost,
      vendor_name: reward?.vendor?.name ?? '',
      vendor_name_ar: reward?.vendor?.name_ar ?? '',
      face_value: reward?.face_value,
      currency: reward?.currency,
      status: redemption.status,
      code: redemption.code,
      redeemed_at: redemption.redeemed_at,
      fulfilled_at: null,
      cancelled_at: redemption.cancelled_at,
      notes: '',
    };
  };

  app.get('/loyalty/me/rewards/', (c) => {
    const account = member(c, club);
    return c.json({ points_balance: balance(account), rewards: offered(account) });
  });

  app.get('/loyalty/me/redemptions/', (c) => page(c, 'results', member(c, club).redemptions, write));

  app.post('/loyalty/me/rewards/:id/redeem/', (c) => {
    const account = member(c, club);
    const reward = found(
      offered(account).find(({ id }) => id === Number(c.req.param('id'))),
      'reward',
    );
    if (!reward.is_ready) refuse(400, 'You can’t redeem this reward yet.');
    const id = account.redemptions.length + 1;
    const code = `RW-${c.get('me').id}-${String(id).padStart(3, '0')}`;
    const redeemed_at = club.now().toISOString();
    const redemption: Redemption = {
      id,
      reward: reward.id,
      status: 'pending',
      code,
      redeemed_at,
      cancelled_at: null,
    };
    account.redemptions.unshift(redemption);
    addPoints(account, -reward.points_cost, 'redemption', redeemed_at, reward.name);
    return c.json({ message: `Show the code ${code} to collect your reward.`, data: write(redemption) });
  });

  app.post('/loyalty/me/redemptions/:id/cancel/', (c) => {
    const account = member(c, club);
    const redemption = found(
      account.redemptions.find(({ id }) => id === Number(c.req.param('id'))),
      'redemption',
    );
    if (redemption.status !== 'pending') refuse(400, 'This reward can no longer be cancelled.');
    const cancelled_at = club.now().toISOString();
    Object.assign(redemption, { status: 'cancelled', cancelled_at });
    const reward = rewards.find(({ id }) => id === redemption.reward);
    addPoints(account, reward?.points_cost ?? 0, 'redemption_refund', cancelled_at, reward?.name);
    return c.json({ message: 'Your points are back.', data: write(redemption) });
  });
}
