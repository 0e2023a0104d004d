import {
  asRecord,
  extractList,
  pickArray,
  pickFileName,
  pickNamed,
  pickNumber,
  pickString,
  unwrap,
} from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { pickDay } from '@/data/shared/readers';
import { firstGiven, mentionedPerson, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export interface InjuryFile {
  id: string;
  name: string;
  url: string;
}

/** One injury as it is stored. Where a choice is only known by its name, its id is empty. */
export interface InjuryDetail extends RowId {
  injuryDate: string;
  doctor: string;
  doctorAvatar?: string;
  injuryType: NamedOption;
  severity: NamedOption;
  injuryArea: NamedOption;
  treatmentType: NamedOption;
  status: NamedOption;
  description: string;
  medicalRecord: string;
  specialTreatment: string;
  isRecovered: boolean;
  expectedRecoveryDate: string;
  recoveryDate: string;
  files: InjuryFile[];
}

export interface ReportInjuries {
  playerName: string;
  playerAge: number | null;
  injuries: InjuryDetail[];
}

export function toReportInjuries(answer: unknown): ReportInjuries {
  const body = asRecord(unwrap(answer));
  const age = body?.player_age;
  return {
    playerName: pickString(body, ['player_name', 'name']),
    playerAge: age === undefined || age === null ? null : pickNumber(body, ['player_age']),
    injuries: extractList(answer, ['injuries', 'results', 'data', 'items']).map(toInjuryDetail),
  };
}

export function toInjuryDetail(row: unknown, position: number): InjuryDetail {
  const record = asRecord(row);
  const doctor = firstGiven(row, ['responsible_doctor', 'doctor']);
  return {
    ...rowId(row, ['id', 'injury_id', 'pk', 'uuid'], position),
    injuryDate: pickDay(row, ['injury_date', 'date', 'reported_date']),
    doctor: mentionedPerson(doctor) || pickNamed(row, ['doctor_name']),
    doctorAvatar: pickString(doctor, ['icon_url', 'avatar_url', 'avatar']) || undefined,
    injuryType: namedRef(row, ['injury_type', 'injury', 'type']),
    severity: namedRef(row, ['severity_level', 'severity']),
    injuryArea: namedRef(row, ['injury_location', 'injury_area', 'body_part', 'location']),
    treatmentType: namedRef(row, ['treatment_type', 'treatment']),
    status: namedRef(row, ['injury_status', 'status']),
    description: pickString(row, ['description', 'notes', 'details']),
    medicalRecord: pickString(row, ['medical_record', 'record']),
    specialTreatment: pickString(row, ['special_treatment', 'special']),
    isRecovered: record?.is_recovered === true || record?.recovered === true,
    expectedRecoveryDate: pickDay(row, [
      'expected_recovery_date',
      'expected_date',
      'estimated_recovery_date',
    ]),
    recoveryDate: pickDay(row, ['recovery_date', 'recovered_date', 'actual_recovery_date']),
    files: pickArray(record, ['files', 'injury_files', 'attachments', 'documents'])
      .map(toFile)
      .filter(({ url }) => url !== ''),
  };
}

const toFile = (file: unknown, position: number): InjuryFile => ({
  id: rowId(file, ['id', 'file_id'], position).id,
  name: pickFileName(file, ['name', 'file_name', 'title'], 'File'),
  url: pickString(file, ['url', 'file', 'file_url', 'link', 'document']),
});

/** A choice comes as a record, or as its name alone. */
function namedRef(row: unknown, keys: Keys): NamedOption {
  const record = asRecord(row);
  const key = keys.find((one) => asRecord(record?.[one]) ?? pickString(row, [one])) ?? '';
  const chosen = asRecord(record?.[key]);
  return chosen
    ? { id: textOf(chosen.id), name: pickString(chosen, ['name']) }
    : { id: '', name: pickString(row, [key]) };
}
