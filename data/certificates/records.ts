import { asRecord, pickId, pickNamed, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { firstGiven, mentionedPerson, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** A certificate in the club's list. */
export interface Certificate extends RowId {
  athlete: string;
  sport: string;
  type: string;
  category: string;
  dateAwarded: string;
  createdAt: string;
}

/** One certificate with all that is written on it. */
export interface CertificateDetail {
  id: string;
  athlete: string;
  sport: string;
  team: string;
  certificateType: string;
  category: string;
  description: string;
  dateAwarded: string;
  createdAt: string;
}

const IDS = ['id', 'certificate_id', 'pk'];
const AWARDED = ['date_certified', 'date_awarded', 'awarded_date'];

const athleteOf = (row: unknown, people: Keys) =>
  pickString(row, ['athlete_name', 'player_name', 'name']) || mentionedPerson(firstGiven(row, people)) || '—';

const categoryOf = (row: unknown) =>
  pickString(row, ['category_name', 'category']) || pickNamed(row, ['category']);

export const toCertificate = (row: unknown, position: number): Certificate => ({
  ...rowId(row, IDS, position),
  athlete: athleteOf(row, ['player', 'athlete']),
  sport: pickNamed(row, ['sport']) || pickString(row, ['sport_name']),
  type:
    pickString(row, ['certificate_type_name', 'certificate_type', 'choice']) ||
    pickNamed(row, ['certificate_type']),
  category: categoryOf(row),
  dateAwarded: pickDay(row, AWARDED),
  createdAt: pickDay(row, ['created_at', 'created', 'date_created']),
});

export const toCertificateDetail = (answer: unknown, id: string): CertificateDetail => {
  const row = asRecord(answer);
  return {
    id: pickId(row, IDS, id),
    athlete: athleteOf(row, ['player']),
    sport: pickString(row, ['sport_name']) || pickNamed(row, ['sport']),
    team: pickString(row, ['team_name']) || pickNamed(row, ['team']),
    certificateType:
      pickString(row, ['certificate_type_name', 'certificate_type']) || pickNamed(row, ['certificate_type']),
    category: categoryOf(row),
    description: pickString(row, ['achievement_description', 'description']),
    dateAwarded: pickDay(row, AWARDED),
    createdAt: pickDay(row, ['created_at', 'created']),
  };
};
