/*
 * Reads and writes teams, their players and their staff. Answers go through the readers in the
 * records, while writes send either JSON, for players, or a form, for the team itself. Some of
 * these writes replace what is stored, as with a player's statuses or a team's staff, so a caller
 * who changes one part has to read the rest first; `getPlayerStatus` does that for a player. The
 * writes resolve to nothing.
 */
import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { extractList, pickString, unwrap } from '@/core/server/readers';
import { appendThere } from '@/data/shared/forms';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { recordIn } from '@/data/shared/rows';

import { genderCode } from './choices';
import type { AttendancePer } from './choices';
import { toTeamDetail, toTeamPerson } from './records';
import type { TeamDetail, TeamPerson } from './records';

const TEAMS = '/stakeholders_dashboard/teams';

/**
 * What a team's form holds. Ids are text here; those of staff, classification and KPIs are left
 * out of the request unless they consist of digits.
 */
export interface TeamInput {
  name: string;
  sportId: string;
  /** The whole staff: whoever isn't named leaves the team. */
  coachIds: readonly string[];
  /** As `TEAM_GENDERS` name it. */
  gender: string;
  /**
   * Empty while it isn't known.
   */
  attendancePer: AttendancePer | '';
  fromAge: string;
  toAge: string;
  branchId: string;
  classificationId: string;
  trainingLocation: string;
  kpiIds: readonly string[];
  /**
   * Null sends no icon.
   */
  image: PickedFile | null;
}

/**
 * The id is handed on for an answer that doesn't carry its own.
 */
export async function getTeamDetail(id: string): Promise<TeamDetail> {
  return toTeamDetail(id, unwrap(await apiClient(path`/stakeholders_dashboard/teams/detail/${id}/`)));
}

export async function getTeamPlayers(teamId: string): Promise<TeamPerson[]> {
  const answer = await apiClient(path`/stakeholders_dashboard/teams/players-list/${teamId}/`);
  return extractList(answer, ['players', 'data', 'items']).map(toTeamPerson);
}

/**
 * The names are what `getPlayerStatus` matches when a roster lacks ids, so they have to be as the
 * server writes them.
 */
export async function getPlayerStatusList(): Promise<NamedOption[]> {
  const answer = await apiClient(`${TEAMS}/player-status-list/`);
  const rows = extractList(answer, ['statuses', 'player_statuses', 'results', 'data', 'items']);
  return toOptions(rows, ['id', 'status_id', 'pk'], (row) =>
    pickString(row, ['name', 'status', 'label', 'value']),
  );
}

export interface PlayerStatus {
  playerId: string;
  /** Absent for a player who is in no team. */
  teamId?: string | null;
  /**
   * The whole set, not just those that are added.
   */
  statusIds: readonly string[];
  isCaptain: boolean;
}

/** How a player stands in a team at this moment. A write has to carry all of it, since what it leaves out is gone. */
export async function getPlayerStatus(teamId: string, playerId: string): Promise<PlayerStatus> {
  // Read from the server at this moment, so the write that follows doesn't carry stale values.
  const player = recordIn(await getTeamPlayers(teamId), playerId);
  const { statuses, isCaptain } = player;
  // Some rosters name the statuses without their ids.
  const named = player.statusIds.length === 0 && statuses.length > 0;
  // The list is requested only if names have to be turned into ids. With 'Injured' under id '2', a
  // player whose `statuses` are ['Injured'] and whose `statusIds` are empty gets ['2'].
  const ids = new Map((named ? await getPlayerStatusList() : []).map(({ id, name }) => [name, id]));
  const statusIds = named ? statuses.flatMap((name) => ids.get(name) ?? []) : player.statusIds;
  return { teamId, playerId, statusIds, isCaptain };
}

/**
 * `JSON.stringify` leaves out what is undefined, so a null, empty or absent team gives a body
 * without `team_id`.
 */
