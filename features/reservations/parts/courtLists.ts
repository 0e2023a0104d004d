import type { Court } from '@/data/courts/records';

/** The sports of a court. */
export const sportsOf = ({ sport }: Court): string[] =>
  sport
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);

const distinct = (names: string[]) => [...new Set(names)].sort();

export const allSports = (courts: readonly Court[]): string[] => distinct(courts.flatMap(sportsOf));

export const allBranches = (courts: readonly Court[]): string[] =>
  distinct(courts.map(({ branch }) => branch).filter(Boolean));
