import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { idOfName } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';

import { NO_ACCOUNT } from '../../form/AccountFields';
import type { AccountEntries } from '../../form/AccountFields';
import { NO_PHOTO } from '../../form/ProfilePhotoField';
import type { PhotoEntries } from '../../form/ProfilePhotoField';

/** What is asked of members and of their families alike. */
export interface FamilyEntries extends PhotoEntries, AccountEntries {
  name: string;
  sportIds: readonly string[];
  email: string;
  dialCode: string;
  /** The phone number without its dial code; empty for none. */
  number: string;
  gender: string;
  nationalId: string;
  address: string;
  /** Empty while it stays as it is. */
  professionId: string;
}

export type ChangeFamily = (changes: Partial<FamilyEntries>) => void;

export const NEW_PERSON: FamilyEntries = {
  ...NO_PHOTO,
  ...NO_ACCOUNT,
  name: '',
  sportIds: [],
  email: '',
  dialCode: DEFAULT_DIAL_CODE,
  number: '',
  gender: '',
  nationalId: '',
  address: '',
  professionId: '',
};

/** The club names a profession, and takes its id. One that can't be told isn't sent. */
export const idOfProfession = (
  name: string | undefined,
  professions: readonly NamedOption<number>[],
): number | null | undefined => (name ? idOfName(professions, name) : null);

/** What is saved of both in the same way. */
export function familyInput(entries: FamilyEntries) {
  return {
    name: entries.name.trim(),
    sportIds: entries.sportIds.map(Number),
    email: entries.email.trim(),
    shouldHaveAccount: entries.wantsAccount,
    userTypeId: Number(entries.roleId) || null,
    teamIds: [],
    playerIds: [],
    specialityId: null,
  };
}
