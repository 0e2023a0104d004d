import type { Translate } from '@/i18n/translator';

/** Clubs send "M", "male" or a word of their own, which stays. */
export function genderWord(gender: string, t: Translate): string {
  if (/^m(ale)?$/i.test(gender)) return t('athletes.form.male');
  return /^f(emale)?$/i.test(gender) ? t('athletes.form.female') : gender;
}

/** "132 cm" with its unit in the user's language. */
export const measureText = (measure: string, t: Translate): string =>
  measure.replace(/[a-z]+/gi, (unit) => t.code('kit.unit', unit));
