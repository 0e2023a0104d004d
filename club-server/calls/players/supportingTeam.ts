import type { Club } from '../../club';
import { found, refuse, type ClubApp } from '../../http';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { roleId, seedRoles } from '../../seed/roles';
import { holderOf, openPerson } from '../people/people';
import { report } from './playerReports';

/** Whom staff have added to the helpers of players, by the player's id. */
const seedHelpers = () => new Map<number, number[]>();

/** The coaches and doctors who look after one player. */
export function supportingTeamCalls(app: ClubApp, club: Club) {
  const roleOf = ({ role }: Person) => club.data(seedRoles).get(role)?.name ?? '';
  const staff = () =>
    [...club.data(seedPeople).values()].filter(
      ({ role, active }) => active && role !== roleId('Player') && role !== roleId('Parent'),
    );
  const helpersOf = (player: Person) => {
    const added = club.data(seedHelpers).get(player.id) ?? [];
    const coaches = staff().filter(
      ({ role, teams }) => role === roleId('Coach') && teams.some((team) => player.teams.includes(team)),
    );
    return [...new Set([...coaches.slice(0, 3), ...staff().filter(({ id }) => added.includes(id))])];
  };

  report(app, club, 'supporting-team', (player) => {
    const groups: Record<string, object[]> = { coach: [], supervisor: [], doctor: [] };
    for (const helper of helpersOf(player)) {
      const role = roleOf(helper).toLowerCase();
      const group = role === 'physiotherapist' ? 'doctor' : role;
      (groups[group] ??= []).push({ name: fullName(helper), icon_url: helper.photo });
    }
    return groups;
  });

  app.get('/core/player/to-be-added-to-supporting-team/', (c) => {
    const player = openPerson(c, club, c.req.query('player_id'), 'player');
    const helpers = helpersOf(player);
    // Only staff put a team together.
    const candidates = c.get('may')('Edit Player') ? staff().filter((one) => !helpers.includes(one)) : [];
    return c.json({
      users: candidates.map((one) => ({ id: one.account, name: fullName(one), role: roleOf(one) })),
    });
  });

  app.post('/core/player/supporting-team/', (c) => {
    const { player_id, user_id } = c.get('body');
    const player = openPerson(c, club, player_id, 'player');
    if (!c.get('may')('Edit Player')) refuse(403, 'You may not change this player.');
    const helper = found(holderOf(club, user_id), 'user');
    const helpers = club.data(seedHelpers);
    helpers.set(player.id, [...(helpers.get(player.id) ?? []), helper.id]);
    return c.json({ message: 'The user is added.' }, 201);
  });
}
