import type { MatchFilter } from './calls';

/** The entry of each filter that takes it away. */
export const ALL = 'all';

/** What the user has chosen for each filter, empty until then. */
export interface MatchChoice {
  sportId: string;
  teamId: string;
  type: string;
  year: string | number;
  /** 1 to 12. */
  month: string | number;
}

export const ALL_MATCHES: MatchChoice = { sportId: '', teamId: '', type: '', year: '', month: '' };

export function toFilter(search: string, { sportId, teamId, type, year, month }: MatchChoice): MatchFilter {
  const asked = (chosen: string) => (chosen === ALL ? '' : chosen);
  const number = (chosen: string | number) => Number(asked(String(chosen))) || undefined;
  return {
    search: search.trim(),
    sport_id: asked(sportId),
    team_id: asked(teamId),
    type: asked(type),
    year: number(year),
    month: number(month),
  };
}
