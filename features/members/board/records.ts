import type { PickedFile } from '@/core/server/files';
import { asRecord, pickArray, pickId, pickNamed, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { toNumberedOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { namesOf, namesOr, rowId, userName } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export interface BoardDirector extends RowId {
  name: string;
  title: string;
  focus: string;
  sports: string[];
  achievements: string[];
  phone: string;
  email: string;
  avatarUrl: string;
}

/** A director's stored record. */
export interface BoardDirectorFormValues {
  id: string;
  name: string;
  position: string;
  description: string;
  phone: string;
  email: string;
  achievements: string[];
  avatarUrl: string;
  hasSystemAccount: boolean;
  roleName: string;
  sports: NamedOption<number>[];
  teams: NamedOption<number>[];
  players: NamedOption<number>[];
  specialityName: string;
}

export interface BoardDirectorInput {
  name: string;
  position: string;
  description: string;
  /** With its dial code. */
  phone: string;
  email: string;
  sportIds: readonly number[];
  achievements: readonly string[];
  /** Null removes the photo; absent leaves it. */
  image?: PickedFile | null;
  createSystemAccount: boolean;
  /** The role of the system account. */
  userTypeId: number | null;
  password: string;
  teamIds: readonly number[];
  playerIds: readonly number[];
  specialityId: number | null;
}

/** What is changed, an account that the director had not so far included. */
export interface BoardDirectorUpdate extends Partial<BoardDirectorInput> {
  id: string;
}

export function toBoardDirector(row: unknown, position: number): BoardDirector {
  const names = (keys: Keys) => namesOf(pickArray(row, keys));
  return {
    ...rowId(row, ['id', 'pk', 'uuid'], position),
    name: userName(row),
    title: pickString(row, ['position', 'title', 'role', 'job_title']),
    focus: pickString(row, [
      'role_description',
      'focus',
      'responsibility',
      'description',
      'area',
      'focus_area',
    ]),
    sports: names(['sports_responsibility_list', 'sports', 'sports_list', 'sports_responsibility']),
    achievements: achievementsIn(row, ['key_achievements_list', 'achievements', 'key_achievements']),
    phone: contactOf(row, ['phone', 'mobile', 'phone_number', 'contact_number']),
    email: contactOf(row, ['email', 'contact_email', 'email_address', 'user_email', 'mail']),
    avatarUrl: pickString(row, ['member_image', 'image', 'icon_url', 'avatar', 'photo']),
  };
}

/** A director without contacts of their own has those of their account. */
function contactOf(row: unknown, keys: Keys): string {
  const record = asRecord(row);
  const places = [record, record?.user, record?.member, record?.profile, record?.account, record?.director];
  return places.map((place) => pickId(place, keys, '')).find(Boolean) ?? '';
}

/** Some clubs keep them as one text. */
const achievementsIn = (row: unknown, keys: Keys) =>
  namesOr(namesOf(pickArray(row, keys)), pickString(row, keys));

export function toBoardDirectorFormValues(id: string, answer: unknown): BoardDirectorFormValues {
  const options = (key: string) => toNumberedOptions(pickArray(answer, [key]));
  return {
    id,
    name: pickString(answer, ['full_name', 'name']),
    position: pickString(answer, ['position', 'title']),
    description: pickString(answer, ['role_description', 'description']),
    phone: pickId(answer, ['phone_number', 'phone'], ''),
    email: pickString(answer, ['email_address', 'email']),
    achievements: achievementsIn(answer, ['key_achievements_list', 'key_achievements']),
    avatarUrl: pickString(answer, ['member_image', 'image', 'icon_url']),
    hasSystemAccount: asRecord(answer)?.create_system_account === true,
    roleName: pickNamed(answer, ['user_type']),
    sports: options('sports'),
    teams: options('teams'),
    players: options('players'),
    specialityName: pickNamed(answer, ['speciality']),
  };
}
