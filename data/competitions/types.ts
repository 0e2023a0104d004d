import { asRecord, pickString } from '@/core/server/readers';

export const COMPETITION_TYPES = ['Championship', 'League', 'Camp'] as const;
export type CompetitionType = (typeof COMPETITION_TYPES)[number];

/** The server keeps them in two places, so an id alone names none. */
export type CompetitionSource = 'team' | 'event';

export interface CompetitionRef {
  source: CompetitionSource;
  id: string;
}

export const COMPETITION_STATUSES = ['DRAFT', 'SCHEDULED', 'ONGOING', 'COMPLETED', 'CANCELLED'] as const;
export type CompetitionStatus = (typeof COMPETITION_STATUSES)[number];

/** Where each status may lead. What is over stays as it is. */
export const STATUS_TRANSITIONS: Record<CompetitionStatus, readonly CompetitionStatus[]> = {
  DRAFT: ['SCHEDULED', 'CANCELLED'],
  SCHEDULED: ['ONGOING', 'COMPLETED', 'CANCELLED', 'DRAFT'],
  ONGOING: ['COMPLETED', 'CANCELLED'],
  COMPLETED: [],
  CANCELLED: ['SCHEDULED'],
};

/** Whether it takes place on the club's own courts. */
export type LocationScope = 'Internal' | 'External';

export const COMPETITION_CATEGORIES = ['Local', 'National', 'International'] as const;

const oneOf = <Value extends string>(values: readonly Value[], text: string) =>
  values.find((value) => value === text);

export const typeIn = (row: unknown) => oneOf(COMPETITION_TYPES, pickString(row, ['type']));
export const toType = (row: unknown): CompetitionType => typeIn(row) ?? 'Championship';

export const toSource = (row: unknown, asked: CompetitionSource = 'team'): CompetitionSource =>
  asRecord(row)?.source === 'event' ? 'event' : asked;

export const toStatus = (row: unknown): CompetitionStatus =>
  oneOf(COMPETITION_STATUSES, pickString(row, ['status', 'competition_status']).toUpperCase()) ?? 'DRAFT';

const SCOPES = ['Internal', 'External'] as const;

export const toScope = (text: string): LocationScope | null => oneOf(SCOPES, text) ?? null;

export const scopeOf = (row: unknown): LocationScope | null => {
  const written = pickString(row, ['location_type']).toLowerCase();
  return SCOPES.find((scope) => scope.toLowerCase() === written) ?? null;
};

/** The category is a word, or a record that has it as its name. */
export function categoryOf(row: unknown): string {
  const category = asRecord(row)?.category;
  return typeof category === 'string' ? category : pickString(category, ['name']);
}
