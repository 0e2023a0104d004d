/*
 * Binds the club's reads to session queries, with one fixed key for each. The keys are exported so
 * that other code can address the same cached answers.
 */
import { useSessionQuery } from '@/data/shared/hooks';

import { getAvailableTimezones, getClubConfiguration, getClubSettings } from './calls';

/**
 * Kept apart from the configuration key: both hold ClubSettings, but they come from different
 * addresses.
 */
export const CLUB_SETTINGS_QUERY_KEY = ['club-settings'];
export const CLUB_CONFIG_QUERY_KEY = ['club-configuration'];
export const TIMEZONES_QUERY_KEY = ['available-timezones'];

export function useClubSettings() {
  return useSessionQuery({ queryKey: CLUB_SETTINGS_QUERY_KEY, queryFn: getClubSettings });
}

export function useClubConfiguration() {
  return useSessionQuery({ queryKey: CLUB_CONFIG_QUERY_KEY, queryFn: getClubConfiguration });
}

export function useAvailableTimezones() {
  return useSessionQuery({ queryKey: TIMEZONES_QUERY_KEY, queryFn: getAvailableTimezones });
}
