import { toDay, toDose } from './doses';
import { toDetail, toMedication, toPatient, toPlayerRow } from './records';

test.each([
  [{}, []],
  [{ dosage_times: ['08:00'] }, []],
  [{ dosage_times: '08:00, 20:00:00,' }, ['08:00', '20:00']],
])('the times of %j', (row, dosageTimes) => {
  expect(toMedication(row, 0)).toMatchObject({ dosageTimes, isActive: true });
});

test.each([
  [{ status: ' Complete ' }, 'completed'],
  [{ status: 'odd', status_summary: { total: '3' } }, 'pending'],
  [{ status: 'odd' }, 'empty'],
  [null, 'empty'],
])('the day %j', (row, status) => expect(toDay(row).status).toBe(status));

test.each([
  ['none', null],
  [' NONE ', null],
  ['', null],
  [' o+ ', 'o+'],
])('the blood type %j', (blood_type, bloodType) => {
  expect(toPatient({ blood_type, weight: 61, player_height: '172 cm', age: '15' })).toMatchObject({
    ...{ bloodType, weight: '61', height: '172 cm', age: null },
  });
});

test('what came without an id can’t be written', () => {
  expect(toDose({ status: 'skipped' }, 2)).toMatchObject({ doseId: 'dose-2', noId: true, status: 'pending' });
  expect(toPlayerRow({ name: 'A', sport_names: ['Judo', 3, null] }, 1)).toMatchObject({
    ...{ id: '1', noId: true, sports: ['Judo'], status: null },
  });
});

test.each([[null], ['nothing'], [{ can_mark_dose_taken: 'true' }], [{ can_mark_dose_taken: 1 }]])(
  'only a plain yes lets doses be marked: %j',
  (answer) => {
    expect(toDetail(answer)).toMatchObject({
      canMarkDoseTaken: false,
      medications: [],
      calendar: { days: [] },
    });
  },
);
