/** What the register of accounts is narrowed to, beside the search and the role. */
export interface SystemUserFilter {
  /** By name; empty is the server's own order. */
  sort: 'asc' | 'desc' | '';
  active: 'true' | 'false' | '';
  sports: string[];
  teams: string[];
  /** By their English names. */
  countries: string[];
}

export const EMPTY_SYSTEM_USER_FILTER: SystemUserFilter = {
  sort: '',
  active: '',
  sports: [],
  teams: [],
  countries: [],
};

/** The fields of the filter panel that are in use. */
export const systemUserFilterCount = (filter: SystemUserFilter): number =>
  Object.values(filter).filter(({ length }) => length > 0).length;
