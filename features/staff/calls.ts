import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { unwrap } from '@/core/server/readers';
import { idSent, recordIn, withChanges } from '@/data/shared/rows';
import { translator } from '@/i18n/translator';

import { toPersonaDetails } from './records';
import type { Education, EmergencyContact, NamedRow, Owner, PersonaDetails } from './records';

export async function getPersonaDetails(profileKey: string): Promise<PersonaDetails | null> {
  const answer = await apiClient(path`/stakeholders_dashboard/personas-details/?id=${profileKey}`);
  return toPersonaDetails(profileKey, unwrap(answer));
}

/** For what is edited: as it is stored now. */
export async function getStoredProfile({ profileKey }: Owner): Promise<PersonaDetails> {
  const profile = await getPersonaDetails(profileKey);
  if (!profile) throw new Error(translator.t('failures.gone'));
  return profile;
}

async function send(method: 'POST' | 'PUT' | 'PATCH', address: string, body: object): Promise<void> {
  await apiClient(address, { method, addsRecord: method === 'POST', body: JSON.stringify(body) });
}

async function remove(address: string): Promise<void> {
  await apiClient(address, { method: 'DELETE' });
}

export const updateExperienceYears = (personaId: string, years: number) =>
  send('PATCH', '/user-generals/update-profile/', { user_id: idSent(personaId), experience_years: years });

/** As the server names the fields: the address is its `city`. */
export interface PersonalInfo {
  dob: string;
  country: string;
  city: string;
  email: string;
  mobile: string;
}

export const updatePersonalInfo = (personaId: string, info: Partial<PersonalInfo>) =>
  send('PATCH', '/user-generals/update-profile/', { user_id: idSent(personaId), ...info });

/** The lists whose rows are only names: where a new row is sent, and where the rows stand. */
const NAMED_LISTS = {
  specializations: { create: 'specializations/create', rows: 'skills' },
  courses: { create: 'courses', rows: 'courses' },
  qualifications: { create: 'qualifications', rows: 'qualifications' },
};

export type NamedList = keyof typeof NAMED_LISTS;

/** For what is edited: as it is stored now. */
export async function getNamedRow(owner: Owner, list: NamedList, id: string): Promise<NamedRow> {
  const profile = await getStoredProfile(owner);
  return recordIn(profile[list === 'courses' ? 'certifications' : list], id);
}

/** A new row has no id yet. */
export function saveNamedRow(list: NamedList, personaId: string, name: string, id?: string): Promise<void> {
  const { create, rows } = NAMED_LISTS[list];
  return id
    ? send('PUT', `/user-generals/${rows}${path`/${id}/`}`, { name })
    : send('POST', `/user-generals/${create}/`, { user: idSent(personaId), name });
}

export const deleteNamedRow = (list: NamedList, id: string) =>
  remove(`/user-generals/${NAMED_LISTS[list].rows}${path`/${id}/`}`);

export interface EducationInput {
  degree: string;
  university: string;
  year: number;
}

/** An edit is sent whole: what isn't changed goes back as it came. */
export function saveEducation(
  personaId: string,
  { degree, university, year }: Partial<EducationInput>,
  before?: Education,
): Promise<void> {
  // The server spells it so.
  const fields = { degree, universty: university, year };
  if (!before) return send('POST', '/user-generals/educations/', { user: idSent(personaId), ...fields });
  const { stored } = before;
  const held = { degree: stored.degree, universty: stored.university, year: stored.year };
  return send('PUT', path`/user-generals/educations/${before.id}/`, withChanges(held, fields));
}

export const deleteEducation = (id: string) => remove(path`/user-generals/educations/${id}/`);

export interface ContactInput {
  name: string;
  relationship: string;
  phone: string;
}

export function saveEmergencyContact(
  personaId: string,
  input: Partial<ContactInput>,
  before?: EmergencyContact,
): Promise<void> {
  const { name, relationship, phone } = before?.stored ?? {};
  const body = { ...withChanges({ name, relationship, phone }, input), user: idSent(personaId) };
  return before
    ? send('PUT', path`/user-generals/emergency-contacts/${personaId}/${before.id}/`, body)
    : send('POST', path`/user-generals/emergency-contacts/${personaId}/`, body);
}

export const deleteEmergencyContact = (personaId: string, id: string) =>
  remove(path`/user-generals/emergency-contacts/${personaId}/${id}/`);
