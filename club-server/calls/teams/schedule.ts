import type { Club } from '../../club';
import { addDays, dayOf, today } from '../../dates';
import { number } from '../../fields';
import type { ClubApp, ClubContext } from '../../http';
import { eventTypes, seedEvents } from '../../seed/events';
import { seedMatches } from '../../seed/matches';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { trainingOf } from '../../seed/playerTraining';
import { groupBy } from '../../seed/records';
import { roleId } from '../../seed/roles';
import { seedTeams } from '../../seed/sports';
import { sessionsOf } from '../../seed/training';
import { courtsIn, placeOf, shown } from '../../words';
import { writeMatch } from '../matches/matches';

/** "17:30" as the schedule has it: "5:30 PM". */
function writtenTime(time: string): string {
  const [hours = '', minutes] = time.split(':');
  return minutes ? `${Number(hours) % 12 || 12}:${minutes} ${Number(hours) < 12 ? 'AM' : 'PM'}` : time;
}

/** Everything that somebody has to be at, whoever plans it. */
export function scheduleCalls(app: ClubApp, club: Club) {
  const teamName = (team: number | null) => club.data(seedTeams).get(team ?? 0)?.name ?? '';

  const entriesOf = (c: ClubContext, person: Person, from: string, to: string) => {
    const isOwn = ({ team }: { team: number | null }) => person.teams.includes(team ?? 0);
    const courts = courtsIn(c, club);
    const runsClub = person.role === roleId('Admin');
    const [first, last] = [dayOf(from), dayOf(to)];
    const days = Array.from({ length: last - first + 1 }, (_, index) => addDays(from, index));
    const sessions =
      person.role === roleId('Player')
        ? trainingOf(club, person, first, last)
        : person.teams.flatMap((team) => sessionsOf(club, team, first, last));
    const matches = [...club.data(seedMatches).values()].filter(
      (match) => match.date >= from && match.date <= to && (isOwn(match) || match.player === person.id),
    );
    const events = [...club.data(seedEvents).values()].filter((event) => runsClub || isOwn(event));
    return [
      ...sessions.map(({ id, date, start, team, type, court }) => ({
        id: `training_${id}`,
        source: type === 'Recovery' ? 'recovery' : 'team_training',
        source_id: id,
        date,
        start_time: start,
        title: teamName(team),
        details: [courts.get(court ?? 0)?.name],
        tags: [shown(c, type)],
      })),
      ...matches.map((match) => {
        const { id, match_title, court_name, location, type } = writeMatch(c, club, match);
        return {
          id: `match_${id}`,
          source: type === 'Friendly' ? 'friendly' : 'match',
          source_id: id,
          date: match.date,
          start_time: match.time,
          title: match_title,
          details: [location || court_name],
          tags: [shown(c, type)],
        };
      }),
      ...events.flatMap((event) =>
        // A camp is on each of its days, and has a plan of its own for them.
        days
          .filter((date) => date >= event.date && date <= (event.endDate || event.date))
          .map((date) => ({
            id: `event_${event.id}`,
            source: event.type === 'camps' ? 'camp' : 'event',
            source_id: event.id,
            date,
            start_time: event.type === 'camps' ? '' : event.from,
            title: event.name,
            details: [teamName(event.team), placeOf(c, club, event)],
            tags: [shown(c, eventTypes[event.type])],
          })),
      ),
    ];
  };

  const label = (c: ClubContext, date: string) => {
    const arabic = c.req.header('language') === 'ar';
    const written = new Date(date).toLocaleDateString(arabic ? 'ar-EG-u-nu-latn' : 'en-GB', {
      weekday: 'short',
      day: 'numeric',
      month: 'short',
      timeZone: 'UTC',
    });
    return date === today(club) ? `${written} - ${arabic ? 'اليوم' : 'Today'}` : written;
  };

  app.get('/user-generals/schedule/', (c) => {
    const me = c.get('me');
    const from = today(club);
    const to = addDays(from, number(c.req.query('days')) ?? 7);
    const children = [...club.data(seedPeople).values()].filter(({ parent }) => parent === me.id);
    const entries = [
      ...entriesOf(c, me, from, to),
      ...children.flatMap((child) =>
        entriesOf(c, child, from, to).map((entry) => ({
          ...entry,
          player: { id: child.id, name: fullName(child) },
        })),
      ),
    ].sort((a, b) => (a.date + a.start_time < b.date + b.start_time ? -1 : 1));
    return c.json({
      start_date: from,
      end_date: to,
      groups: [...groupBy(entries, ({ date }) => date)].map(([date, events]) => ({
        date,
        label: label(c, date),
        events: events.map((event) => ({ ...event, start_time: writtenTime(event.start_time) })),
      })),
    });
  });
}
