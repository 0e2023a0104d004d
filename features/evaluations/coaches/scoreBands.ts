/** The limits between which an average lies, as they are sent. */
export const SCORE_BANDS = {
  strong: { score_min: 7, score_max: 10 },
  watch: { score_min: 5, score_max: 6.99 },
  weak: { score_min: 0, score_max: 4.99 },
} as const;

export type ScoreBand = keyof typeof SCORE_BANDS;
