/** What a parameter of an address may be: the text as the screen gets it, or an empty one. */
export type Form<Value extends string = string> = (text: string) => Value | '';

const like =
  (pattern: RegExp): Form =>
  (text) =>
    pattern.test(text) ? text : '';

export const id = like(/^\d{1,18}$/);
export const day = like(/^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/);

/** What people have written: a name, a number to call. */
export const words: Form = (text) => text.replace(/\s+/g, ' ').trim().slice(0, 100);

export const oneOf =
  <const Value extends string>(...values: Value[]): Form<Value> =>
  (text) =>
    values.find((value) => value === text) ?? '';

/** A text of any length that an address still bears. */
export const prose: Form = (text) => text.slice(0, 20_000);

export const webAddress = like(/^https?:\/\/\S+$/i);
