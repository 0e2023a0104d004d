import { namedAll, namesOf } from '../../answers';
import type { Club } from '../../club';
import { text } from '../../fields';
import { found, refuse, type ClubApp } from '../../http';
import { seedClub } from '../../seed/club';
import { fullName } from '../../seed/people';
import { layouts, seedRoles } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';

/** What the person who is signed in sees of the own account. */
export function profileCalls(app: ClubApp, club: Club) {
  app.get('/user-generals/profile/', (c) => {
    const me = c.get('me');
    const role = found(club.data(seedRoles).get(me.role));
    return c.json({
      id: me.account,
      first_name: me.firstName,
      last_name: me.lastName,
      full_name: fullName(me),
      username: me.email.split('@')[0],
      email: me.email,
      mobile: me.mobile,
      role: role.name,
      user_type: role.name,
      layout: layouts[(role.layout ?? 1) - 1],
      allowed_features: [...role.permissions],
      avatar: me.photo,
      club: { id: 1 },
      club_name: club.data(seedClub).name,
      dob: me.birthday,
      nationality: me.nationality,
      city: me.city,
      teams: namedAll(club.data(seedTeams), me.teams),
      sports: namesOf(club.data(seedSports), me.sports),
      last_login: club.now().toISOString(),
      subscription_active: me.active,
    });
  });

  app.post('/user-generals/user-device-id/', (c) => {
    if (!text(c.get('body').registration_token)) refuse(400, 'A registration token is needed.');
    return c.json({ message: 'This device will receive notifications.' });
  });
}
