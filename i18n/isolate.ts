/**
 * Keeps a piece to itself: in an Arabic line "500 mg" and "2 tablets" would otherwise exchange their figures. A text
 * that is in pieces already stays so; wrapped once more, it would run from the left.
 */
export const isolate = (piece: string): string =>
  /^\u2068.*\u2069$/s.test(piece) ? piece : `\u2068${piece}\u2069`;
