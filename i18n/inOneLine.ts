/**
 * What there is to say, in one line. Each piece keeps to itself: in an Arabic line "500 mg" and "2 tablets" would
 * otherwise exchange their figures.
 */
export const inOneLine = (pieces: readonly (string | false | null | undefined)[]): string =>
  pieces
    .filter(Boolean)
    .map((piece) => `\u2068${piece}\u2069`)
    .join(' · ');
