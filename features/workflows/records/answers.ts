import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import { firstGiven, textOf } from '@/data/shared/rows';
import { inOneLine, listed } from '@/i18n/inOneLine';

import { blankValue, isChoice, keyOf, labelOf } from './fields';
import type { FieldValue, FieldValues, WorkflowField } from './fields';

/** What a request says to one field, as the server keeps it. */
export interface TeamRequestField {
  key: string;
  label: string;
  answer: unknown;
  row: unknown;
}

const answerIn = (row: unknown): unknown => firstGiven(row, ['field_data', 'value', 'answer']);

export const toTeamRequestField = (row: unknown, place: number): TeamRequestField => ({
  key: keyOf(row) || `field_${place + 1}`,
  label: labelOf(row) || `Field ${place + 1}`,
  answer: answerIn(row),
  row,
});

/** An answer in one line; `write` puts its texts into the user's language. */
export function displayFieldValue(answer: unknown, write: (text: string) => string): string {
  if (typeof answer === 'boolean') return write(answer ? 'Yes' : 'No');
  if (Array.isArray(answer)) return listed(answer.map((one) => displayFieldValue(one, write)));
  const record = asRecord(answer);
  if (!record) return write(textOf(answer));
  const name = pickString(record, ['title', 'name', 'label', 'value']);
  if (name) return write(name);
  return inOneLine(
    pickArray(record, ['fields']).map((row) => {
      const label = pickString(row, ['field_label', 'label']);
      const words = displayFieldValue(answerIn(row), write);
      return label && words ? `${label}: ${words}` : words;
    }),
  );
}

/** What a form holds of a request that is changed. */
export const storedValues = (
  fields: readonly WorkflowField[],
  answers: readonly TeamRequestField[],
): FieldValues =>
  Object.fromEntries(
    fields.map((field, place) => {
      // Where several have one key, each keeps to its place.
      const inOrder = [...answers.slice(place), ...answers];
      const stored =
        inOrder.find(({ key }) => key === field.key) ?? inOrder.find(({ label }) => label === field.label);
      return [field.id, stored ? storedValue(field, stored) : blankValue(field)];
    }),
  );

function storedValue(
  { type, section, options }: WorkflowField,
  { answer, row }: TeamRequestField,
): FieldValue {
  if (type === 'file') {
    const { field_data = [], value = '' } = asRecord(row) ?? {};
    return { field_data, value };
  }
  const given = Array.isArray(answer) ? (answer as unknown[]) : [answer];
  if (section) {
    return given
      .filter((item) => asRecord(item))
      .map((item) => storedValues(section.fields, pickArray(item, ['fields']).map(toTeamRequestField)));
  }
  if (isChoice(type)) {
    return given.flatMap((one) => {
      const id = textOf(one) || pickId(one, ['id', 'value', 'pk'], '');
      const name = pickString(one, ['title', 'name', 'label', 'value'], id);
      return (
        (options.find((option) => option.id === id) ?? options.find((option) => option.name === name))?.id ??
        []
      );
    });
  }
  const [first] = given;
  return type === 'boolean' ? first === true || /^(yes|true)$/i.test(textOf(first)) : textOf(first);
}
