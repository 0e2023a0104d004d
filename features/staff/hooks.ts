import type { MutationMeta, QueryKey } from '@tanstack/react-query';

import { ACCOUNT_PROFILE_KEY } from '@/core/account/hooks';
import { useSessionQuery, useWriteInList } from '@/data/shared/hooks';
import { PERSONA_DETAILS_KEY, SYSTEM_USERS_QUERY_KEY } from '@/data/users/hooks';

import {
  deleteEducation,
  deleteEmergencyContact,
  deleteNamedRow,
  getPersonaDetails,
  saveEducation,
  saveEmergencyContact,
  saveNamedRow,
  updateExperienceYears,
  updatePersonalInfo,
} from './calls';
import type { ContactInput, EducationInput, NamedList, PersonalInfo } from './calls';
import type { Owner } from './records';

export function usePersonaDetails(profileKey: string) {
  return useSessionQuery({
    queryKey: [PERSONA_DETAILS_KEY, profileKey],
    queryFn: () => getPersonaDetails(profileKey),
    enabled: profileKey !== '',
  });
}

/** Rows are edited where they stand. */
const useEdit = <Input>(
  { profileKey }: Owner,
  write: (input: Input) => Promise<void>,
  also: readonly QueryKey[] = [],
  heard?: MutationMeta['heard'],
) => useWriteInList(write, () => [[PERSONA_DETAILS_KEY, profileKey], ...also], heard);

const useRemoval = (owner: Owner, remove: (id: string) => Promise<void>) =>
  useEdit(owner, remove, [], 'form.deleted');

export const useUpdateExperience = (owner: Owner) =>
  useEdit(owner, (years: number) => updateExperienceYears(owner.personaId, years));

/** Lists of people show the phone number, and the profile may be the user's own. */
export const useUpdatePersonalInfo = (owner: Owner) =>
  useEdit(owner, (info: PersonalInfo) => updatePersonalInfo(owner.personaId, info), [
    SYSTEM_USERS_QUERY_KEY,
    [ACCOUNT_PROFILE_KEY],
  ]);

/** What is saved in a list; a new row has no id yet. */
interface Saved<Input> {
  id?: string;
  input: Input;
}

export const useSaveNamedRow = (owner: Owner, list: NamedList) =>
  useEdit(owner, ({ id, input }: Saved<string>) => saveNamedRow(list, owner.personaId, input, id));

export const useDeleteNamedRow = (owner: Owner, list: NamedList) =>
  useRemoval(owner, (id) => deleteNamedRow(list, id));

export const useSaveEducation = (owner: Owner) =>
  useEdit(owner, ({ id, input }: Saved<EducationInput>) => saveEducation(owner.personaId, input, id));

export const useDeleteEducation = (owner: Owner) => useRemoval(owner, deleteEducation);

export const useSaveEmergencyContact = (owner: Owner) =>
  useEdit(owner, ({ id, input }: Saved<ContactInput>) => saveEmergencyContact(owner.personaId, input, id));

export const useDeleteEmergencyContact = (owner: Owner) =>
  useRemoval(owner, (id) => deleteEmergencyContact(owner.personaId, id));
