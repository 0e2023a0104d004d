export const ARABIC = /[\u0590-\u08FF\uFB1D-\uFDFF\uFE70-\uFEFC]/;
export const LATIN = /[A-Za-z\u00C0-\u024F]/;

/**
 * Keeps a piece to itself: in an Arabic line "500 mg" and "2 tablets" would otherwise exchange their figures. One that
 * mixes both scripts reads as the language does: by its first letter, the two sides of a match would change places. A
 * text that is in pieces already stays so; wrapped once more, it would run from the left.
 */
export function isolate(piece: string, language: string): string {
  if (/^\u2068.*\u2069$/s.test(piece)) return piece;
  const isMixed = ARABIC.test(piece) && LATIN.test(piece);
  const start = !isMixed ? '\u2068' : language === 'ar' ? '\u2067' : '\u2066';
  return `${start}${piece}\u2069`;
}
