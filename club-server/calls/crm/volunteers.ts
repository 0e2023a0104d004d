import { namedOne, page } from '../../answers';
import type { Club } from '../../club';
import { isDate, today } from '../../dates';
import { flag, number, numbers, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { seedSports } from '../../seed/sports';
import {
  seedShifts,
  seedVolunteers,
  volunteerSkills,
  type Shift,
  type Volunteer,
} from '../../seed/volunteers';
import { insert, remove } from '../../table';
import { shownAll, shownOne } from '../../words';
import { day, minutes } from '../reservations/reservations';

/** Those who help the club, and when they do. */
export function crmVolunteerCalls(app: ClubApp, club: Club) {
  const base = '/crm/volunteers/';
  app.use(`${base}*`, needs('CRM', 'CRM-Volunteers'));
  const sportOf = (id: number | null) => namedOne(club.data(seedSports), id);

  const write = (c: ClubContext, volunteer: Volunteer) => ({
    ...volunteer,
    sport: sportOf(volunteer.sport),
    skills: volunteer.skills.flatMap((id) => shownOne(c, volunteerSkills, id) ?? []),
  });

  app.get(base, (c) => {
    const everybody = [...club.data(seedVolunteers).values()].reverse();
    const { status, search } = c.req.query();
    const sport = number(c.req.query('sport_id'));
    const volunteers = everybody.filter(
      (one) =>
        (!status || one.status === status) &&
        (!sport || one.sport === sport) &&
        finds(search, one.name, one.email, one.phone),
    );
    const statistics = {
      total: everybody.length,
      active: everybody.filter((one) => one.status === 'active').length,
      total_hours: everybody.reduce((sum, { hours }) => sum + hours, 0),
    };
    return page(c, 'volunteers', volunteers, (volunteer) => write(c, volunteer), { statistics });
  });

  app.post(base, (c) => {
    const body = c.get('body');
    const name = text(body.name_en);
    check({ name_en: !name && blank, email: !text(body.email) && blank, phone: !text(body.phone) && blank });
    const volunteer = insert(club.data(seedVolunteers), {
      name,
      email: text(body.email),
      phone: text(body.phone),
      status: 'active',
      sport: numbers(body.sport_ids)[0] ?? null,
      skills: numbers(body.skill_ids),
      hours: 0,
      clearance: false,
      join_date: today(club),
      image: null,
      notes: text(body.notes),
    });
    return c.json(write(c, volunteer), 201);
  });

  app.get(`${base}skills/`, (c) => c.json({ skills: shownAll(c, volunteerSkills) }));

  const writeShift = (shift: Shift) => ({
    ...shift,
    volunteer: namedOne(club.data(seedVolunteers), shift.volunteer),
    sport: sportOf(shift.sport),
  });
  app.get(`${base}shifts/`, (c) => {
    const sport = number(c.req.query('sport_id'));
    const shifts = [...club.data(seedShifts).values()].filter((shift) => !sport || shift.sport === sport);
    shifts.sort((a, b) => b.date.localeCompare(a.date) || b.id - a.id);
    return page(c, 'shifts', shifts, writeShift);
  });
  app.post(`${base}shifts/`, (c) => {
    const body = c.get('body');
    const [start_time, end_time, date] = [text(body.start_time), text(body.end_time), text(body.date)];
    const volunteer = found(club.data(seedVolunteers).get(number(body.volunteer) ?? 0), 'volunteer');
    check({ name: !text(body.name) && blank, date: !isDate(date) && 'Enter a valid date.' });
    const shift = insert(club.data(seedShifts), {
      name: text(body.name),
      volunteer: volunteer.id,
      sport: number(body.sport),
      location: text(body.location),
      date,
      start_time,
      end_time,
      // A night ends on the next day.
      hours: ((minutes(end_time) - minutes(start_time) + day) % day) / 60,
      status: 'scheduled',
    });
    return c.json(writeShift(shift), 201);
  });
  app.patch(`${base}shifts/:id/complete/`, (c) => {
    const shift = found(club.data(seedShifts).get(Number(c.req.param('id'))), 'shift');
    if (shift.status === 'cancelled') refuse(400, 'What has been cancelled can’t go on.');
    const volunteer = club.data(seedVolunteers).get(shift.volunteer ?? 0);
    if (shift.status === 'scheduled' && volunteer) {
      volunteer.hours += number(c.get('body').hours) ?? shift.hours;
    }
    return c.json(writeShift(Object.assign(shift, { status: 'completed' })));
  });

  const volunteerOf = (c: ClubContext) =>
    found(club.data(seedVolunteers).get(Number(c.req.param('id'))), 'volunteer');
  app.patch(`${base}:id/status/`, (c) => {
    const [volunteer, body] = [volunteerOf(c), c.get('body')];
    if ('status' in body) volunteer.status = body.status === 'inactive' ? 'inactive' : 'active';
    if ('clearance' in body) volunteer.clearance = flag(body.clearance);
    return c.json(write(c, volunteer));
  });
  app.delete(`${base}:id/`, (c) => {
    const { id } = volunteerOf(c);
    club.data(seedVolunteers).delete(id);
    remove(club.data(seedShifts), ({ volunteer }) => volunteer === id);
    return c.json({});
  });
}
