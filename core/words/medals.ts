import { capitalized } from './capitals';

/** The best first: in this order they are counted, shown and chosen. */
export const MEDALS = ['gold', 'silver', 'bronze'] as const;
export type Medal = (typeof MEDALS)[number];

/** Something for each medal, such as how often it was won. */
export type PerMedal<Value = number> = Readonly<Record<Medal, Value>>;

export const perMedal = <Value>(valueOf: (medal: Medal) => Value): Record<Medal, Value> => ({
  gold: valueOf('gold'),
  silver: valueOf('silver'),
  bronze: valueOf('bronze'),
});

export const medalOfRank = (rank: number): Medal | undefined => MEDALS[rank - 1];

/** The medal that a server names, in whatever letters. */
export const medalNamed = (name: string): Medal | undefined =>
  MEDALS.find((medal) => medal === name.trim().toLowerCase());

/** "Gold", as servers write it. */
export const writtenMedal = (medal: Medal): string => capitalized(medal);
