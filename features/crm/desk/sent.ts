import type { RowId } from '@/data/shared/rows';
import { changesIn } from '@/shell/uiKit';
import type { Edited } from '@/shell/uiKit';

/** All fields of a new record, or those that were changed of a stored one. */
export interface Saved<Fields extends object = object> {
  id?: string;
  fields: Partial<Fields>;
}

export function sentOf<Values extends { stored?: RowId }, Fields extends object>(
  { isNew, start, values }: Edited<Values>,
  fieldsOf: (values: Values) => Fields,
  sentAsOne: readonly (readonly (keyof Fields & string)[])[],
): Saved<Fields> {
  const fields = fieldsOf(values);
  return {
    id: values.stored?.id,
    fields: isNew ? fields : changesIn(fieldsOf(start), fields, sentAsOne),
  };
}

/** How a form holds a number of which 0 means that there is none. */
export const amountText = (amount: number): string => (amount > 0 ? String(amount) : '');
