import { isMixed, isolate } from './isolate';
import { isRTLLanguage, translator } from './translator';

type Piece = string | false | null | undefined;
const wholes = (pieces: readonly Piece[]) =>
  pieces.filter((piece) => !!piece).map((piece) => isolate(`${piece}`, translator.language));

/** Between what is said in one line. Where that needs a second one, it never begins with the dot. */
export const DOT = '\u00A0· ';

/** What there is to say, in one line. */
export const inOneLine = (pieces: readonly Piece[], between = DOT): string => wholes(pieces).join(between);

/** A sentence of the club's. It runs as the layout does, also behind a name of the other direction. */
export const said = (sentence: string): string =>
  isMixed(sentence)
    ? `${isRTLLanguage(translator.language) ? '\u2067' : '\u2066'}${sentence}\u2069`
    : sentence;

/** The same for whoever hears it. */
export const spoken = (pieces: readonly Piece[]): string =>
  pieces.filter(Boolean).join(translator.t('form.comma'));

/** A notice. Whoever has gone on to something else meanwhile is told first what it is about. */
export function noticeOf(about: readonly Piece[], text: string): string {
  // A browser passes over the pieces, and would let their line run from the left.
  const start = translator.language === 'ar' ? '\u200F' : '\u200E';
  const line = inOneLine(about);
  return line ? `${start}${line}\n${text}` : text;
}

/** What fits on a line of the narrowest column; a longer name without blanks would break inside a word. */
const UNBROKEN = 14;

/** Names one after the other, each in its own direction, and short ones unbroken. */
export const listed = (names: readonly Piece[]): string =>
  wholes(names.map((name) => (name && name.length <= UNBROKEN ? name.replaceAll(' ', '\u00A0') : name))).join(
    translator.t('form.comma'),
  );