export async function updatePlayerStatus(status: PlayerStatus): Promise<void> {
  const body = JSON.stringify({
    player_id: Number(status.playerId),
    team_id: status.teamId ? Number(status.teamId) : undefined,
    status_ids: status.statusIds.map(Number),
    is_captain: status.isCaptain,
  });
  await apiClient(`${TEAMS}/update-player-status/`, { method: 'PATCH', body });
}

/**
 * The field is `players_id` here, a list, but `player_id` where one is removed.
 */
export async function assignPlayersToTeam(teamId: string, playerIds: readonly string[]): Promise<void> {
  const body = JSON.stringify({ team_id: Number(teamId), players_id: playerIds.map(Number) });
  await apiClient(`${TEAMS}/assign-players-to-team/`, { method: 'POST', body });
}

/**
 * Removes one player, by a POST, though the address speaks of several.
 */
export async function removePlayerFromTeam(teamId: string, playerId: string): Promise<void> {
  const body = JSON.stringify({ team_id: Number(teamId), player_id: Number(playerId) });
  await apiClient(`${TEAMS}/remove-players-from-team/`, { method: 'POST', body });
}

/**
 * Doesn't return the new team or its id; these come from reading the teams of its sport.
 */
export async function addTeam(input: TeamInput): Promise<void> {
  await apiClient(`${TEAMS}/add-team/`, { method: 'POST', addsRecord: true, body: buildTeamForm(input) });
}

/**
 * Fields that aren't in `input` aren't sent. Staff are a special case: absent and empty `coachIds`
 * both send no `coach`, so emptying the staff takes `assignTeamStaff`.
 */
export async function updateTeam(id: string, input: Partial<TeamInput>): Promise<void> {
  await changeTeam(id, { method: 'PATCH', body: buildTeamForm(input) });
}

/** Takes the whole staff, as coaches whatever their role. */
export async function assignTeamStaff(teamId: string, staffIds: readonly string[]): Promise<void> {
  // The field is repeated for each person: ['5', '6'] makes two `coach` fields.
  const body = new FormData();
  // One empty field stands for nobody; without any the staff would stay.
  for (const id of staffIds.length > 0 ? staffIds : ['']) body.append('coach', id);
  await changeTeam(teamId, { method: 'PATCH', body });
}

export async function deleteTeam(id: string): Promise<void> {
  await changeTeam(id, { method: 'DELETE' });
}

/**
 * Updating and deleting share one address, and the method tells them apart.
 */
async function changeTeam(id: string, request: { method: string; body?: FormData }): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/teams/update-delete-team/${id}/`, request);
}

/**
 * The whole text has to be digits: '12' passes, while '', 'abc' and '-1' don't.
 */
const isNumber = (id: string) => /^[0-9]+$/.test(id);

/**
 * Serves adding and partial updates alike: an undefined value means that the field is left out.
 */
function buildTeamForm(input: Partial<TeamInput>): FormData {
  const { gender, classificationId = '', kpiIds } = input;
  const form = new FormData();
  appendThere(form, { name: input.name, sport: input.sportId });
  // Appended one by one, because the same field name has to occur once for each coach.
  input.coachIds?.filter(isNumber).forEach((id) => form.append('coach', id));
  // An absent gender is kept from `genderCode`, which would fail on undefined. 'Girls' goes as 'F'
  // and 'Session' as 'SESSION'. KPIs are one JSON text: ['3', 'x7'] gives '[3]' and an empty list
  // '[]', which differs from leaving the field out.
  appendThere(form, {
    gender: gender === undefined ? undefined : genderCode(gender),
    attend_per: input.attendancePer?.toUpperCase(),
    from_age: input.fromAge,
    to_age: input.toAge,
    branch: input.branchId,
    classification: isNumber(classificationId) ? classificationId : undefined,
    location: input.trainingLocation,
    kpis: kpiIds && JSON.stringify(kpiIds.filter(isNumber).map(Number)),
  });
  appendFile(form, 'icon', input.image);
  return form;
}
