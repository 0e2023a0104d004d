import { page } from '../../answers';
import type { Club } from '../../club';
import { numbers, text } from '../../fields';
import { refuse, say, type ClubApp } from '../../http';
import { inboxOf, seedAnnouncements, type Notification } from '../../seed/notifications';
import { seedPeople, type Person } from '../../seed/people';
import { roleId } from '../../seed/roles';

/** Notifications, and the announcements that make them. */
export function inboxCalls(app: ClubApp, club: Club) {
  app.get('/user-generals/notifications/', (c) => {
    const inbox = inboxOf(club, c.get('me'));
    const unread_count = inbox.filter((notification) => !notification.is_read).length;
    const write = ({ title, body, ...more }: Notification) => ({
      ...more,
      title: say(c, title),
      body: say(c, body),
    });
    return page(c, 'notifications', inbox, write, { unread_count });
  });

  app.get('/user-generals/read-notifications/', (c) => {
    const id = c.req.query('notification_id');
    for (const notification of inboxOf(club, c.get('me'))) {
      if (!id || notification.id === Number(id)) notification.is_read = true;
    }
    return c.json({ message: 'Marked as read.' });
  });

  app.post('/user-generals/announcements/', (c) => {
    const me = c.get('me');
    if ([roleId('Player'), roleId('Parent')].includes(me.role))
      refuse(403, 'Only staff may post announcements.');
    const body = c.get('body');
    const [title, message] = [text(body.title), text(body.body)];
    if (!title || !message) refuse(400, 'An announcement needs a title and a message.');
    const [teams, sports] = [numbers(body.team_id), numbers(body.sport_id)];
    const wholeClub = numbers([body.club_id]).length > 0;
    if (!teams.length && !sports.length && !wholeClub) refuse(400, 'Choose who the announcement is for.');

    const isMeant = (person: Person) =>
      person.teams.some((id) => teams.includes(id)) || person.sports.some((id) => sports.includes(id));
    club.data(seedAnnouncements).push({
      title,
      body: message,
      at: club.now().toISOString(),
      reaches: (person) =>
        person === me ||
        wholeClub ||
        isMeant(person) ||
        [...club.data(seedPeople).values()].some((child) => child.parent === person.id && isMeant(child)),
    });
    return c.json({ message: 'The announcement is posted.' }, 201);
  });
}
