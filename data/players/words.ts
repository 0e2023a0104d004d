import type { Translate } from '@/i18n/translator';

/** Clubs send "M", "male" or a word of their own, which stays. */
export function genderWord(gender: string, t: Translate): string {
  if (/^m(ale)?$/i.test(gender)) return t('athletes.form.male');
  return /^f(emale)?$/i.test(gender) ? t('athletes.form.female') : gender;
}

/** "132 cm" with its unit in the user's language. */
export function measureText(measure: string, t: Translate): string {
  const [amount, unit] = measure.split(' ');
  return unit ? `${amount} ${t.code('kit.unit', unit)}` : measure;
}
