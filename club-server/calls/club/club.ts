import type { Club } from '../../club';
import { text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, needs, type ClubApp } from '../../http';
import { seedClub } from '../../seed/club';

const timezones = [
  'Africa/Cairo',
  'Africa/Nairobi',
  'Asia/Amman',
  'Asia/Dubai',
  'Asia/Riyadh',
  'Europe/London',
  'UTC',
];

export function clubCalls(app: ClubApp, club: Club) {
  const settings = '/stakeholders_dashboard/club-settings/';

  app.get(settings, (c) => c.json(club.data(seedClub)));
  app.get('/user-generals/my-club/', (c) => c.json(club.data(seedClub)));
  app.get('/stakeholders_dashboard/available-timezones/', (c) => c.json({ timezones }));

  app.put(settings, needs('Dashboard Settings - Club'), async (c) => {
    const body = c.get('body');
    const own = club.data(seedClub);
    check({ name: !text(body.name) && blank });
    for (const field of ['name', 'email', 'phone', 'description', 'language', 'timezone'] as const) {
      if (field in body) own[field] = text(body[field]);
    }
    if ('logo' in body) own.logo = await sentFile(club, body.logo, own.logo);
    return c.json(own);
  });
}
