import type { MutationMeta } from '@tanstack/react-query';

import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { PERSONA_DETAILS_KEY } from '@/data/users/hooks';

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
import type { Education, EmergencyContact, Owner } from './records';

export function usePersonaDetails(profileKey: string) {
  return useSessionQuery({
    queryKey: [PERSONA_DETAILS_KEY, profileKey],
    queryFn: () => getPersonaDetails(profileKey),
    enabled: profileKey !== '',
  });
}

/** Rows are edited where they stand. */
const useEdit = <Input>(write: (input: Input) => Promise<void>, heard?: MutationMeta['heard']) =>
  useWrite(write, { heard, refetches: [[PERSONA_DETAILS_KEY]], lasts: true });

const useRemoval = (remove: (id: string) => Promise<void>) => useEdit(remove, 'form.deleted');

export const useUpdateExperience = ({ personaId }: Owner) =>
  useEdit((years: number) => updateExperienceYears(personaId, years));

export const useUpdatePersonalInfo = ({ personaId }: Owner) =>
  useEdit((info: Partial<PersonalInfo>) => updatePersonalInfo(personaId, info));

/** What is saved in a list; a new row has no id yet. */
interface Saved<Input> {
  id?: string;
  input: Input;
}

/** What is changed of a row, or all of a new one. */
interface Edited<Input, Row> {
  before?: Row;
  input: Partial<Input>;
}

export const useSaveNamedRow = ({ personaId }: Owner, list: NamedList) =>
  useEdit(({ id, input }: Saved<string>) => saveNamedRow(list, personaId, input, id));

export const useDeleteNamedRow = (list: NamedList) => useRemoval((id) => deleteNamedRow(list, id));

export const useSaveEducation = ({ personaId }: Owner) =>
  useEdit(({ before, input }: Edited<EducationInput, Education>) => saveEducation(personaId, input, before));

export const useDeleteEducation = () => useRemoval(deleteEducation);

export const useSaveEmergencyContact = ({ personaId }: Owner) =>
  useEdit(({ before, input }: Edited<ContactInput, EmergencyContact>) =>
    saveEmergencyContact(personaId, input, before),
  );

export const useDeleteEmergencyContact = ({ personaId }: Owner) =>
  useRemoval((id) => deleteEmergencyContact(personaId, id));
