import type { Club } from '../../club';
import { number, numbers } from '../../fields';
import { finds } from '../../search';
import { achievementCategories, honoursOf, medalOf, medals, worthOf, type Honour } from '../../seed/honours';
import { fullName, seedPeople } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';

export type BoardKind = 'players' | 'teams' | 'sports' | 'coaches';

type Asked = Record<string, string | undefined>;

/** What some championships are worth together, in points and medals. */
export function scored(club: Club, honours: Honour[]) {
  const worth = worthOf(club);
  const sum = (of: (honour: Honour) => number, own = honours) =>
    own.reduce((total, one) => total + of(one), 0);
  const count = (own: Honour[]) =>
    Object.fromEntries(
      medals.map((medal) => [medal.toLowerCase(), own.filter((one) => medalOf(one) === medal).length]),
    );
  const achievement = sum((one) => worth(one).achievement);
  const participation = sum((one) => worth(one).participation);
  const scopes = [...achievementCategories.values()].flatMap(({ id, name }) => {
    const own = honours.filter(({ category }) => category === id);
    const won = sum((one) => worth(one).achievement, own);
    const taken = sum((one) => worth(one).participation, own);
    const points = { achievements_points: won, participation_points: taken, total_points: won + taken };
    const scope = name.toLowerCase();
    return [
      [`${scope}_points_breakdown`, points],
      [`${scope}_medals_breakdown`, count(own)],
    ];
  });
  return {
    achievement,
    participation,
    points: achievement + participation,
    medals_breakdown: count(honours),
    total_medals: honours.filter(medalOf).length,
    ...(Object.fromEntries(scopes) as object),
  };
}

const named = (table: Map<number, { name: string }>, ids: number[]) =>
  ids.flatMap((id) => table.get(id)?.name ?? []);

const olympic = new Set([
  'Football',
  'Volleyball',
  'Basketball',
  'Handball',
  'Swimming',
  'Tennis',
  'Taekwondo',
]);

/** Everybody who could stand on a board, with the championships that count for them. */
function subjects(club: Club, kind: BoardKind, counting: Honour[]) {
  const [sports, teams] = [club.data(seedSports), club.data(seedTeams)];
  const group = (owner: 'player' | 'team' | 'sport') => {
    const groups = new Map<number | null, Honour[]>();
    for (const one of counting) {
      const own = groups.get(one[owner]);
      if (own) own.push(one);
      else groups.set(one[owner], [one]);
    }
    return (id: number) => groups.get(id) ?? [];
  };
  const coaches = [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Coach'));

  if (kind === 'teams') {
    const of = group('team');
    return [...teams.values()].map(({ id, name, icon, sport }) => ({
      ...{ id, name, icon_url: icon, honours: of(id) },
      ...{ sport: sports.get(sport), inSports: [sport], inTeams: [id] },
    }));
  }
  if (kind === 'sports') {
    const of = group('sport');
    return [...sports.values()].map(({ id, name, icon }) => ({
      ...{ id, name, icon_url: icon, honours: of(id), inSports: [id], inTeams: [] },
      is_olympic: olympic.has(name),
      coaches: coaches.filter((coach) => coach.sports.includes(id)).length,
    }));
  }
  const person = (one: (typeof coaches)[number], honours: Honour[]) => ({
    ...{ id: one.id, name: fullName(one), icon_url: one.photo, honours },
    ...{ inSports: one.sports, inTeams: one.teams, teams: named(teams, one.teams) },
  });
  if (kind === 'coaches') {
    const of = group('team');
    return coaches.map((coach) => ({
      ...person(coach, coach.teams.flatMap(of)),
      sport: sports.get(coach.sports[0] ?? 0),
    }));
  }
  const of = group('player');
  return [...club.data(seedPeople).values()]
    .filter(({ role }) => role === roleId('Player'))
    .map((player) => ({ ...person(player, of(player.id)), sports: named(sports, player.sports) }));
}

/** A board as it is asked for. A search doesn't change the ranks. */
export function ranked(club: Club, kind: BoardKind, asked: Asked = {}) {
  const { from_date: from = '', to_date: to = '9', search } = asked;
  const category = number(asked.achievement_category);
  const counting = honoursOf(club).filter(
    (one) => one.end >= from && one.end <= to && (!category || one.category === category),
  );
  const [sports, teams] = [numbers(asked.sports), numbers(asked.teams)];
  const within = (wanted: number[], own: number[]) => !wanted.length || own.some((id) => wanted.includes(id));
  const worth = worthOf(club);
  const pointsOf = (honours: Honour[]) =>
    honours.reduce((sum, one) => sum + worth(one).achievement + worth(one).participation, 0);
  const least = Math.max(1, number(asked.min_points) ?? 1);
  const most = number(asked.max_points) ?? Infinity;
  return subjects(club, kind, counting)
    .filter(
      ({ honours, inSports, inTeams }) =>
        honours.length && within(sports, inSports) && within(teams, inTeams),
    )
    .map((one) => ({ ...one, points: pointsOf(one.honours) }))
    .filter(({ points }) => points >= least && points <= most)
    .sort((a, b) => b.points - a.points || a.id - b.id)
    .map((one, index) => ({ ...one, rank: index + 1 }))
    .filter(({ name }) => finds(search, name));
}

export type Standing = ReturnType<typeof ranked>[number];
