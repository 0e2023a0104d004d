export type PluralCategory = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

function arabic(count: number): PluralCategory {
  if (count === 0) return 'zero';
  if (count === 1) return 'one';
  if (count === 2) return 'two';
  const rest = count % 100;
  if (rest >= 3 && rest <= 10) return 'few';
  return rest >= 11 && rest <= 99 ? 'many' : 'other';
}

/** The CLDR rules of our languages, since a phone's script engine may have none. */
export const pluralCategory = (language: string, count: number): PluralCategory => {
  if (language === 'ar') return arabic(count);
  return count === 1 ? 'one' : 'other';
};
