import { locale } from './locale';

const made = new Map<string, Intl.DateTimeFormat>();

/** How the user's language writes a date. Building one takes longer than using it a hundred times. */
export function dateFormat(parts: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const key = locale() + JSON.stringify(parts);
  const format = made.get(key) ?? new Intl.DateTimeFormat(locale(), parts);
  made.set(key, format);
  return format;
}
