import { asRecord, pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { numberIn } from '@/core/words/numbers';
import { textOf } from '@/data/shared/rows';

/** What the server calls a field, and what it is in a form. Codes that aren't here are texts. */
const FIELD_TYPE_ALIASES = {
  text_field: 'text',
  text: 'text',
  textarea: 'text',
  string: 'text',
  number: 'number',
  integer: 'number',
  decimal: 'number',
  date: 'date',
  datetime: 'date',
  yes_no: 'boolean',
  boolean: 'boolean',
  checkbox: 'boolean',
  single_choice: 'single_choice',
  select: 'single_choice',
  dropdown: 'single_choice',
  choice: 'single_choice',
  multi_selection: 'multi_selection',
  multi_select: 'multi_selection',
  multiple_choice: 'multi_selection',
  players_list: 'players_list',
  player_list: 'players_list',
  teams_list: 'teams_list',
  team_list: 'teams_list',
  file_attachment: 'file',
  file: 'file',
  repeating_section: 'repeating_section',
} as const;

export type WorkflowFieldType = (typeof FIELD_TYPE_ALIASES)[keyof typeof FIELD_TYPE_ALIASES];

const CHOICE_FIELD_TYPES: readonly WorkflowFieldType[] = [
  'single_choice',
  'multi_selection',
  'players_list',
  'teams_list',
];
export const isChoice = (type: WorkflowFieldType): boolean => CHOICE_FIELD_TYPES.includes(type);
export const isPeople = (type: WorkflowFieldType): boolean =>
  type === 'players_list' || type === 'teams_list';

export interface FieldOption {
  id: string;
  name: string;
  /** The club gives it no id: it is known by its name, and sent with its place. */
  place?: string;
}

/** A group of fields that is filled in as often as there is something to tell. */
export interface RepeatingSection {
  fields: WorkflowField[];
  minItems: number;
  /** 0 for no limit. */
  maxItems: number;
  itemLabel: string;
  addButtonText: string;
}

export interface WorkflowField {
  /** Its place, by which it is filled in: several fields may have one key. */
  id: string;
  key: string;
  label: string;
  /** As the server writes it, and gets it back. */
  apiType: string;
  type: WorkflowFieldType;
  required: boolean;
  options: FieldOption[];
  section: RepeatingSection | null;
}

/** What a stored request says to a field, as the club has it: it goes back so unless somebody answers anew. */
export interface StoredAnswer {
  row: unknown;
}

/** What has been filled in: a text, an answer, chosen ids, or the items of a section. */
export type GivenAnswer = string | boolean | string[] | FieldValues[];
export type FieldValue = GivenAnswer | StoredAnswer;
/** By the ids of their fields. */
export interface FieldValues {
  [id: string]: FieldValue | undefined;
}

export const typeOf = (apiType: string): WorkflowFieldType =>
  new Map<string, WorkflowFieldType>(Object.entries(FIELD_TYPE_ALIASES)).get(apiType.toLowerCase()) ?? 'text';

// Some clubs count their fields, or name them by a year.
export const keyOf = (row: unknown): string => pickId(row, ['field_Key', 'field_key', 'key'], '');
export const labelOf = (row: unknown): string => pickId(row, ['field_label', 'label', 'title', 'name'], '');
export const apiTypeOf = (row: unknown): string => pickString(row, ['field_type', 'type'], 'text_field');

/** A field has to be filled in until the server says otherwise. */
export function isRequired(row: unknown): boolean {
  const { is_required, required } = asRecord(row) ?? {};
  const flag = is_required ?? required;
  return flag === undefined || !!flag;
}

function toOption(entry: unknown, position: number): FieldOption {
  const text = textOf(entry);
  const name = text || pickId(entry, ['title', 'name', 'label', 'value'], '—');
  const id = text || pickId(entry, ['id', 'value', 'pk']);
  return id === null ? { id: name, name, place: String(position) } : { id, name };
}

const toSection = (data: unknown): RepeatingSection => ({
  fields: pickArray(data, ['fields']).map(parseField),
  minItems: pickNumber(data, ['min_items']),
  maxItems: pickNumber(data, ['max_items']),
  itemLabel: pickString(data, ['item_label']),
  addButtonText: pickString(data, ['add_button_text']),
});

export function parseField(row: unknown, position: number): WorkflowField {
  const apiType = apiTypeOf(row);
  const type = typeOf(apiType);
  const data = asRecord(row)?.field_data;
  return {
    id: String(position),
    key: keyOf(row) || `field_${position + 1}`,
    label: labelOf(row) || `Field ${position + 1}`,
    apiType,
    type,
    required: isRequired(row),
    options: isChoice(type) ? pickArray(data, []).map(toOption) : [],
    section: type === 'repeating_section' ? toSection(data) : null,
  };
}

export const blankValue = ({ type, section }: WorkflowField): GivenAnswer => {
  if (type === 'boolean') return false;
  if (section) return Array.from({ length: section.minItems }, () => blankValues(section.fields));
  return isChoice(type) ? [] : '';
};

export const blankValues = (fields: readonly WorkflowField[]): FieldValues =>
  Object.fromEntries(fields.map((field) => [field.id, blankValue(field)]));

export const itemsOf = (value: FieldValue | undefined): FieldValues[] =>
  Array.isArray(value) ? value.filter((item): item is FieldValues => typeof item === 'object') : [];
export const chosenIn = (value: FieldValue | undefined): string[] =>
  Array.isArray(value) ? value.filter((id): id is string => typeof id === 'string') : [];

export const isStored = (value: FieldValue | undefined): value is StoredAnswer =>
  typeof value === 'object' && !Array.isArray(value);

/** Whether a field that has to be filled in is. What has been stored without it can stay so. */
export function isFilled(field: WorkflowField, value: FieldValue | undefined): boolean {
  const { type, section } = field;
  if (type === 'boolean' || type === 'file' || isStored(value)) return true;
  if (isChoice(type)) return chosenIn(value).length > 0;
  if (type === 'number') return numberIn(value) !== null;
  if (!section) return typeof value === 'string' && value.trim() !== '';
  const items = itemsOf(value);
  return (
    items.length >= Math.max(section.minItems, 1) &&
    items.every((item) => section.fields.every((one) => !one.required || isFilled(one, item[one.id])))
  );
}
