import type { PickedFile } from '@/core/server/files';
import { asRecord, pickArray, pickId, pickNamed, pickString } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { entryId, isActiveFlag, namesOf, namesOr, rowId, userName } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export interface SystemUser extends RowId {
  name: string;
  phone: string;
  role: string;
  sports: string[];
  teams: string[];
  active: boolean;
  avatarUrl: string;
}

export interface SystemUsersPage {
  items: SystemUser[];
  total: number;
  /** Counted from 1. */
  page: number;
  /** How many people have each role, by the role's name. */
  roleStats: Record<string, number>;
}

export interface SystemUserFilters {
  page?: number;
  search?: string;
  userType?: string;
  size?: number;
  sort?: string;
  active?: string;
  sports?: readonly string[];
  teams?: readonly string[];
  /** By their English names. */
  countries?: readonly string[];
}

/** What belongs to a user. The club may send it by its name only, and then it can't be sent back. */
export interface Mention extends NamedOption {
  noId?: true;
}

/** A user's stored record, as the form opens on it. */
export interface UserFormValues {
  id: string;
  roleName: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  nationality: string;
  avatarUrl: string;
  sports: Mention[];
  teams: Mention[];
  players: Mention[];
  specialityName: string;
}

interface UserFields {
  firstName: string;
  lastName: string;
  email: string;
  /** With its dial code. */
  phone: string;
  nationality: string;
  /** Null removes the photo; absent leaves it. */
  image?: PickedFile | null;
}

/** What some roles work with, and others don't have. */
export interface RoleFields {
  sportIds: readonly number[];
  teamIds: readonly number[];
  playerIds: readonly (string | number)[];
  specialityId: number | null;
}

/** What is absent stays as the server has it. */
export interface UserInput extends Partial<UserFields>, Partial<RoleFields> {
  id: string;
}

export interface NewUserInput extends UserFields, RoleFields {
  roleName: string;
  password: string;
  /** These two are asked of players only. */
  dateOfBirth?: string;
  gender?: string;
}

export const PLAYER_ROLE = 'Player';

export function toSystemUser(row: unknown, position: number): SystemUser {
  return {
    ...rowId(row, ['id', 'user_id', 'pk', 'uuid'], position),
    name: userName(row),
    phone: pickId(row, ['phone', 'mobile', 'phone_number', 'contact_number'], ''),
    role: pickString(row, ['user_type', 'role', 'type_name', 'persona_type', 'user_type_name', 'role_name']),
    sports: namesOf(pickArray(row, ['sports', 'sports_list', 'sport'])),
    teams: namesOr(
      namesOf(pickArray(row, ['teams', 'teams_list', 'team'])),
      pickString(row, ['team', 'department']),
    ),
    active: isActiveFlag(row),
    avatarUrl: pickString(row, ['icon_url', 'avatar', 'image', 'profile_image', 'photo']),
  };
}

export function toRoleStats(counts: unknown): Record<string, number> {
  return Object.fromEntries(
    Object.entries(asRecord(counts) ?? {}).filter(
      (entry): entry is [string, number] => typeof entry[1] === 'number',
    ),
  );
}

export function toUserFormValues(id: string, answer: unknown): UserFormValues {
  const form = asRecord(answer)?.form;
  const main = asRecord(answer)?.main_info;
  const mentions = (key: string) => pickArray(form, [key]).flatMap(toMention);
  return {
    id,
    roleName: pickNamed(form, ['role_type']) || pickString(main, ['role']),
    firstName: pickString(form, ['first_name']),
    lastName: pickString(form, ['last_name']),
    email: pickString(main, ['email']),
    phone: pickId(form, ['phone']) ?? pickId(main, ['phone'], ''),
    nationality: pickString(form, ['nationality']),
    avatarUrl: pickString(form, ['profile_image']) || pickString(main, ['icon_url']),
    sports: mentions('sports'),
    teams: mentions('teams'),
    players: mentions('players'),
    specialityName: pickNamed(form, ['speciality']),
  };
}

function toMention(row: unknown, position: number): Mention[] {
  const id = entryId(row);
  const name = typeof row === 'string' ? row : pickString(row, ['name']);
  if (id !== null) return [{ id, name: name || '—' }];
  // No record has such an id.
  return name ? [{ id: `#${position}`, name, noId: true }] : [];
}
