import { asRecord, pickArray, pickString, unwrap } from '@/core/server/readers';
import { toScope, toType, typeIn } from '@/data/competitions/types';
import type { CompetitionType, LocationScope } from '@/data/competitions/types';

const FLAGS = {
  canAssignPlayers: 'can_assign_players',
  canAssignCoaches: 'can_assign_coaches',
  hasKpis: 'has_kpis',
  hasCalendar: 'has_calendar',
  hasMediaGallery: 'has_media_gallery',
  hasCategory: 'has_category',
  hasAgeRange: 'has_age_range',
  hasGender: 'has_gender',
  hasAttendance: 'has_attendance',
  hasTimeWindow: 'has_time_window',
  hasMatches: 'has_matches',
  hasPodium: 'has_podium',
  hasVenue: 'has_venue',
  hasCountry: 'has_country',
  hasScope: 'has_scope',
} as const;

type Flag = keyof typeof FLAGS;

/** What the server lets competitions of a type have. Screens and forms show nothing else. */
export interface CompetitionCapabilities extends Record<Flag, boolean> {
  type: CompetitionType;
  /** Where all of its kind take place, when that can't be chosen. */
  fixedScope: LocationScope | null;
}

export function toCapabilities(row: unknown): CompetitionCapabilities {
  const record = asRecord(row);
  const flags = Object.entries(FLAGS).map(([flag, key]) => [flag, record?.[key] === true]);
  return {
    type: toType(row),
    fixedScope: toScope(pickString(row, ['fixed_scope'])),
    ...(Object.fromEntries(flags) as Record<Flag, boolean>),
  };
}

/** Types that the app doesn't know are left out. */
export const toAllCapabilities = (answer: unknown): CompetitionCapabilities[] =>
  pickArray(unwrap(answer), ['results']).filter(typeIn).map(toCapabilities);
