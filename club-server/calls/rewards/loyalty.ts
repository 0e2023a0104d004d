import { page } from '../../answers';
import { isNew, type Club } from '../../club';
import { addDays, today } from '../../dates';
import { number } from '../../fields';
import { refuse, type ClubApp } from '../../http';
import {
  accountOfMember,
  addPoints,
  balance,
  milestones,
  perCheckIn,
  standing,
  tierOf,
  tiers,
  type LoyaltyAccount,
} from '../../seed/loyalty';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { seedBranches } from '../../seed/places';
import { roleId } from '../../seed/roles';
import { member, previewRewards } from './rewards';

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const farthest = 500;

/** Metres between two places, well enough for a walk to the club. */
function distance(from: { lat: number; lng: number }, to: { lat: number; lng: number }) {
  const metres = 111_320;
  const east = (to.lng - from.lng) * Math.cos((from.lat * Math.PI) / 180);
  return Math.round(Math.hypot(to.lat - from.lat, east) * metres);
}

export function loyaltyCalls(app: ClubApp, club: Club) {
  const streakOf = (account: LoyaltyAccount) => {
    const { now, missed, state, allowance, remaining, current, graceDays } = standing(club, account);
    const next = tiers.find((tier) => tier.required_streak_days > account.longest);
    const sunday = addDays(now, -new Date(`${now}T00:00:00Z`).getUTCDay());
    const started = account.last && addDays(account.last, 1 - account.streak);
    return {
      state,
      current_streak: current,
      longest_streak: account.longest,
      total_checkins: account.total,
      points_balance: balance(account),
      lifetime_points: account.ledger.reduce((sum, { delta }) => sum + Math.max(0, delta), 0),
      streak_started_on: current ? started : null,
      last_checkin_date: account.last || null,
      checked_in_today: account.last === now,
      missed_days: missed,
      grace_period_days: graceDays,
      current_tier: tierOf(account.longest),
      next_tier: next && {
        ...next,
        days_remaining: next.required_streak_days - current,
        progress_percent: Math.round((current / next.required_streak_days) * 100),
      },
      restorations: { allowance, used: account.restored, remaining },
      can_restore: state === 'expired' && remaining > 0,
      week: weekdays.map((weekday, index) => {
        const date = addDays(sunday, index);
        const checked_in = started !== '' && date >= started && date <= account.last;
        return { date, weekday, checked_in, is_future: date > now };
      }),
    };
  };

  const reachedOn = (account: LoyaltyAccount, days: number) =>
    `${addDays(account.last || today(club), days - account.longest)}T17:05:00Z`;

  const badgesOf = (account: LoyaltyAccount) =>
    tiers.map((tier) => {
      const { required_streak_days: days } = tier;
      const earned = account.longest >= days;
      return {
        ...tier,
        earned,
        earned_at: earned ? reachedOn(account, days) : null,
        progress_percent: earned ? 100 : Math.round((standing(club, account).current / days) * 100),
        is_current: tier === tierOf(account.longest),
      };
    });

  const numberOf = ({ id }: Person) => `M-${20_000 + id}`;

  app.get('/loyalty/me/summary/', (c) => {
    const account = member(c, club);
    return c.json({
      member_name: fullName(c.get('me')),
      membership_number: numberOf(c.get('me')),
      points_balance: balance(account),
      streak: streakOf(account),
      badges: badgesOf(account),
      recent_activity: account.ledger.slice(0, 5),
      rewards_preview: previewRewards(account),
    });
  });

  app.get('/loyalty/me/streak/', (c) => c.json(streakOf(member(c, club))));
  app.get('/loyalty/me/activity/', (c) =>
    page(c, 'results', member(c, club).ledger, (entry) => entry, { size: 10 }),
  );

  app.get('/loyalty/me/badges/', (c) => {
    const account = member(c, club);
    const badges = badgesOf(account);
    const earned_count = badges.filter(({ earned }) => earned).length;
    return c.json({
      earned_count,
      total_count: tiers.length,
      current_streak: standing(club, account).current,
      tiers: badges,
    });
  });

  app.get('/loyalty/me/milestones/', (c) => {
    const account = member(c, club);
    return c.json({
      current_streak: standing(club, account).current,
      milestones: milestones.map((milestone) => {
        const achieved = account.longest >= milestone.day_number;
        return {
          ...milestone,
          achieved,
          awarded_at: achieved ? reachedOn(account, milestone.day_number) : null,
        };
      }),
    });
  });

  app.post('/loyalty/me/check-in/', (c) => {
    const account = member(c, club);
    const { latitude, longitude, accuracy_meters } = c.get('body');
    const [lat, lng] = [number(latitude), number(longitude)];
    if (lat === null || lng === null) return refuse(400, 'Your position is needed to check in.');
    const places = [...club.data(seedBranches).values()].flatMap(({ coordinates }) => coordinates ?? []);
    const distance_meters = Math.min(...places.map((place) => distance({ lat, lng }, place)));
    if (distance_meters > farthest + (number(accuracy_meters) ?? 0))
      refuse(400, 'You are too far from the club to check in.');

    const { now, state } = standing(club, account);
    const already_checked_in = account.last === now;
    const before = account.longest;
    if (!already_checked_in) {
      account.streak = state === 'active' ? account.streak + 1 : 1;
      account.longest = Math.max(account.longest, account.streak);
      account.total += 1;
      account.last = now;
      addPoints(club, account, perCheckIn, 'checkin');
    }
    const reached = milestones.filter(
      ({ day_number }) => day_number > before && day_number <= account.longest,
    );
    for (const { bonus_points, title } of reached)
      addPoints(club, account, bonus_points, 'milestone_bonus', title);
    const data = {
      ...streakOf(account),
      already_checked_in,
      points_awarded: already_checked_in ? 0 : perCheckIn,
      bonus_points: reached.reduce((sum, { bonus_points }) => sum + bonus_points, 0),
      distance_meters,
      milestones_awarded: reached,
      badges_awarded: tiers.filter(
        (tier) => tier.required_streak_days > before && tier.required_streak_days <= account.longest,
      ),
    };
    return c.json({
      message: already_checked_in ? 'You were here today already.' : 'See you tomorrow!',
      data,
    });
  });

  app.post('/loyalty/me/streak/restore/', (c) => {
    const account = member(c, club);
    const { now, state, remaining } = standing(club, account);
    if (state !== 'expired' || !remaining) refuse(400, 'There is no streak to restore.');
    account.restored += 1;
    account.last = addDays(now, -1);
    return c.json({
      message: 'Your streak is back.',
      data: { ...streakOf(account), restored_streak_value: account.streak },
    });
  });

  app.get('/loyalty/me/profile/', (c) => {
    const [account, me] = [member(c, club), c.get('me')];
    const { current } = standing(club, account);
    const badges = badgesOf(account);
    return c.json({
      member_name: fullName(me),
      membership: {
        membership_number: numberOf(me),
        member_since: isNew(club, seedPeople, me.id) ? today(club) : '2021-09-01',
        renewal_date: addDays(today(club), 120),
        status: 'active',
        is_expired: false,
      },
      stats: {
        current_streak: current,
        longest_streak: account.longest,
        total_checkins: account.total,
        points_balance: balance(account),
        badges_earned: badges.filter(({ earned }) => earned).length,
      },
      current_tier: tierOf(account.longest),
      badges,
    });
  });

  app.get('/loyalty/leaderboard/', (c) => {
    member(c, club);
    const metric = c.req.query('metric') ?? 'current_streak';
    // The first few hundred parents stand for everybody who takes part.
    const taking = [...club.data(seedPeople).values()]
      .filter(({ role }) => role === roleId('Parent'))
      .slice(0, 300);
    const people = taking.includes(c.get('me')) ? taking : [...taking, c.get('me')];
    const rows = people.map((person) => {
      const account = accountOfMember(club, person);
      const measures: Record<string, number> = {
        current_streak: standing(club, account).current,
        longest_streak: account.longest,
        total_checkins: account.total,
        total_points: balance(account),
      };
      const { total_points: points, ...counts } = measures;
      const value = measures[metric] ?? refuse(400, 'This is no measure of the leaderboard.');
      return {
        account_id: person.account,
        member_name: fullName(person),
        value,
        ...counts,
        points,
        tier: tierOf(account.longest),
        is_me: person === c.get('me'),
      };
    });
    const ranked = rows.sort((a, b) => b.value - a.value).map((row, index) => ({ rank: index + 1, ...row }));
    const me = ranked.find(({ is_me }) => is_me);
    return c.json({
      metric,
      my_rank: me ? { rank: me.rank, value: me.value } : null,
      results: ranked.slice(0, number(c.req.query('limit')) ?? 50),
    });
  });
}
