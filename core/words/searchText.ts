import { westernDigits } from '@/core/words/digits';

const DROPPED = /[\u0300-\u036f\u0610-\u061a\u0621\u0640\u064b-\u065f\u0670\u06d6-\u06ed]/g;
/** Words that names begin with, each with what parts it from the next. */
const BEGINNINGS = /(^|[^a-z\u0600-\u06ff])((?:(?:عبد|ابو|abd|abdel|abdul|abu|al|el)[ -]+)+)/g;

/**
 * A text as searches compare it. Whoever types in a hurry leaves out accents, hamzas and vowel marks, and writes the
 * last ى and ة of a word as it comes; digits may be those of either language. عبد الرحمن is عبدالرحمن too, and El-Sayed
 * Elsayed: only such words are joined to the next, or "Samira" would find Samir Ahmed.
 */
export const comparable = (text: string): string =>
  westernDigits(text)
    .normalize('NFKD')
    .replace(DROPPED, '')
    .replaceAll('ٱ', 'ا')
    .replaceAll('ى', 'ي')
    .replaceAll('ة', 'ه')
    .toLowerCase()
    .replace(BEGINNINGS, (_found, before: string, words: string) => before + words.replace(/[ -]/g, ''));
