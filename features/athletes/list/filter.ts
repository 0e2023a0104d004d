/** What a list of people is narrowed to, beside the search. */
export interface PeopleFilter {
  sports: string[];
  teams: string[];
  /** By their English names. */
  countries: string[];
  branches: string[];
  starCategories: string[];
  gender: string | null;
  /** By name; null is the server's own order. */
  sortBy: 'asc' | 'desc' | null;
  isActive: boolean | null;
}

export const EMPTY_PEOPLE_FILTER: PeopleFilter = {
  sports: [],
  teams: [],
  countries: [],
  branches: [],
  starCategories: [],
  gender: null,
  sortBy: null,
  isActive: null,
};

/** The fields of the filter panel that are in use. */
export function activeFilterCount(filter: PeopleFilter): number {
  const { sports, teams, countries, branches, starCategories, isActive } = filter;
  const lists = [sports, teams, countries, branches, starCategories];
  return lists.filter((list) => list.length > 0).length + (isActive === null ? 0 : 1);
}
