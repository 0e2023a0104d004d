/** What a parameter of an address may be: the text as the screen gets it, or an empty one. */
export type Form<Value extends string = string> = (text: string) => Value | '';

const like =
  (pattern: RegExp): Form =>
  (text) =>
    pattern.test(text) ? text : '';

export const id = like(/^\d{1,18}$/);
/** Samples of a club without news have ids below zero. */
export const postId = like(/^-?\d{1,18}$/);
export const day = like(/^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/);
export const hour = like(/^([01]\d|2[0-3]):[0-5]\d$/);

/** What people have written: a name, a number to call. */
export const words: Form = (text) => text.replace(/\s+/g, ' ').trim().slice(0, 100);

export const oneOf =
  <const Value extends string>(...values: Value[]): Form<Value> =>
  (text) =>
    values.find((value) => value === text) ?? '';
