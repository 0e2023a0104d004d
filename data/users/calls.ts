import { updateProfile } from '@/core/account/calls';
import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { asRecord, unwrap } from '@/core/server/readers';
import { getClubPlayers, getTeamsBySport } from '@/data/lookups/calls';
import { addPlayer } from '@/data/player-profile/calls';
import { appendGiven, listText } from '@/data/shared/forms';
import { idOfName } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { existingPage, readPage } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { idSent } from '@/data/shared/rows';
import { getSportsList } from '@/data/sports/calls';

import { toRoleStats, toSystemUser, toUserFormValues } from './records';
import type {
  Mention,
  NewUserInput,
  SystemUserFilters,
  SystemUsersPage,
  UserFormValues,
  UserInput,
} from './records';

export const getSystemUsers = (
  filters: SystemUserFilters = {},
  signal?: AbortSignal,
): Promise<SystemUsersPage> =>
  existingPage(filters.page ?? 1, (page) => readSystemUsers({ size: 10, ...filters, page }, signal));

async function readSystemUsers(
  filters: SystemUserFilters & { page: number; size: number },
  signal?: AbortSignal,
): Promise<SystemUsersPage> {
  const { page, size, search, userType, sort, active, sports, teams, countries } = filters;
  const query = queryString(
    {
      page,
      page_size: size,
      search,
      user_type: userType,
      sort_by: sort,
      is_active: active,
      sports,
      teams,
      countries,
    },
    'bracketed',
  );
  const answer = await apiClient(`/stakeholders_dashboard/personas-list/${query}`, { signal });
  const { items, total } = readPage(answer, page, {
    keys: ['personas', 'users', 'results', 'data', 'items'],
    toRow: toSystemUser,
  });
  return { items, total, page, roleStats: toRoleStats(asRecord(unwrap(answer))?.personas_count) };
}

export async function getUserFormValues(id: string): Promise<UserFormValues> {
  const answer = await apiClient(path`/stakeholders_dashboard/personas-details/?id=${id}`);
  const stored = toUserFormValues(id, unwrap(answer));
  const sports = await withIds(stored.sports, getSportsList);
  const sportIds = sports.filter(({ noId }) => !noId).map(({ id }) => Number(id));
  const teams = await withIds(stored.teams, () => getTeamsBySport(sportIds));
  return { ...stored, sports, teams, players: await withIds(stored.players, getClubPlayers) };
}

/** Finds by their names those that came without an id. */
async function withIds(
  mentions: readonly Mention[],
  readAll: () => Promise<readonly (NamedOption<string | number> & { noId?: true })[]>,
): Promise<Mention[]> {
  if (!mentions.some(({ noId }) => noId)) return [...mentions];
  const all = (await readAll()).filter(({ noId }) => !noId);
  return mentions.map((mention) => {
    const id = mention.noId && idOfName(all, mention.name);
    return id === undefined ? mention : { id: String(id), name: mention.name };
  });
}

export async function addUser(input: NewUserInput): Promise<void> {
  await apiClient('/stakeholders_dashboard/add-user/', {
    method: 'POST',
    addsRecord: true,
    body: userForm(input),
  });
}

/** A player is more than an account. */
export async function addPlayerUser({ firstName, lastName, ...input }: NewUserInput): Promise<void> {
  await addPlayer({
    name: [firstName.trim(), lastName.trim()].filter(Boolean).join(' '),
    dateOfBirth: input.dateOfBirth ?? '',
    gender: input.gender ?? '',
    sportIds: [...input.sportIds],
    teamIds: [...input.teamIds],
    nationality: input.nationality,
    email: input.email,
    phone: input.phone,
    password: input.password,
    image: input.image,
    hasAccount: true,
    isClubMember: false,
    parentId: null,
    documents: [],
    biography: '',
    membershipId: '',
    nationalId: '',
    nationalIdExpiry: '',
    passportNumber: '',
    passportExpiry: '',
    weight: '',
    height: '',
  });
}

function userForm(input: NewUserInput): FormData {
  const form = new FormData();
  form.append('first_name', input.firstName);
  form.append('last_name', input.lastName);
  form.append('email', input.email);
  form.append('mobile', input.phone);
  appendGiven(form, { password: input.password });
  form.append('nationality', input.nationality);
  appendGiven(form, {
    user_type: input.roleName,
    sports: listText(input.sportIds),
    speciality: input.specialityId?.toString(),
    teams: listText(input.teamIds),
    players: listText(input.playerIds.map((id) => (Number.isFinite(Number(id)) ? Number(id) : id))),
    // As a new player's own form sends them.
    dob: input.dateOfBirth,
    gender: input.gender,
  });
  appendFile(form, 'image', input.image);
  return form;
}

export async function updateUser({ id, image, ...fields }: UserInput): Promise<void> {
  await updateProfile(id, { ...fields, avatar: image });
}

export function deactivateSystemUser(id: string): Promise<void> {
  return setSystemUserActive(id, false);
}

export function reactivateSystemUser(id: string): Promise<void> {
  return setSystemUserActive(id, true);
}

async function setSystemUserActive(id: string, active: boolean): Promise<void> {
  const body = JSON.stringify({ user_id: idSent(id), is_active: active });
  await apiClient('/user-generals/update-profile/', { method: 'PATCH', body });
}

const deletionOf = (id: string) => path`/stakeholders_dashboard/delete-user/${id}/`;

export async function deleteUser(id: string): Promise<void> {
  await apiClient(deletionOf(id), { method: 'DELETE' });
}

export async function deleteOwnAccount(id: string): Promise<void> {
  await apiClient(deletionOf(id), { method: 'DELETE', mustExist: true });
}
