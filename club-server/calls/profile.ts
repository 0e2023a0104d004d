import type { Club } from '../club';
import { found, refuse, text, type ClubApp } from '../http';

export const fullName = (person: { firstName: string; lastName: string }) =>
  `${person.firstName} ${person.lastName}`.trim();

export function profileCalls(app: ClubApp, club: Club) {
  app.get('/user-generals/profile/', (c) => {
    const me = c.get('me');
    const role = found(club.roles.get(me.role));
    return c.json({
      id: me.id,
      first_name: me.firstName,
      last_name: me.lastName,
      full_name: fullName(me),
      username: me.email.split('@')[0],
      email: me.email,
      mobile: me.mobile,
      role: role.name,
      user_type: role.name,
      layout: 'Admin',
      allowed_features: [...role.permissions],
      avatar: me.photo,
      club_id: 1,
      club_name: 'Club',
      dob: me.birthday,
      nationality: me.nationality,
      city: me.city,
      teams: [],
      sports: [],
      last_login: club.now().toISOString(),
      subscription_active: true,
    });
  });

  app.get('/user-generals/trusted-devices/', (c) => {
    const mine = club.trustedDevices.filter((device) => device.person === c.get('me').id);
    return c.json({
      results: mine.map(({ id, label, lastUsed }) => ({ id, label, last_used: lastUsed.toISOString() })),
    });
  });

  app.post('/user-generals/user-device-id/', (c) => {
    if (!text(c.get('body').registration_token)) refuse(400, 'A registration token is needed.');
    return c.json({ message: 'This device will receive notifications.' });
  });
}
