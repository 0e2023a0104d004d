import type { Court } from '@/data/courts/records';

const distinct = (names: string[]) => [...new Set(names)].sort();

export const allSports = (courts: readonly Court[]): string[] =>
  distinct(courts.flatMap(({ sports }) => sports));

export const allBranches = (courts: readonly Court[]): string[] =>
  distinct(courts.map(({ branch }) => branch).filter(Boolean));
