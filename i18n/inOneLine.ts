import { isMixed, isolate } from './isolate';
import { isRTLLanguage, translator } from './translator';

type Piece = string | false | null | undefined;
const wholes = (pieces: readonly Piece[]) =>
  pieces.filter((piece) => !!piece).map((piece) => isolate(`${piece}`, translator.language));

/** Between what is said in one line. Where that needs a second one, it never begins with the dot. */
export const DOT = '\u00A0· ';

/** What there is to say, in one line. */
export const inOneLine = (pieces: readonly Piece[], between = DOT): string => wholes(pieces).join(between);

/** The same for whoever hears it. */
export const spoken = (pieces: readonly Piece[]): string =>
  pieces.filter(Boolean).join(translator.t('form.comma'));

/** An invisible first letter, for what runs as the layout does whatever it begins with. */
const firstLetter = () => (isRTLLanguage(translator.language) ? '\u200F' : '\u200E');

/** A sentence of the club's, which may begin with a name of the other direction. */
export const said = (sentence: string): string => (isMixed(sentence) ? firstLetter() + sentence : sentence);

/** A notice. Whoever isn't here any more, but has gone on to something else, is told first what it is about. */
export function noticeOf(isHere: boolean, about: readonly Piece[], text: string): string {
  const line = isHere ? '' : inOneLine(about);
  // A browser passes over the pieces, and would let their line run from the left.
  return line ? `${firstLetter()}${line}\n${text}` : text;
}

/** What fits on a line of the narrowest column; a longer name without blanks would break inside a word. */
const UNBROKEN = 14;

/** Names one after the other, each in its own direction, and short ones unbroken. */
export const listed = (names: readonly Piece[]): string =>
  wholes(names.map((name) => (name && name.length <= UNBROKEN ? name.replaceAll(' ', '\u00A0') : name))).join(
    translator.t('form.comma'),
  );
