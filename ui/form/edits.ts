import type { Form } from './useFormValues';

export const isSame = (one: unknown, other: unknown): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** What tells the changes of an edit. */
export type Edited<Values extends object> = Pick<Form<Values>, 'isNew' | 'start' | 'values'>;

/** Whether fields still hold what is stored. A record can be saved with what it has always lacked, or had wrong. */
export const isKept = <Values extends object>(
  { isNew, start, values }: Edited<Values>,
  ...names: (keyof Values)[]
): boolean => !isNew && names.every((name) => isSame(values[name], start[name]));

/** One field, and with it those that ask for it or give it its meaning. */
type Field<Values> = readonly [keyof Values, ...(keyof Values)[]];

/**
 * Whether fields that a new record must have are filled in. One that stands in a list with others may stay empty only
 * while all of them are kept: `['unit', 'quantity']` asks for the unit of a stored dose once its quantity is changed.
 */
export const isGiven = <Values extends object>(
  form: Edited<Values>,
  ...names: (keyof Values | Field<Values>)[]
): boolean =>
  names.every((name) => {
    const [field, ...others] = (typeof name === 'object' ? name : [name]) as Field<Values>;
    return isFilled(form.values[field]) || isKept(form, field, ...others);
  });

const isFilled = (value: unknown): boolean =>
  typeof value === 'string' ? value.trim() !== '' : value instanceof Array ? value.length > 0 : value != null;

/**
 * What an edit sends: all that differs between what its form makes of the stored record and what it makes now. The rest
 * stays as the club has it, also what the app reads otherwise or not at all.
 *
 * @param sentAsOne What the club takes only as a whole, such as a start and its end. What is empty and untouched stays
 * out: it may be there, and unread.
 */
export function changesIn<Input extends object>(
  stored: Input,
  now: Input,
  sentAsOne: readonly (readonly (keyof Input & string)[])[],
): Partial<Input> {
  const isChanged = (name: keyof Input) => !isSame(stored[name], now[name]);
  const goes = (name: keyof Input & string) =>
    isChanged(name) ||
    (isFilled(now[name]) && sentAsOne.some((names) => names.includes(name) && names.some(isChanged)));
  const changed = (Object.keys(now) as (keyof Input & string)[]).filter(goes);
  return Object.fromEntries(changed.map((name) => [name, now[name]])) as Partial<Input>;
}
