// An invisible mark counts as a letter of its direction.
export const ARABIC = /[\u0590-\u08FF\uFB1D-\uFDFF\uFE70-\uFEFC\u200F]/;
export const LATIN = /[A-Za-z\u00C0-\u024F\u200E]/;
/** Digits and commas aren't letters: "٣ HIIT sessions" is English. */
const ARABIC_LETTER = new RegExp(`(?![\u060C\u0660-\u066C\u06F0-\u06F9])${ARABIC.source}`);

/**
 * Pieces in a row, or the two short sides of a match, which the club names in the reader's language. A full stop behind a
 * longer word ends a sentence, others are part of a name: "Old Town S.C." In "Squat 4 × 10" nobody plays.
 */
const LINE = /·|\u2069|^(?!.*[^\s.]{4}\.(\s|$))[^,:;!?،؛؟\n]{1,40} (vs\.?|×(?! \d)|ضد) [^,:;!?،؛؟\n]{1,40}$/;

export const isMixed = (words: string): boolean => ARABIC_LETTER.test(words) && LATIN.test(words);

/**
 * What somebody wrote in both languages runs by its first letter, as its field did. In a line the pieces keep the order
 * of the layout: "Ali Zaki ضد وليد فاروق" would otherwise change sides.
 */
export function isFromRight(words: string, isRTL: boolean): boolean {
  // Latin pieces too: from the left, a line that breaks behind a dot would begin with it for an Arabic reader.
  if (isRTL && /\u2069\s·/.test(words)) return true;
  if (!isMixed(words)) return words ? ARABIC.test(words) && !LATIN.test(words) : isRTL;
  return LINE.test(words) ? isRTL : words.search(ARABIC_LETTER) < words.search(LATIN);
}

/**
 * Keeps a piece to itself: in an Arabic line "500 mg" and "2 tablets" would otherwise exchange their figures. A text that
 * is in pieces already stays so; wrapped once more, it would run from the left.
 */
export function isolate(piece: string, language: string): string {
  if (/^\u2068.*\u2069$/s.test(piece)) return piece;
  const start = !isMixed(piece) ? '\u2068' : isFromRight(piece, language === 'ar') ? '\u2067' : '\u2066';
  return `${start}${piece}\u2069`;
}
