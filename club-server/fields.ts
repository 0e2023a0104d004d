/** Reads what callers send: JSON and form fields write the same value differently. */

export const text = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** A password has the blanks that its owner has typed. */
export const secret = (value: unknown) => (typeof value === 'string' && value) || null;

export const flag = (value: unknown) => value === true || value === 'true';

/** A number, or null for anything that names none. */
export function number(value: unknown): number | null {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : null;
}

/** A list from JSON, from JSON inside a text, or from a field that a form repeats. */
export function list(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  if (typeof value !== 'string' || !value) return [];
  if (!value.startsWith('[')) return [value];
  try {
    return JSON.parse(value);
  } catch {
    return [];
  }
}

export const numbers = (value: unknown) => list(value).flatMap((entry) => number(entry) ?? []);

export const texts = (value: unknown) => list(value).map(text).filter(Boolean);

/** Those of these fields that were sent. */
export const sentOf = <Name extends string>(body: Record<string, unknown>, ...names: Name[]) =>
  Object.fromEntries(names.filter((name) => name in body).map((name) => [name, body[name]])) as {
    [name in Name]?: unknown;
  };

/** A record in the fields of a form, as an edit leaves it: what isn't sent stays. */
export const edited = (body: Record<string, unknown>, stored: Record<string, unknown>) => ({
  ...stored,
  ...sentOf(body, ...Object.keys(stored)),
});

/** The records of a list, each with those of these fields that were sent. */
export const records = <Name extends string>(value: unknown, ...names: Name[]) =>
  list(value).map((one) => sentOf(Object(one), ...names));

const regions = new Intl.DisplayNames(['en'], { type: 'region' });

/** Forms send a country by its code when they know one. */
export const countryName = (value: unknown) =>
  /^[A-Z]{2}$/.test(text(value)) ? (regions.of(text(value)) ?? text(value)) : text(value);
