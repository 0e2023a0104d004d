import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { personName, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export interface CoachWithTeams extends RowId {
  name: string;
  teams: NamedOption[];
}

export function toCoach(row: unknown, position: number): CoachWithTeams {
  return {
    ...rowId(row, ['id', 'user_id', 'player_user_id', 'pk'], position),
    name: personName(row),
    teams: pickArray(row, ['teams', 'teams_list', 'coach_teams', 'team_list'])
      .map(toTeam)
      .filter(({ id }) => id !== ''),
  };
}

/** Some coaches name their teams by id only. */
function toTeam(entry: unknown): NamedOption {
  const id = asRecord(entry) ? pickId(entry, ['id', 'team_id', 'pk', 'value'], '') : textOf(entry);
  return { id, name: pickString(entry, ['name', 'team_name', 'title', 'label', 'team'], `Team ${id}`) };
}
