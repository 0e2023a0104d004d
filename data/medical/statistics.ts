/*
 * Fetches the club's injury figures and brings them into one shape, whichever of several field
 * names the server uses. For each figure the names are listed by preference, and the hook caches
 * the result under the medical key.
 */
import { apiClient } from '@/core/server/api';
import { asRecord, pickId, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import { firstGiven } from '@/data/shared/rows';

/** Where most injuries happened. */
export interface TopEntry {
  name: string;
  count: number;
}

/** The club's injuries in figures. */
export interface MedicalStatistics {
  /**
   * Null when the server names no team, as with the sport and the year.
   */
  topTeam: TopEntry | null;
  topSport: TopEntry | null;
  topYear: TopEntry | null;
  totalInjuries: number;
  totalActive: number;
  critical: number;
  inTherapy: number;
  /** Days. */
  avgRecovery: number;
}

/** The head of every query about injuries and examinations. */
export const MEDICAL_KEY = ['medical'];

export function useMedicalStatistics() {
  return useSessionQuery({ queryKey: [...MEDICAL_KEY, 'statistics'], queryFn: getMedicalStatistics });
}

export async function getMedicalStatistics(): Promise<MedicalStatistics> {
  // The figures may lie inside an envelope, so it is taken off before any name is looked up.
  const answer = asRecord(unwrap(await apiClient('/stakeholders_dashboard/medical-reports/statistics/')));
  return {
    topTeam: toTopEntry(firstGiven(answer, ['top_team', 'most_injured_team'])),
    topSport: toTopEntry(firstGiven(answer, ['top_sport', 'most_injured_sport'])),
    topYear: toTopEntry(firstGiven(answer, ['top_year', 'peak_year'])),
    totalInjuries: pickNumber(answer, ['total_injuries', 'total', 'injuries_count']),
    totalActive: pickNumber(answer, ['total_active', 'active_injuries', 'active']),
    critical: pickNumber(answer, ['critical_cases', 'critical']),
    inTherapy: pickNumber(answer, ['in_therapy', 'physical_therapy', 'therapy']),
    avgRecovery: pickNumber(answer, ['avg_recovery', 'average_recovery_days', 'avg_recovery_days']),
  };
}

/**
 * Shared by team, sport and year, so an entry that has several of these is named by the earliest
 * in the list.
 */
const NAMES = ['name', 'team', 'team_name', 'sport', 'sport_name', 'year', 'label'];
const COUNTS = ['injury_count', 'count', 'injuries_count', 'total', 'value'];

/**
 * A year may come as a number, which pickString passes over, so pickId tries it next. Without a
 * name there is no entry, even if a count was sent; without a count the entry shows 0.
 */
function toTopEntry(value: unknown): TopEntry | null {
  const name = pickString(value, NAMES) || pickId(value, ['year'], '');
  return name ? { name, count: pickNumber(asRecord(value), COUNTS) } : null;
}
