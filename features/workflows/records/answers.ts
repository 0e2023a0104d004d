import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import { firstGiven, textOf } from '@/data/shared/rows';
import { inOneLine, listed } from '@/i18n/inOneLine';

import { blankValue, chosenIn, isChoice, isPeople, isStored, itemsOf, keyOf, labelOf } from './fields';
import type { FieldOption, FieldValue, FieldValues, GivenAnswer, WorkflowField } from './fields';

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
  const name = pickId(record, ['title', 'name', 'label', 'value']);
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
const isItem = (item: unknown) => Array.isArray(asRecord(item)?.fields);
const partsOf = (item: unknown) => pickArray(item, ['fields']).map(toTeamRequestField);

function choiceIn(answer: unknown): FieldOption {
  const id = textOf(answer) || pickId(answer, ['id', 'value', 'pk'], '');
  const name = pickId(answer, ['title', 'name', 'label', 'value'], id);
  return { id: id || name, name };
}

/** The option that was chosen. Of players and teams two may bear one name, so they are known by their ids. */
function optionFor({ type, options }: WorkflowField, { id, name }: FieldOption): FieldOption | undefined {
  const isNamed = id === name || !isPeople(type);
  return (
    options.find((option) => option.id === id) ??
    options.find((option) => option.name === name && (isNamed || option.place))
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

/**
 * What a form holds of a stored request.
 *
 * @param isOwn Whether the request was filed with this template. To another one its answers are given anew.
 */
export const storedValues = (
  fields: readonly WorkflowField[],
  answers: readonly TeamRequestField[],
  isOwn: boolean,
): FieldValues =>
  Object.fromEntries(
    fields.map((field, place) => [field.id, storedValue(field, answerTo(field, place, answers), isOwn)]),
  );

function storedValue(field: WorkflowField, said: TeamRequestField | undefined, isOwn: boolean): FieldValue {
  const { section } = field;
  const items = listOf(said?.answer);
  if (section && items[0] && items.every(isItem)) {
    return items.map((item) => storedValues(section.fields, partsOf(item), isOwn));
  }
  // Whoever wasn't asked yet says no, as in a new request.
  if (!said && field.type === 'boolean') return false;
  const stored = { row: said?.row };
  return isOwn ? stored : (givenIn(field, stored) ?? blankValue(field));
}

/** What a field shows: of a stored answer as much as the app can read. */
export function givenIn(field: WorkflowField, value: FieldValue | undefined): GivenAnswer | undefined {
  if (!isStored(value)) return value;
  const { type, section } = field;
  if (section || type === 'file') return undefined;
  const given = listOf(answerIn(value.row));
  if (isChoice(type)) return given.flatMap((one) => optionFor(field, choiceIn(one))?.id ?? []);
  const text = given.map((one) => displayFieldValue(one, (words) => words)).filter(Boolean);
  if (type !== 'boolean') return text.join(', ');
  return /^(yes|true|1)$/i.test(text.join()) || (/^(no|false|0)$/i.test(text.join()) ? false : undefined);
}

interface Sent {
  field_data: unknown;
  value: unknown;
}

/** What a field says to the server: once as data, and once as the one value that it stands for. */
function answerOf(field: WorkflowField, answer: GivenAnswer | undefined): Sent {
  const { type, options, section } = field;
  if (type === 'file') return { field_data: [], value: '' };
  if (section) {
    const items = itemsOf(answer).map((item) => ({
      fields: section.fields.map((one) => serializeField(one, item[one.id])),
    }));
    return { field_data: items, value: items };
  }
  if (isChoice(type)) {
    const chosen = chosenIn(answer).map((id) => {
      const { name = '', place = id } = options.find((option) => option.id === id) ?? {};
      return { id: place, [isPeople(type) ? 'name' : 'title']: name };
    });
    return { field_data: chosen, value: type === 'single_choice' ? (chosen[0] ?? null) : chosen };
  }
  const text =
    typeof answer === 'boolean' ? (answer ? 'Yes' : 'No') : typeof answer === 'string' ? answer : '';
  return { field_data: [text], value: text };
}

export function serializeField(field: WorkflowField, value: FieldValue | undefined) {
  const answer = answerOf(field, givenIn(field, value));
  const { field_data = answer.field_data, value: single = answer.value } =
    (isStored(value) && asRecord(value.row)) || {};
  return {
    field_Key: field.key,
    field_label: field.label,
    field_type: field.apiType,
    is_required: field.required,
    field_data,
    value: single,
  };
}
