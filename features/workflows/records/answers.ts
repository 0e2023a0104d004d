import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import { firstGiven, textOf } from '@/data/shared/rows';
import { inOneLine, listed } from '@/i18n/inOneLine';

import { blankValue, isChoice, keyOf, labelOf } from './fields';
import type { FieldOption, FieldValue, FieldValues, WorkflowField } from './fields';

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

/** What has been said to the field at a place. */
function answerTo({ key, label }: WorkflowField, place: number, answers: readonly TeamRequestField[]) {
  // Where several have one key, each keeps to its place.
  const inOrder = [...answers.slice(place), ...answers];
  return inOrder.find((one) => one.key === key) ?? inOrder.find((one) => one.label === label);
}

const listOf = (answer: unknown): unknown[] => (Array.isArray(answer) ? answer : [answer]);
const partsOf = (item: unknown) => pickArray(item, ['fields']).map(toTeamRequestField);

function choiceIn(answer: unknown): FieldOption {
  const id = textOf(answer) || pickId(answer, ['id', 'value', 'pk'], '');
  const name = pickString(answer, ['title', 'name', 'label', 'value'], id);
  return { id: id || name, name };
}

/** The option that was chosen. Of players and teams two may bear one name, so they are known by their ids. */
function optionFor({ type, options }: WorkflowField, { id, name }: FieldOption): FieldOption | undefined {
  const isNamed = id === name || (type !== 'players_list' && type !== 'teams_list');
  return (
    options.find((option) => option.id === id) ??
    (isNamed ? options.find((option) => option.name === name) : undefined)
  );
}

/** The fields of a request's template, with those of its choices that the template has stopped to offer since. */
export const withChosen = (
  fields: readonly WorkflowField[],
  answers: readonly TeamRequestField[],
): WorkflowField[] =>
  fields.map((field, place) => {
    const { type, section, options } = field;
    const given = listOf(answerTo(field, place, answers)?.answer);
    if (section) {
      const parts = given.reduce<WorkflowField[]>(
        (known, item) => withChosen(known, partsOf(item)),
        section.fields,
      );
      return { ...field, section: { ...section, fields: parts } };
    }
    if (!isChoice(type)) return field;
    const gone = given.map(choiceIn).filter((choice) => choice.id && !optionFor(field, choice));
    return { ...field, options: [...options, ...gone] };
  });

/** What a form holds of a request that is changed. */
export const storedValues = (
  fields: readonly WorkflowField[],
  answers: readonly TeamRequestField[],
): FieldValues =>
  Object.fromEntries(
    fields.map((field, place) => {
      const stored = answerTo(field, place, answers);
      return [field.id, stored ? storedValue(field, stored) : blankValue(field)];
    }),
  );

function storedValue(field: WorkflowField, { answer, row }: TeamRequestField): FieldValue {
  const { type, section } = field;
  if (type === 'file') {
    const { field_data = [], value = '' } = asRecord(row) ?? {};
    return { field_data, value };
  }
  const given = listOf(answer);
  if (section) {
    return given.filter((item) => asRecord(item)).map((item) => storedValues(section.fields, partsOf(item)));
  }
  if (isChoice(type)) return given.flatMap((one) => optionFor(field, choiceIn(one))?.id ?? []);
  const [first] = given;
  return type === 'boolean' ? first === true || /^(yes|true)$/i.test(textOf(first)) : textOf(first);
}
