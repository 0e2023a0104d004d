import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { codeSent } from '@/core/words/digits';
import type { NamedOption } from '@/data/shared/options';
import { isWrongPhone, joinPhone } from '@/shell/phone/splitPhone';

import type { DependentInput } from '../dependents';
import { familyInput, NEW_PERSON } from './family';
import type { FamilyEntries } from './family';

/** Somebody of the family who is being entered. */
export interface DependentEntries extends FamilyEntries {
  /** In Arabic. */
  nameAr: string;
  relation: string;
  birthdate: string;
  emergencyContact: string;
  emergencyDialCode: string;
  emergencyNumber: string;
}

export type ChangeDependent = (changes: Partial<DependentEntries>) => void;

export const NEW_DEPENDENT: DependentEntries = {
  ...NEW_PERSON,
  nameAr: '',
  relation: '',
  birthdate: '',
  emergencyContact: '',
  emergencyDialCode: DEFAULT_DIAL_CODE,
  emergencyNumber: '',
};

export const isBegun = (entries: DependentEntries): boolean =>
  JSON.stringify(entries) !== JSON.stringify(NEW_DEPENDENT);

export const hasBasics = ({ name, relation, birthdate, wantsAccount, roleId }: DependentEntries): boolean =>
  [name.trim(), relation, birthdate, !wantsAccount || roleId].every(Boolean);

export const hasWrongPhone = (entries: DependentEntries): boolean =>
  isWrongPhone(entries.dialCode, entries.number) ||
  isWrongPhone(entries.emergencyDialCode, entries.emergencyNumber);

export function dependentOf(
  entries: DependentEntries,
  professions: readonly NamedOption<number>[],
): DependentInput {
  const professionId = Number(entries.professionId) || null;
  return {
    ...familyInput(entries),
    nameAr: entries.nameAr.trim(),
    relation: entries.relation,
    birthdate: entries.birthdate,
    nationalId: codeSent(entries.nationalId),
    phone: joinPhone(entries.dialCode, entries.number),
    gender: entries.gender,
    emergencyContact: entries.emergencyContact.trim(),
    emergencyPhone: joinPhone(entries.emergencyDialCode, entries.emergencyNumber),
    address: entries.address.trim(),
    professionId,
    professionName: professions.find(({ id }) => id === professionId)?.name ?? '',
    image: entries.photo,
  };
}
