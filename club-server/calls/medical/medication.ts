import { namedAll } from '../../answers';
import type { Club } from '../../club';
import { ageOn, clockTime, today } from '../../dates';
import { number, text } from '../../fields';
import { check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { datesOf, doseOf, dosesOn, isLate, isOverdue } from '../../seed/doses';
import {
  bloodTypeOf,
  medicationTypes,
  seedBloodTypes,
  seedDoseLog,
  seedPrescriptions,
  type Prescription,
} from '../../seed/medication';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedSports } from '../../seed/sports';
import { shownAll, shownOne } from '../../words';

const bloodTypes = ['A+', 'A-', 'B+', 'B-', 'AB+', 'AB-', 'O+', 'O-'];

export function playerOf(club: Club, id: unknown) {
  const person = club.data(seedPeople).get(Number(id));
  return found(person?.role === roleId('Player') ? person : null, 'player');
}

/** What somebody takes, in the fields in which it is prescribed. */
export const writePrescription = (one: Prescription) => ({
  name: one.name,
  strength: one.strength,
  dosage_quantity: one.quantity,
  dosage_unit: one.unit,
  dosage_times: one.times.join(','),
  frequency: one.frequency,
  prescribed_date: one.from,
  expiry_date: one.until,
  instructions: one.instructions,
  side_effects: one.sideEffects,
});

/** Who takes what, and whether it has been taken. */
export function medicationCalls(app: ClubApp, club: Club) {
  const all = () => club.data(seedPrescriptions);
  const takenBy = (player: number) => [...all().values()].filter((one) => one.player === player);

  const rows = () =>
    [...new Set([...all().values()].map(({ player }) => player))].flatMap((id) => {
      const player = club.data(seedPeople).get(id);
      if (!player) return [];
      const doses = dosesOn(club, id, today(club));
      const taken = doses.filter(({ status }) => status === 'taken').length;
      const overdue = doses.filter((dose) => isOverdue(club, dose)).length;
      const done = doses.length > 0 && taken === doses.length;
      return {
        player_id: id,
        player_name: fullName(player),
        player_image: player.photo,
        sport_names: namedAll(club.data(seedSports), player.sports).map(({ name }) => name),
        medications_total: takenBy(id).length,
        todays_total: doses.length,
        todays_taken: taken,
        overdue,
        status: overdue ? 'overdue' : done ? 'completed' : 'active',
      };
    });

  app.get('/medication/overview/', needs('Medication'), (c) => {
    const players = rows();
    return c.json({
      total_players: players.length,
      active_today: players.filter(({ todays_total }) => todays_total).length,
      completed_today: players.filter(({ status }) => status === 'completed').length,
      overdue: players.reduce((sum, { overdue }) => sum + overdue, 0),
    });
  });

  app.get('/medication/players/', needs('Medication'), (c) => {
    const { status, search, sport_id } = c.req.query();
    const sport = club.data(seedSports).get(number(sport_id) ?? 0)?.name;
    const results = rows().filter(
      (row) =>
        (!status || row.status === status) &&
        (!sport || row.sport_names.includes(sport)) &&
        finds(search, row.player_name),
    );
    return c.json({ results });
  });

  app.get('/medication/types/', (c) => c.json({ results: shownAll(c, medicationTypes) }));

  const mayMark = (c: ClubContext, player: number) =>
    c.get('may')('Medication - Mark Dose Taken') && (c.get('me').id === player || c.get('may')('Medication'));

  const writeDay = (player: Person, date: string) => {
    const doses = dosesOn(club, player.id, date);
    const count = (status: string) => doses.filter((dose) => dose.status === status).length;
    const [total, taken, pending, missed] = [doses.length, count('taken'), count('pending'), count('missed')];
    const open = taken ? 'partial' : missed ? 'missed' : 'pending';
    return {
      date,
      status: total === 0 ? 'empty' : taken === total ? 'completed' : open,
      status_summary: { total, taken, pending, missed },
      schedule: doses.map((dose) => ({
        dose_id: dose.id,
        medication_name: dose.prescription.name,
        strength: dose.prescription.strength,
        dosage_quantity: dose.prescription.quantity,
        dosage_unit: dose.prescription.unit,
        scheduled_time: `${dose.time}:00`,
        status: dose.status,
        taken_late: isLate(dose),
        recorded_by: dose.log?.by || null,
      })),
    };
  };

  const writeRecord = (c: ClubContext, player: Person) => {
    const [year = 0, month = 0] = today(club).split('-').map(Number);
    const asked = { month: number(c.req.query('month')) ?? month, year: number(c.req.query('year')) ?? year };
    return c.json({
      player: {
        player_id: player.id,
        player_name: fullName(player),
        total_medications: takenBy(player.id).length,
        player_weight: player.weight ? `${player.weight} kg` : '',
        player_height: player.height ? `${player.height} cm` : '',
        player_age: ageOn(today(club), player.birthday),
        blood_type: bloodTypeOf(club, player.id),
      },
      medications: takenBy(player.id).map((one) => ({
        id: one.id,
        ...writePrescription(one),
        type_name: shownOne(c, medicationTypes, one.type)?.name ?? null,
        added_by: one.addedBy,
        is_active: one.active,
      })),
      calendar: { ...asked, days: datesOf(asked.year, asked.month).map((date) => writeDay(player, date)) },
      can_mark_dose_taken: mayMark(c, player.id),
    });
  };

  app.get('/medication/players/:id/detail/', (c) => {
    const player = playerOf(club, c.req.param('id'));
    const own = [player.id, player.parent].includes(c.get('me').id);
    if (!own && !c.get('may')('Medication - Player Details', 'Registered Players - Medical')) {
      refuse(403, 'You may not see this player.');
    }
    return writeRecord(c, player);
  });

  app.get('/medication/me/detail/', needs('My Medication (Player View)'), (c) => {
    const me = c.get('me');
    if (me.role !== roleId('Player')) {
      refuse(404, 'Your account is not linked to a player.', { code: 'no_linked_player_profile' });
    }
    return writeRecord(c, me);
  });

  app.post('/medication/doses/:id/mark-taken/', (c) => {
    const dose = found(doseOf(club, c.req.param('id')), 'dose');
    if (!mayMark(c, dose.prescription.player)) {
      refuse(403, 'You do not have permission to perform this action.');
    }
    const time = text(c.get('body').taken_time);
    if (!time && (dose.status === 'missed' || isOverdue(club, dose))) {
      refuse(400, 'Enter the time at which this dose was taken.', { code: 'dose_time_required' });
    }
    const log = { time: time || clockTime(club.now()), by: fullName(c.get('me')) };
    club.data(seedDoseLog).set(dose.id, log);
    return c.json({ message: 'The dose is marked.' });
  });

  app.patch('/medication/players/:id/blood-type/', needs('Medication - Edit'), (c) => {
    const type = text(c.get('body').blood_type);
    check({ blood_type: !bloodTypes.includes(type) && 'This is no blood type.' });
    club.data(seedBloodTypes).set(playerOf(club, c.req.param('id')).id, type);
    return c.json({ message: 'The blood type is saved.' });
  });
}
