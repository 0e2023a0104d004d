import { toDateOnly } from '@/core/dates/dateOnly';
import { asRecord, pickId, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** Whose profile it is. */
export interface Owner {
  /** What the screen was opened with; the profile is kept under it. */
  profileKey: string;
  /** Names the person in every write. Empty when the server doesn't tell. */
  personaId: string;
}

export interface NamedRow extends RowId {
  name: string;
}

export interface Education extends RowId {
  degree: string;
  university: string;
  /** 0 when it isn't known. */
  year: number;
  /** As the club has it. */
  stored: JsonRecord;
}

export interface EmergencyContact extends NamedRow {
  relationship: string;
  phone: string;
  /** As the club has it. */
  stored: JsonRecord;
}

/** All that the club knows of somebody who works for it. */
export interface PersonaDetails extends Owner {
  name: string;
  role: string;
  isActive: boolean;
  photoUrl: string;
  email: string;
  phone: string;
  dateOfBirth: string;
  /** In English. */
  nationality: string;
  address: string;
  experienceYears: number;
  specializations: NamedRow[];
  sportsCoverage: NamedRow[];
  education: Education[];
  certifications: NamedRow[];
  qualifications: NamedRow[];
  assignedTeams: NamedRow[];
  lastLogin: string;
  emergencyContacts: EmergencyContact[];
}

/** Null when there is nobody. */
export function toPersonaDetails(profileKey: string, answer: unknown): PersonaDetails | null {
  const main = at(answer, 'main_info');
  if (!main) return null;
  const work = at(answer, 'overview', 'professional_info');
  const learned = at(answer, 'overview', 'qualifications');
  const access = at(answer, 'overview', 'teams_access');
  const person = at(answer, 'personal', 'personal_information');
  const contact = person?.contact_information;
  return {
    profileKey,
    personaId: pickId(main, ['id'], ''),
    name: pickString(main, ['name']),
    role: pickString(main, ['role']),
    isActive: pickString(main, ['status']).toLowerCase() === 'active',
    photoUrl: pickString(main, ['icon_url']),
    email: pickString(contact, ['email']) || pickString(main, ['email']),
    phone: pickId(contact, ['phone']) ?? pickId(main, ['phone'], ''),
    dateOfBirth: dayOf(pickString(person, ['date_of_birth'])),
    nationality: pickString(person, ['nationality']),
    address: pickString(person, ['address']),
    experienceYears: pickNumber(work, ['experience_years']),
    specializations: rowsIn(work, 'specializations', toNamedRow),
    sportsCoverage: rowsIn(work, 'sports_coverage', toNamedRow),
    education: rowsIn(learned, 'education', (row, position) => ({
      ...rowId(row, ['id'], position),
      degree: pickString(row, ['degree']),
      university: pickString(row, ['university']),
      year: pickNumber(row, ['year']),
      stored: asRecord(row) ?? {},
    })),
    certifications: rowsIn(learned, 'certifications', toNamedRow),
    qualifications: rowsIn(learned, 'qualifications', toNamedRow),
    assignedTeams: rowsIn(access, 'assigned_teams', toNamedRow),
    lastLogin: pickString(access, ['last_login']),
    emergencyContacts: rowsIn(at(answer, 'personal'), 'emergency_contacts', (row, position) => ({
      ...toNamedRow(row, position),
      relationship: pickString(row, ['relationship']),
      phone: pickId(row, ['phone'], ''),
      stored: asRecord(row) ?? {},
    })),
  };
}

const at = (answer: unknown, ...names: string[]) =>
  names.reduce((record, name) => asRecord(record?.[name]), asRecord(answer));

const rowsIn = <Row>(record: unknown, name: string, toRow: (row: unknown, position: number) => Row) =>
  listIn(record, name).map(toRow);

const toNamedRow = (row: unknown, position: number): NamedRow => ({
  ...rowId(row, ['id'], position),
  name: pickString(row, ['name']),
});

/** A date that can't be read stays as it is stored: saving must not empty it. */
const dayOf = (text: string) => toDateOnly(text) || text;
