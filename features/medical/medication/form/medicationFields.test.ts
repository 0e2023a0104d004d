import { toMedication } from '@/data/medication/records';
import '@/i18n/testing';

import { fieldsOf, isComplete, toInput } from './medicationFields';

const stored = toMedication(
  {
    ...{ id: 4, name: 'Ibuprofen', strength: 400, dosage_quantity: 1.5, dosage_unit: 'tablet' },
    ...{ dosage_times: '08:00:00', frequency: 'daily', prescribed_date: '2026-03-04' },
  },
  0,
);

const edit = (changes: object) => {
  const start = fieldsOf(stored);
  return { isNew: false, start, values: { ...start, ...changes } };
};

test.each([
  ['1.5', true],
  ['0', false],
  ['.', false],
  ['', false],
])('a dose of "%s"', (quantity, isDose) => {
  expect(isComplete(edit({ quantity }))).toBe(isDose);
});

test.each([
  ['20:00', false],
  ['08:00', true],
])('a chosen time that isn’t among the doses must be added first: %s', (nextTime, isDone) => {
  expect(isComplete(edit({ nextTime }))).toBe(isDone);
});

test('what is taken every other day stays so while its frequency does', () => {
  const fields = fieldsOf(stored);
  expect(toInput(fields)).toMatchObject({ strength: '400', dosageTimes: ['08:00'], keepsInterval: true });
  expect(toInput({ ...fields, frequency: 'weekly' }).keepsInterval).toBe(false);
});
