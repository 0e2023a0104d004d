import type { PickedFile } from '@/core/server/files';
import { pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export const DEPENDENT_RELATIONS = [
  'wife',
  'husband',
  'son',
  'daughter',
  'father',
  'mother',
  'brother',
  'sister',
  'other',
] as const;

interface DependentFields {
  name: string;
  /** In Arabic. */
  nameAr: string;
  /** One of `DEPENDENT_RELATIONS`, unless the server knows others. */
  relation: string;
  birthdate: string;
  /** Absent they stay: some came by their names alone. */
  sportIds?: readonly number[];
  nationalId: string;
  email: string;
  phone: string;
  gender: string;
  emergencyContact: string;
  emergencyPhone: string;
  address: string;
}

/** Somebody of the family, on the same membership. */
export interface Dependent extends DependentFields, RowId {
  avatarUrl: string;
  /** Absent when the server only names the profession. */
  professionId?: number;
  professionName: string;
}

/** The app account that somebody gets with the membership. */
export interface AccountInput {
  shouldHaveAccount: boolean;
  /** The account's role. */
  userTypeId: number | null;
  teamIds: readonly number[];
  playerIds: readonly number[];
  specialityId: number | null;
}

/** A new dependant has no id. */
export interface DependentInput extends DependentFields, AccountInput, Partial<RowId> {
  /** Null for none; absent it stays. */
  professionId?: number | null;
  professionName?: string;
  image: PickedFile | null;
}

export const EMPTY_DEPENDENT: DependentInput = {
  name: '',
  nameAr: '',
  relation: '',
  shouldHaveAccount: false,
  userTypeId: null,
  teamIds: [],
  playerIds: [],
  specialityId: null,
  birthdate: '',
  sportIds: [],
  nationalId: '',
  email: '',
  phone: '',
  gender: '',
  emergencyContact: '',
  emergencyPhone: '',
  address: '',
  professionId: null,
  image: null,
};

export function toDependent(row: unknown, position: number): Dependent {
  return {
    ...rowId(row, ['id'], position),
    name: pickString(row, ['name', 'full_name'], '—'),
    nameAr: pickString(row, ['name_ar']),
    relation: pickString(row, ['relation', 'relationship', 'type']),
    avatarUrl: pickString(row, ['image', 'image_url', 'icon_url']),
    sportIds: sportIdsOf(row),
    birthdate: pickDay(row, ['birthday_date', 'dob', 'birthdate']),
    nationalId: pickId(row, ['national_id'], ''),
    email: pickString(row, ['email']),
    phone: pickId(row, ['phone_number', 'phone'], ''),
    gender: pickString(row, ['gender']),
    emergencyContact: pickString(row, ['emergency_contact']),
    emergencyPhone: pickId(row, ['emergency_phone'], ''),
    address: pickString(row, ['address']),
    professionId: pickNumber(row, ['profession_id']) || undefined,
    professionName: pickString(row, ['profession_name', 'profession']),
  };
}

export const SPORT_KEYS = ['sport', 'sports'];

/** Undefined when one of the sports came without its id: a list without it would take it away. */
export function sportIdsOf(row: unknown): number[] | undefined {
  const ids = pickArray(row, SPORT_KEYS).map((sport) => pickNumber(sport, ['id']));
  return ids.every((id) => id > 0) ? ids : undefined;
}
