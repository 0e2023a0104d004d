import { asRecord, pickId, pickNamed, pickString } from '@/core/readers';
import { dayOf } from '@/data/players/readers';
import { personName } from '@/data/shared/rows';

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

export function toCertificateDetail(row: unknown, id: string): CertificateDetail {
  const player = asRecord(row)?.player;
  return {
    id: pickId(row, ['id', 'certificate_id', 'pk'], id),
    athlete:
      pickString(row, ['athlete_name', 'player_name', 'name']) ||
      (typeof player === 'string' && player ? player : personName(player)),
    sport: pickString(row, ['sport_name']) || pickNamed(row, ['sport']),
    team: pickString(row, ['team_name']) || pickNamed(row, ['team']),
    certificateType:
      pickString(row, ['certificate_type_name', 'certificate_type']) || pickNamed(row, ['certificate_type']),
    category: pickString(row, ['category_name', 'category']) || pickNamed(row, ['category']),
    description: pickString(row, ['achievement_description', 'description']),
    dateAwarded: dayOf(row, ['date_certified', 'date_awarded', 'awarded_date']),
    createdAt: dayOf(row, ['created_at', 'created']),
  };
}
