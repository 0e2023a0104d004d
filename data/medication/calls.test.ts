/*
 * Drives the medication calls against a test club, looking both at the requests they send and at
 * what the club holds afterwards. Most tests change something and then read the player's detail
 * again, so the writing and the reading side are checked together. The refusals are checked
 * through the helpers that screens use to recognise them.
 */
import { startClub } from '@/club-server/testing';
import { ApiError } from '@/core/server/api';
import { testInClub } from '@/data/shared/testing';

import {
  bulkCreateMedications,
  createPlayerMedication,
  deletePlayerMedication,
  getMedicationOverview,
  getMedicationPlayerDetail,
  getMedicationPlayers,
  getMedicationTypes,
  getMyMedicationDetail,
  markDoseTaken,
  updateBloodType,
  updatePlayerMedication,
} from './calls';
import type { MedicationInput } from './calls';
import { isNoLinkedPlayerProfile, needsDoseTime } from './failures';

const { sentBy } = testInClub(startClub);
/**
 * Reads the record afresh at each call, so what it returns shows the writes made before it.
 */
const karim = () => getMedicationPlayerDetail('5', 3, 2026);
/**
 * The index counts from 0, so this is the eleventh day in the calendar for March 2026.
 */
const today = async () => (await karim()).calendar.days[10];

// A search of blanks and an empty status leave no trace in the address, and ' ka ' is trimmed to
// 'ka'.
test.each([
  [() => getMedicationPlayers({ search: '  ', status: '' }), '/players/'],
  [() => getMedicationPlayers({ search: ' ka ', status: 'active' }), '/players/?search=ka&status=active'],
  [() => getMedicationPlayerDetail('5', 3, 2026), '/players/5/detail/?month=3&year=2026'],
  [getMedicationOverview, '/overview/'],
  [getMedicationTypes, '/types/'],
])('%#', async (read, address) => {
  expect(await sentBy(read)).toEqual([[`GET /medication${address}`, {}]]);
});

/**
 * The blanks around some values are there to be trimmed; compare the payload below.
 */
const input: MedicationInput = {
  name: ' Zinc ',
  strength: '10 mg',
  dosageQuantity: ' 1.5 ',
  dosageUnit: 'pill',
  dosageTimes: ['08:00', '20:00'],
  frequency: 'daily',
  prescribedDate: '2026-03-04',
  expiryDate: null,
  instructions: '',
  sideEffects: ' None ',
  typeId: '3',
};
/**
 * Times are joined into one text, and both intervals are null because a frequency is sent without
 * keepsInterval.
 */
const payload = {
  name: 'Zinc',
  strength: '10 mg',
  dosage_quantity: '1.5',
  dosage_unit: 'pill',
  dosage_times: '08:00,20:00',
  frequency: 'daily',
  interval_hours: null,
  interval_days: null,
  prescribed_date: '2026-03-04',
  expiry_date: null,
  instructions: '',
  side_effects: 'None',
  type_id: '3',
};

test('a prescription comes, changes and goes; a type that isn’t sent stays', async () => {
  expect(await sentBy(() => createPlayerMedication('5', input))).toEqual([
    ['POST /medication/player-medications/', { player_id: '5', ...payload }],
  ]);
  const zinc = async () => (await karim()).medications.find(({ name }) => name === 'Zinc');
  const { id = '' } = (await zinc()) ?? {};
  // An undefined typeId vanishes when the body is made into JSON, which is why the type is still
  // 'Vitamin' afterwards. keepsInterval does the same for the intervals.
  const change = { ...input, strength: '20 mg', typeId: undefined, keepsInterval: true };
  const [sent] = await sentBy(() => updatePlayerMedication(id, change));
  expect(sent?.[1]).not.toHaveProperty('interval_days');
  expect(await zinc()).toMatchObject({
    strength: '20 mg',
    typeName: 'Vitamin',
    dosageTimes: ['08:00', '20:00'],
  });
  await deletePlayerMedication(id);
  expect(await zinc()).toBeUndefined();
});

// Player 5 gets Calcium first, so the group call meets one who has it, one who hasn't and an id
// that is no number.
test('a group: who has it already is left out', async () => {
  await createPlayerMedication('5', { ...input, name: 'Calcium' });
  const other = (await getMedicationPlayers())[1]?.id ?? '';
  const group = { ...input, name: 'Calcium' };
  let result: unknown;
  const sent = await sentBy(async () => (result = await bulkCreateMedications(['5', other, 'x'], group)));
  // The 'x' is left out before sending, and the ids go out as numbers.
  expect(sent[0]?.[1]).toMatchObject({
    player_ids: [5, Number(other)],
    medication_data: { name: 'Calcium' },
  });
  // One is skipped by the server and one was never sent: 1 + 3 - 2 = 2.
  expect(result).toEqual({ createdCount: 1, skippedCount: 2 });
});

test('a dose that is overdue wants its time, and is taken then', async () => {
  const [dose] = (await today())?.schedule ?? [];
  const id = dose?.doseId ?? '';
  expect(dose?.status).toBe('pending');
  // An empty time is sent as no time at all. The refusal is caught and kept as a value so that it
  // can be examined.
  const refusal = await markDoseTaken(id, '').catch((failure: unknown) => failure);
  expect(needsDoseTime(refusal)).toBe(true);
  expect(await sentBy(() => markDoseTaken(id, '09:45'))).toEqual([
    [`POST /medication/doses/${id}/mark-taken/`, { taken_time: '09:45' }],
  ]);
  // Read again from the server, since markDoseTaken itself returns nothing.
  expect((await today())?.schedule[0]).toMatchObject({ status: 'taken', takenLate: true });
});

test('a blood type', async () => {
  await updateBloodType('5', 'AB-');
  expect((await karim()).player).toMatchObject({ name: 'Karim Mansour', bloodType: 'AB-' });
});

test('an account without a player has no record', async () => {
  const refusal = await getMyMedicationDetail(3, 2026).catch((failure: unknown) => failure);
  expect(isNoLinkedPlayerProfile(refusal)).toBe(true);
  // The code is also found one level down, under data, but the same words as the message of a
  // plain Error don't count.
  expect(needsDoseTime(new ApiError('', 400, { data: { code: 'dose_time_required' } }))).toBe(true);
  expect(needsDoseTime(new Error('dose_time_required'))).toBe(false);
});
