// A browser moves things by itself, and the first screens need no more: the library's 150 modules wait for later ones.

/** The types know only the named curves; a browser reads any. */
export const cubicBezier = (...points: [number, number, number, number]) =>
  `cubic-bezier(${points.join(', ')})` as 'ease';

const isReduced = matchMedia('(prefers-reduced-motion: reduce)').matches;

export const useReducedMotion = (): boolean => isReduced;
