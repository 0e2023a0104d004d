/*
 * Builds teams and their members from answers that vary from club to club: a field may have
 * several names, and a sport, KPI or status may come as a record, a bare id or a plain name.
 * `toTeamDetail` reads the team and gives its staff to `toTeamPerson`, which reads the players of
 * a roster too. What is missing becomes empty text, an empty list or null, so that screens needn't
 * check for undefined. Ids are text throughout.
 */
import { asRecord, pickArray, pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { firstGiven, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { genderLabel } from './choices';
import type { AttendancePer } from './choices';

/** A player or one of the staff, as a member of a team. */
export interface TeamPerson extends RowId {
  name: string;
  /**
   * The first of `statuses`, or empty.
   */
  status: string;
  statuses: string[];
  /**
   * May be empty though `statuses` isn't, when the server gives names alone; the two needn't be of
   * equal length.
   */
  statusIds: string[];
  position: string;
  imageUrl: string | null;
  isCaptain: boolean;
}

export interface TeamDetail {
  id: string;
  name: string;
  sport: string;
  /**
   * Empty when the answer gives the sport by name only, as with the other ids of this kind.
   */
  sportId: string;
  classification: string;
  classificationId: string;
  branch: string;
  branchId: string;
  playersCount: number;
  imageUrl: string | null;
  coaches: TeamPerson[];
  kpis: NamedOption[];
  gender: string;
  attendancePer: AttendancePer | '';
  fromAge: string;
  toAge: string;
  location: string;
}

/**
 * `id` is what was asked for, and is used when the answer has none.
 */
export function toTeamDetail(id: string, answer: unknown): TeamDetail {
  // Looks inside a nested record: `sport: { id: 3 }` gives '3', and no record gives empty text.
  // For the sport the answer's own fields are tried next, so a bare `sport: 3` gives '3' too.
  const idOf = (key: string, ids: Keys = ['id']) => pickId(asRecord(answer)?.[key], ids, '');
  // 'per_session' becomes 'Session', other text such as 'daily' becomes 'Day', and empty text
  // stays empty, since nothing was said.
  const unit = pickString(answer, ['attend_per', 'attendance_per']);
  // An age may be text or a number. The number 0 counts as not given: 0 and 12 become '' and '12'.
  const age = (key: string) => pickString(answer, [key]) || String(pickNumber(answer, [key]) || '');
  return {
    id: pickId(answer, ['id', 'team_id', 'uuid'], id),
    name: pickString(answer, ['name', 'team_name', 'title'], '—'),
    sport: pickNamed(answer, ['sport', 'sport_name']),
    sportId: idOf('sport', ['id', 'sport_id', 'pk']) || pickId(answer, ['sport_id', 'sport'], ''),
    classification: pickNamed(answer, ['classification', 'classification_name']),
    classificationId: idOf('classification'),
    branch: pickNamed(answer, ['branch', 'branch_name']),
    branchId: idOf('branch'),
    playersCount: pickNumber(answer, ['players_count', 'members']),
    imageUrl: pickString(answer, ['icon_url', 'image_url', 'image', 'logo']) || null,
    coaches: pickArray(answer, ['coaches', 'coaches_list', 'staff']).map(toTeamPerson),
    kpis: toAssignedKpis(answer),
    gender: genderLabel(pickString(answer, ['gender'])),
    attendancePer: /session/i.test(unit) ? 'Session' : unit && 'Day',
    fromAge: age('from_age'),
    toAge: age('to_age'),
    location: pickString(answer, ['location']),
  };
}

/** Some teams name their KPIs by id only. */
function toAssignedKpis(answer: unknown): NamedOption[] {
  // 4 gives the id '4' with an empty name, and `{ kpi_id: 5, name: 'Speed' }` gives '5'. An entry
  // without an id is dropped, as it couldn't be sent back.
  return pickArray(answer, ['kpis', 'kpis_list', 'team_kpis', 'assigned_kpis', 'kpi_list'])
    .map((kpi) => ({
      id: idOrSelf(kpi, ['id', 'kpi_id', 'pk']),
      name: pickString(kpi, ['name', 'kpi_name', 'title']),
    }))
    .filter(({ id }) => id !== '');
}

/** Lists of ids and lists of records alike. */
const idOrSelf = (entry: unknown, ids: Keys) => (asRecord(entry) ? pickId(entry, ids, '') : textOf(entry));

/**
 * Used for the names and again for the ids, as one list may hold both.
 */
const STATUS_LIST_KEYS = ['status', 'statuses', 'status_list', 'player_statuses'];

/**
 * From `status: [{ id: 2, name: 'Injured' }]` come the name 'Injured' and the id '2'. From
 * `status: 'Fit'` comes a name without an id. Keeping just digits among the ids stops names in the
 * same lists from passing as ids.
 */
export function toTeamPerson(row: unknown, position: number): TeamPerson {
  const listed = pickArray(row, STATUS_LIST_KEYS)
    .map((entry) => (typeof entry === 'string' ? entry : pickString(entry, ['name', 'status', 'label'])))
    .filter(Boolean);
  // For a status that is plain text rather than a list. It counts only if the lists gave no name.
  const single = pickString(row, ['status', 'player_status', 'status_name']);
  const statuses = listed.length > 0 || !single ? listed : [single];
  return {
    ...rowId(row, ['id', 'player_id', 'user_id', 'coach_id', 'uuid'], position + 1),
    name: pickString(row, ['name', 'full_name', 'player_name', 'coach_name'], '—'),
    status: statuses[0] ?? '',
    statuses,
    // The same lists may hold names.
    statusIds: pickArray(row, ['status_ids', ...STATUS_LIST_KEYS])
      .map((entry) => idOrSelf(entry, ['id', 'status_id']))
      .filter((id) => /^\d+$/.test(id)),
    position: pickString(row, ['position', 'role', 'title', 'role_name']),
    imageUrl: pickString(row, ['icon_url', 'image_url', 'avatar_url', 'avatar', 'image']) || null,
    isCaptain: Boolean(firstGiven(row, ['is_captain', 'captain', 'is_team_captain', 'is_leader'])),
  };
}

/**
 * An id that is merely a place in the list would name somebody else to the server, so such people
 * are left out. No people at all gives an empty list.
 */
export const idsOf = (people: readonly TeamPerson[] = []): string[] =>
  people.filter(({ noId }) => !noId).map(({ id }) => id);
