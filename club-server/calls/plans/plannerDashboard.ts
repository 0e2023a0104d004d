/*
 * Turns the club's events into yearly figures and a calendar. Both calls pick events through
 * between, which takes a range of day numbers and returns the events in order of time. The
 * overview then counts and ranks them by sport, team and coach, while the calendar narrows them to
 * one coach if asked and writes them out for display.
 */
import type { Club } from '../../club';
import { dayOf, period, today, weekday } from '../../dates';
import { number } from '../../fields';
import { needs, type ClubApp, type ClubContext } from '../../http';
import { rate } from '../../seed/attendanceCounts';
import { eventTypes, seedEvents, type ClubEvent, type EventType } from '../../seed/events';
import { fullName, seedPeople } from '../../seed/people';
import { groupBy } from '../../seed/records';
import { seedSports, seedTeams } from '../../seed/sports';
import { placeOf, shown } from '../../words';

/**
 * Order matters: the place in the list plus one is the month number, so '2026-03-14' yields 3 and
 * counts under index 2, Mar.
 */
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The club's events in figures and on a calendar. */
export function plannerDashboardCalls(app: ClubApp, club: Club) {
  const seesEvents = needs('Planner - Calendar and Events', 'Training Plan - Overview');
  const teamOf = ({ team }: ClubEvent) => club.data(seedTeams).get(team);
  const sportOf = (event: ClubEvent) => club.data(seedSports).get(teamOf(event)?.sport ?? 0)?.name ?? '';
  const coachOf = ({ coach }: ClubEvent) => {
    const person = club.data(seedPeople).get(coach ?? 0);
    return person ? fullName(person) : '';
  };
  const thisYear = () => Number(today(club).slice(0, 4));

  // Both ends of the range count. Date and start time are joined for sorting, so events of one day
  // follow their start times.
  const between = ([from, to]: [from: number, to: number]) =>
    [...club.data(seedEvents).values()]
      .filter(({ date }) => dayOf(date) >= from && dayOf(date) <= to)
      .sort((a, b) => (a.date + a.from < b.date + b.from ? -1 : 1));

  /** How many events each has, the busiest first. */
  const ranked = <Key extends string | number>(events: ClubEvent[], key: (event: ClubEvent) => Key | null) =>
    [...groupBy(events, key)]
      .map(([name, own]) => ({ name, events_count: own.length, first: own[0] as ClubEvent }))
      .sort((a, b) => b.events_count - a.events_count);

  app.get('/planner/dashboard-overview/', seesEvents, (c) => {
    const events = between(period(number(c.req.query('year')) ?? thisYear(), null));
    const sports = ranked(events, sportOf);
    // Without events in the year there is no top entry, and the undefined result leaves the key
    // out of the JSON.
    const most = (top: { name: string; events_count: number } | undefined) =>
      top && {
        name: top.name,
        events_count: top.events_count,
        progress_percentage: rate(top.events_count, events.length),
      };
    const count = (type: EventType) => events.filter((event) => event.type === type).length;
    const types = Object.keys(eventTypes) as EventType[];
    // Coaches are ranked by id, so two with the same name stay apart, and the name comes from the
    // first event in the group. Event types come from the fixed list, so one without events still
    // shows 0.
    return c.json({
      most_active_sport: most(sports[0]),
      most_active_team: most(ranked(events, (event) => teamOf(event)?.name ?? null)[0]),
      quick_stats: Object.fromEntries(types.map((type) => [type, count(type)])),
      events_types_distribution: {
        total: events.length,
        ...Object.fromEntries(
          types.map((type) => [type, { count: count(type), percentage: rate(count(type), events.length) }]),
        ),
      },
      top_5_coaches_by_events: ranked(events, ({ coach }) => coach)
        .slice(0, 5)
        .map(({ name: id, events_count, first }) => ({
          id,
          name: coachOf(first),
          events_count,
          progress_percentage: rate(events_count, events.length),
        })),
      events_count_by_sport: sports.map(({ name, events_count }) => ({ sport_name: name, events_count })),
      events_count_by_month: months.map((month, index) => ({
        month,
        events_count: events.filter(({ date }) => Number(date.slice(5, 7)) === index + 1).length,
      })),
    });
  });

  // Takes the request first and returns the function for map. Joining the times that are present
  // gives '09:00 - 10:30', or '09:00' alone without an end. An event dated today is still
  // Scheduled, since its date isn't before today.
  const write = (c: ClubContext) => (event: ClubEvent) => ({
    id: event.id,
    title: event.name,
    date: event.date,
    end_date: event.endDate || null,
    time: [event.from, event.to].filter(Boolean).join(' - '),
    type: shown(c, eventTypes[event.type]),
    sport: sportOf(event),
    team: teamOf(event)?.name ?? '',
    coach: coachOf(event),
    location: placeOf(c, club, event),
    status: shown(c, event.date < today(club) ? 'Completed' : 'Scheduled'),
    description: event.description,
    category: '',
  });

  app.get('/planner/dashboard-calendar/', seesEvents, (c) => {
    const now = dayOf(today(club));
    const year = number(c.req.query('year')) ?? thisYear();
    const month = number(c.req.query('month')) ?? Number(today(club).slice(5, 7));
    const coach = number(c.req.query('coach'));
    const own = (events: ClubEvent[]) => events.filter((event) => !coach || event.coach === coach);
    const inMonth = own(between(period(year, month)));
    // January has its previous month in the year before: for 2026 and month 1 this counts December
    // 2025.
    const before = own(between(month > 1 ? period(year, month - 1) : period(year - 1, 12))).length;
    // From 8 events to 10 is 25, from 8 to 6 is -25. With no events in the month before, the
    // change is 0, which avoids dividing by zero.
    const change = before ? Math.round(((inMonth.length - before) / before) * 100) : 0;
    // Going back by the weekday number gives the first day of the week: on weekday 3 the range
    // runs from now - 3 to now + 3.
    const sunday = now - weekday(now);
    const isWeek = c.req.query('view_filter') === 'week';
    // Upcoming events and the week view are taken from today and ignore the month asked for. As
    // between sorts by time, the cut to six keeps the soonest within 60 days.
    return c.json({
      events_this_month: {
        count: inMonth.length,
        month: months[month - 1],
        change_percentage: change,
        change_text: `${change < 0 ? '' : '+'}${change}% ${shown(c, 'vs last month')}`,
      },
      events_this_year: { count: own(between(period(year, null))).length, year: `${year}` },
      upcoming_events: {
        events: own(between([now, now + 60]))
          .slice(0, 6)
          .map(write(c)),
      },
      calendar: { events: (isWeek ? own(between([sunday, sunday + 6])) : inMonth).map(write(c)) },
    });
  });
}
