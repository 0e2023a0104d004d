import type { PickedFile } from '@/core/server/files';
import {
  asRecord,
  extractList,
  pickArray,
  pickFileName,
  pickId,
  pickNamed,
  pickNumber,
  pickString,
  unwrap,
} from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { firstGiven, namesOf, namesOr, personName, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** One that is still healing. */
export interface Injury extends RowId {
  /** Empty when the club doesn't name the player by an id. */
  playerId: string;
  playerName: string;
  injuryType: string;
  bodyPart: string;
  severity: string;
  status: string;
  recoveryDays: number;
  totalDays: number;
  teams: string[];
  branch: string;
  sports: string[];
}

/** What a player has been through, in short. */
export interface MedicalReportRow extends RowId {
  playerName: string;
  gender: string;
  /** 0 when it isn't known. */
  age: number;
  height: string;
  weight: string;
  sports: string[];
  teams: string[];
  injuryCount: number;
  hasOpenInjury: boolean;
}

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

/** How the active injuries stand. */
export interface ActiveInjuryStatistics {
  totalActive: number;
  critical: number;
  physicalTherapy: number;
  avgRecoveryDays: number;
}

/** What the form writes. What is absent stays as it is stored. */
export interface InjuryInput {
  playerId?: string;
  injuryTypeId?: string;
  injuryAreaId?: string;
  severityId?: string;
  treatmentTypeId?: string;
  injuryDate: string;
  description: string;
  medicalRecordNote: string;
  specialTreatment: string;
  isRecovered: boolean;
  recoveryDate?: string;
  injuryStatusId?: string;
  expectedRecoveryDate?: string;
  files: readonly PickedFile[];
}

export interface RecoveryUpdate {
  isRecovered: boolean;
  recoveryDate?: string;
  injuryStatusId?: string;
  expectedRecoveryDate?: string;
  note?: string;
}

const PLAYER_IDS = ['id', 'player_id', 'user_id', 'pk'];
const SPORT_NAMES = ['name', 'title', 'team_name', 'sport_name', 'label'];

export function toInjury(row: unknown, position: number): Injury {
  const given = asRecord(firstGiven(row, ['player', 'athlete', 'user']));
  const player = given ?? row;
  const [team] = pickArray(asRecord(player), ['teams', 'team']).map(asRecord);
  const progress = asRecord(asRecord(row)?.recovery_progress);
  const days = (inProgress: Keys, inRow: Keys) =>
    progress ? pickNumber(progress, inProgress) : pickNumber(row, inRow);
  const sports = namesOf(pickArray(asRecord(player), ['sports', 'sport']), SPORT_NAMES);
  return {
    ...rowId(row, ['id', 'injury_id', 'pk', 'uuid'], position),
    playerId: given ? pickId(given, PLAYER_IDS, '') : pickId(row, ['player_id', 'player'], ''),
    playerName: personLabel(player) || pickString(row, ['player_name', 'name', 'full_name'], '—'),
    injuryType:
      pickString(row, ['injury_type', 'injury', 'type', 'diagnosis']) || pickNamed(row, ['injury_type']),
    bodyPart:
      pickString(row, ['injury_location', 'body_part', 'body', 'location', 'area']) ||
      pickNamed(row, ['injury_location', 'body_part']),
    severity:
      pickString(row, ['severity_level', 'severity']) || pickNamed(row, ['severity_level', 'severity']),
    status:
      pickString(row, ['injury_status', 'status', 'treatment_status']) ||
      pickNamed(row, ['injury_status', 'status']),
    recoveryDays: days(
      ['days_passed', 'days_recovered', 'passed'],
      ['recovery_days', 'days_recovered', 'elapsed_days', 'current_days'],
    ),
    totalDays: days(
      ['days_total', 'total_days', 'total'],
      ['total_days', 'expected_recovery_days', 'estimated_days', 'expected_days'],
    ),
    teams: namesOr(
      [],
      team ? pickString(team, ['name', 'team_name']) : pickNamed(row, ['team_branch', 'team', 'team_name']),
    ),
    branch: team
      ? pickString(team, ['branch', 'branch_name'])
      : pickNamed(row, ['branch', 'branch_name', 'local_club']),
    sports: namesOr(sports, pickNamed(row, ['sport', 'sport_name'])),
  };
}

export function toReportRow(row: unknown, position: number): MedicalReportRow {
  const injuries = pickArray(asRecord(row)?.injuries, []);
  const namesIn = (keys: Keys) => namesOf(pickArray(asRecord(row), keys), SPORT_NAMES);
  return {
    ...rowId(row, PLAYER_IDS, position),
    playerName: personLabel(row) || '—',
    gender: pickString(row, ['gender', 'sex']),
    age: pickNumber(row, ['age']),
    height: textOf(firstGiven(row, ['height', 'height_cm'])),
    weight: textOf(firstGiven(row, ['weight', 'weight_kg'])),
    sports: namesIn(['sports', 'sport']),
    teams: namesOr(namesIn(['teams', 'team']), pickString(row, ['team_branch', 'team_name'])),
    injuryCount: injuries.length,
    hasOpenInjury: injuries.some((injury) => asRecord(injury)?.is_recovered === false),
  };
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
    injuryDate: dayIn(row, ['injury_date', 'date', 'reported_date']),
    doctor: personLabel(doctor) || pickNamed(row, ['doctor_name']),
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
    expectedRecoveryDate: dayIn(row, ['expected_recovery_date', 'expected_date', 'estimated_recovery_date']),
    recoveryDate: dayIn(row, ['recovery_date', 'recovered_date', 'actual_recovery_date']),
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

/** The figures stand beside the rows, or in one record with them. */
export function toActiveStatistics(answer: unknown): ActiveInjuryStatistics | null {
  const body = asRecord(unwrap(answer));
  const figures = asRecord(asRecord(body?.results)?.statistics) ?? asRecord(body?.statistics);
  return (
    figures && {
      totalActive: pickNumber(figures, ['total_active_injuries']),
      critical: pickNumber(figures, ['critical_injuries']),
      physicalTherapy: pickNumber(figures, ['physical_therapy_injuries']),
      avgRecoveryDays: pickNumber(figures, ['avg_recovery_days']),
    }
  );
}

/** Somebody's name, from a record or a bare text. */
const personLabel = (value: unknown): string =>
  typeof value === 'string' ? value : personName(value, ['name', 'full_name', 'player_name'], '');

/** "2026-03-04T10:00:00Z" and "2026-03-04 10:00" are both that day. */
const dayIn = (row: unknown, keys: Keys): string => pickString(row, keys).split(/[T ]/, 1).join('');

function namedRef(row: unknown, keys: Keys): NamedOption {
  const record = asRecord(row);
  const found = keys.map((key) => record?.[key]).find((value) => asRecord(value) ?? textOf(value));
  return asRecord(found)
    ? { id: textOf(asRecord(found)?.id), name: pickString(found, ['name']) }
    : { id: '', name: typeof found === 'string' ? found : '' };
}
