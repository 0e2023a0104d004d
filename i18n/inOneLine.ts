import { translator } from './translator';

/** Keeps a piece to itself: in an Arabic line "500 mg" and "2 tablets" would otherwise exchange their figures. */
const whole = (piece: string) => `\u2068${piece}\u2069`;

type Piece = string | false | null | undefined;
const wholes = (pieces: readonly Piece[]) =>
  pieces.filter((piece) => !!piece).map((piece) => whole(`${piece}`));

/** What there is to say, in one line. */
export const inOneLine = (pieces: readonly Piece[]): string => wholes(pieces).join(' · ');

/** What fits on a line of the narrowest column; a longer name without blanks would break inside a word. */
const UNBROKEN = 14;

/** Names one after the other, each in its own direction, and short ones unbroken. */
export const listed = (names: readonly Piece[]): string =>
  wholes(names.map((name) => (name && name.length <= UNBROKEN ? name.replaceAll(' ', '\u00A0') : name))).join(
    translator.t('form.comma'),
  );
