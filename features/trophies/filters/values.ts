import type { IsoDate } from '@/core/dates/dateValues';
import type { MedalType } from '@/core/words/medals';

/** What the medals are narrowed to. The map asks only for some of it. */
export interface TrophyFilterValues {
  search: string;
  /** Their ids. */
  sports: readonly string[];
  medals: readonly MedalType[];
  fromDate: IsoDate;
  toDate: IsoDate;
  /** Counts while there is no date. */
  timePeriod: 'all_time' | 'last_12_months';
  /** Where the medals were won, and where the athletes come from: by their English names. */
  countries: readonly string[];
  nationalities: readonly string[];
  gender: 'M' | 'F' | null;
  holder: 'individual' | 'team' | null;
}

export const EMPTY_TROPHY_FILTERS: TrophyFilterValues = {
  search: '',
  sports: [],
  medals: [],
  fromDate: '',
  toDate: '',
  timePeriod: 'all_time',
  countries: [],
  nationalities: [],
  gender: null,
  holder: null,
};

export const hasDates = ({ fromDate, toDate }: TrophyFilterValues) => fromDate !== '' || toDate !== '';

/** Dates and period are one filter. */
export const activeFilterCount = (filters: TrophyFilterValues): number =>
  [
    filters.search.trim() !== '',
    filters.sports.length > 0,
    filters.medals.length > 0,
    filters.holder !== null,
    hasDates(filters) || filters.timePeriod !== EMPTY_TROPHY_FILTERS.timePeriod,
    filters.countries.length > 0,
    filters.nationalities.length > 0,
    filters.gender !== null,
  ].filter(Boolean).length;
