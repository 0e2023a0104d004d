/** The best first: in this order they are counted, shown and chosen. Servers write them so. */
export const MEDAL_TYPES = ['Gold', 'Silver', 'Bronze'] as const;
export type MedalType = (typeof MEDAL_TYPES)[number];
export type MedalCounts = Readonly<Record<MedalType, number>>;

export const emptyMedalCounts = (): Record<MedalType, number> => ({ Gold: 0, Silver: 0, Bronze: 0 });

/** A medal in the names of colours, of texts and of most figures. */
export type MedalKey = Lowercase<MedalType>;
export const MEDAL_KEYS = MEDAL_TYPES.map((medal) => medal.toLowerCase() as MedalKey);

export type PerMedal = Readonly<Record<MedalKey, number>>;

/** Something for each medal, such as how often it was won. */
export const perMedal = <Value>(valueOf: (medal: MedalKey) => Value): Record<MedalKey, Value> => ({
  gold: valueOf('gold'),
  silver: valueOf('silver'),
  bronze: valueOf('bronze'),
});

export const medalOfRank = (rank: number): MedalKey | undefined => MEDAL_KEYS[rank - 1];

/** The medal that a server names, in whatever letters. */
export const medalNamed = (name: string): MedalKey | undefined =>
  MEDAL_KEYS.find((medal) => medal === name.trim().toLowerCase());
