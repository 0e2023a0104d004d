import type { Club } from '../../club';
import { isDate } from '../../dates';
import { edited, number, numbers, text } from '../../fields';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { seedPrescriptions, type Prescription } from '../../seed/medication';
import { fullName, seedPeople } from '../../seed/people';
import { insert } from '../../table';
import { playerOf, writePrescription } from './medication';

/** What the medical staff prescribes. */
export function prescriptionCalls(app: ClubApp, club: Club) {
  const all = () => club.data(seedPrescriptions);

  const readPrescription = (body: Record<string, unknown>) => {
    const quantity = number(body.dosage_quantity);
    const times = text(body.dosage_times).split(',').filter(Boolean).sort();
    check({
      name: !text(body.name) && blank,
      dosage_quantity: !(quantity && quantity > 0) && 'Enter a number above 0.',
      dosage_times: !times.length && blank,
      prescribed_date: !isDate(text(body.prescribed_date)) && 'Enter a valid date.',
    });
    return {
      name: text(body.name),
      strength: text(body.strength),
      quantity: quantity ?? 1,
      unit: text(body.dosage_unit),
      times,
      frequency: text(body.frequency),
      from: text(body.prescribed_date),
      until: text(body.expiry_date) || null,
      instructions: text(body.instructions),
      sideEffects: text(body.side_effects),
      type: number(body.type_id),
    };
  };
  const prescribe = (c: ClubContext, player: number, body: Record<string, unknown>) =>
    insert<Prescription>(all(), {
      ...readPrescription(body),
      player,
      addedBy: fullName(c.get('me')),
      active: true,
    });

  app.post('/medication/player-medications/', needs('Medication - Add', 'Medication - Add Group'), (c) => {
    const body = c.get('body');
    const { id } = prescribe(c, playerOf(club, body.player_id).id, body);
    return c.json({ id }, 201);
  });

  app.post('/medication/player-medications/bulk/', needs('Medication - Add Group'), (c) => {
    const { player_ids, medication_data } = c.get('body');
    const body = Object(medication_data);
    const name = readPrescription(body).name;
    const ids = numbers(player_ids);
    const has = (id: number) =>
      [...all().values()].some((one) => one.player === id && one.active && one.name === name);
    const skipped = ids.filter(has);
    const failed = ids.filter((id) => !club.data(seedPeople).has(id));
    const others = ids.filter((id) => !skipped.includes(id) && !failed.includes(id));
    for (const id of others) prescribe(c, id, body);
    return c.json({
      created_count: others.length,
      skipped_players: skipped.map((player_id) => ({ player_id, reason: `Takes ${name} already.` })),
      failed_players: failed.map((player_id) => ({ player_id, reason: 'No such player.' })),
    });
  });

  const prescriptionOf = (c: ClubContext) => found(all().get(Number(c.req.param('id'))), 'prescription');

  app.patch('/medication/player-medications/:id/', needs('Medication - Edit'), (c) => {
    const one = prescriptionOf(c);
    Object.assign(
      one,
      readPrescription(edited(c.get('body'), { ...writePrescription(one), type_id: one.type })),
    );
    return c.json({ id: one.id });
  });

  app.delete('/medication/player-medications/:id/', needs('Medication - Delete'), (c) => {
    all().delete(prescriptionOf(c).id);
    return c.json({ message: 'The prescription is deleted.' });
  });
}
