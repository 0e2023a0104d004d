import { roleId, type RoleName } from './roles';

interface Category {
  id: number;
  name: string;
  description: string;
  type: string;
  roles: number[];
}

const categories: [name: string, type: string, description: string, ...roles: RoleName[]][] = [
  ['Attendance alerts', 'Attendance', 'A player has missed several sessions', 'Coach', 'Supervisor'],
  ['Match reminders', 'Matches', 'The day before a match', 'Coach', 'Player', 'Parent'],
  ['Injury reports', 'Medical', 'A new injury, or a change of one', 'Coach', 'Physiotherapist'],
  ['Membership renewals', 'Members', '', 'Admin', 'Moderator'],
  ['Club news', 'News', 'Each new post', 'Admin', 'Coach', 'Supervisor', 'Parent', 'Player', 'Moderator'],
  ['Anomaly alerts', '', 'Attendance that doesn’t look right'],
];

export const seedNotificationSettings = () => ({
  general: {
    email_notifications: true,
    push_notifications: true,
    sms_notifications: false,
    daily_digest: false,
    // Something of the club’s server that no app shows.
    quiet_from_hour: 22,
  } as Record<string, unknown>,
  categories: categories.map(([name, type, description, ...roles], index): Category => ({
    id: index + 1,
    name,
    description,
    type,
    roles: roles.map(roleId),
  })),
});
