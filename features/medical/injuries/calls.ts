/*
 * Holds the requests for medical reports and injuries: paged lists, one player's injuries, yearly
 * figures, lookups, an export and the writes. Answers go from apiClient through a reader, so
 * callers get typed records. Writes go the other way: injuryFormData and recoveryFields translate
 * the form's names into the server's, and formOf builds the body. In those bodies undefined leaves
 * a stored value alone, while empty text clears it.
 */
import { ApiError, apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { extractList, pickString } from '@/core/server/readers';
import { exportList } from '@/data/shared/exportList';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { recordIn } from '@/data/shared/rows';
import { translator } from '@/i18n/translator';

import { toReportInjuries } from './records/detail';
import type { InjuryDetail, ReportInjuries } from './records/detail';
import { toActiveStatistics, toInjury } from './records/injury';
import type { ActiveInjuryStatistics, Injury } from './records/injury';
import { toReportRow } from './records/player';
import type { MedicalReportRow } from './records/player';
import type { InjuryInput, RecoveryUpdate } from './records/writes';
import { toAnalytics, toTrends } from './statistics';
import type { MedicalTrends, MonthValue } from './statistics';

/**
 * Ends in a slash, so what is appended to it must not start with one.
 */
const REPORTS = '/stakeholders_dashboard/medical-reports/';
const SIZE = 20;
/**
 * Handed to readPage as a limit: 80 pages of 20 rows come to 1600 rows.
 */
const LAST_PAGE = 80;

/** The filters, in the order in which they are sent. Status and severity go by their names. */
export interface ActiveFilter {
  search?: string;
  injury_status?: string;
  severity?: string;
}

/**
 * These names are spread into the query as they stand, so renaming one changes what the server is
 * asked.
 */
export interface ReportFilter {
  search?: string;
  severity?: string;
}

/**
 * The figures travel in the same answer as the rows; null when it holds none, which is not the
 * same as figures of 0.
 */
interface ActivePage extends PageResult<Injury> {
  statistics: ActiveInjuryStatistics | null;
}

export async function getActiveInjuries(
  page = 1,
  filter: ActiveFilter = {},
  signal?: AbortSignal,
): Promise<ActivePage> {
  // The page and size come after the spread, so nothing in the filter can replace them.
  const query = queryString({ ...filter, page, size: SIZE });
  const answer = await apiClient(`${REPORTS}active-injuries/${query}`, { signal });
  const keys = ['injuries', 'active_injuries', 'results', 'data', 'items'];
  return {
    ...readPage(answer, page, { keys, toRow: toInjury, lastPage: LAST_PAGE }),
    statistics: toActiveStatistics(answer),
  };
}

export async function getMedicalReports(
  page = 1,
  filter: ReportFilter = {},
  signal?: AbortSignal,
): Promise<PageResult<MedicalReportRow>> {
  // This list takes its size as page_size, the active injuries as size. Each spelling belongs to
  // its own address.
  const answer = await apiClient(REPORTS + queryString({ ...filter, page, page_size: SIZE }), { signal });
  const keys = ['reports', 'medical_reports', 'results', 'data', 'items'];
  return readPage(answer, page, { keys, toRow: toReportRow, lastPage: LAST_PAGE });
}

/**
 * Called outside a component, so the title comes from the translator and not from the hook. It
 * rejects when the answer names no file.
 */
export const exportInjuries = (filter: ReportFilter = {}): Promise<void> =>
  exportList(REPORTS, { ...filter }, translator.t('medical.exportTitle'), 'injuries-report.xlsx');

/**
 * Brings all injuries of one player in a single request; getInjury and getActiveInjury pick theirs
 * out of it.
 */
export async function getReportInjuries(playerId: string): Promise<ReportInjuries> {
  return toReportInjuries(
    await apiClient(path`/stakeholders_dashboard/medical-reports/${playerId}/injuries/`),
  );
}

/** An injury as it is stored now. The server has no call for a single one. */
export async function getInjury(playerId: string, id: string): Promise<InjuryDetail> {
  // Rejects when the player has no such injury, for instance after it was deleted.
  return recordIn((await getReportInjuries(playerId)).injuries, id);
}

/** What is on record about an active injury; undefined when the club doesn't show that to the user. */
export async function getActiveInjury({ id, playerId }: Injury): Promise<InjuryDetail | undefined> {
  // Without a player there is no address to ask, so no request is made.
  if (playerId === '') return undefined;
  try {
    // An id marked noId isn't the server's own, so a match with it would be mere chance.
    return (await getReportInjuries(playerId)).injuries.find((injury) => injury.id === id && !injury.noId);
  } catch (failure) {
    // A refusal such as 403 or 404 means "not known here". A 500, or an error that is no ApiError,
    // is thrown on, so that a failure isn't taken for a missing record.
    if (failure instanceof ApiError && failure.status >= 400 && failure.status < 500) return undefined;
    throw failure;
  }
}

export async function getMedicalTrends(year: string): Promise<MedicalTrends> {
  return toTrends(await apiClient(`${REPORTS}trends/${queryString({ year })}`));
}

export async function getMedicalAnalytics(year: string): Promise<MonthValue[]> {
  return toAnalytics(await apiClient(`${REPORTS}analytics/${queryString({ year })}`));
}

export async function addInjury(input: InjuryInput): Promise<void> {
  // Sent twice, this would leave two injuries, hence addsRecord.
  await apiClient(`${REPORTS}injuries/add/`, {
    method: 'POST',
    addsRecord: true,
    body: injuryFormData(input),
  });
}

export async function updateInjury(id: string, input: Partial<InjuryInput>): Promise<void> {
  // The player of a stored injury isn't changed: set to undefined, it is dropped by formOf even if
  // the input brings one.
  const body = injuryFormData({ ...input, playerId: undefined });
  // An empty list of files counts like an absent one, so only a change that uploads something is
  // marked as adding.
  await apiClient(path`/stakeholders_dashboard/medical-reports/injuries/${id}/update/`, {
    method: 'PATCH',
    // Its files would be there twice.
    addsRecord: !!input.files?.length,
    body,
  });
}

export async function updateInjuryRecovery(id: string, update: RecoveryUpdate): Promise<void> {
  // Without a note the field is left out, and the stored note stays.
  const body = formOf({ ...recoveryFields(update), medical_record_note: update.note });
  await apiClient(path`/stakeholders_dashboard/medical-reports/injuries/${id}/update/`, {
    method: 'PATCH',
    body,
  });
}

export async function deleteInjury(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/medical-reports/injuries/${id}/delete/`, { method: 'DELETE' });
}

/** What an injury is described with. */
export type InjuryLookup =
  'injury_type' | 'injury_location' | 'injury_severity' | 'treatment_type' | 'injury_status';

export async function getInjuryLookup(lookup: InjuryLookup): Promise<NamedOption[]> {
  // The lookup's name is part of the address, so the members of InjuryLookup must keep the
  // server's spelling.
  const rows = extractList(await apiClient(`/core/${lookup}/`), ['results', 'data', 'items']);
  return toOptions(rows, ['id'], (row) => pickString(row, ['name']));
}

/** Absent fields aren't sent; an empty one empties what is stored. */
function formOf(fields: Record<string, string | undefined>): FormData {
  const form = new FormData();
  // Compared with undefined and not tested for truth, or empty text could never clear a field.
  for (const [name, value] of Object.entries(fields)) if (value !== undefined) form.append(name, value);
  return form;
}

/** A choice whose id isn't known isn't sent, and stays as it is stored. */
function injuryFormData(input: Partial<InjuryInput>): FormData {
  // Only the ids turn from empty to undefined. Dates and texts go out as they are, so an empty
  // description clears the stored one.
  const form = formOf({
    player_id: input.playerId,
    injury_type: input.injuryTypeId || undefined,
    injury_location: input.injuryAreaId || undefined,
    injury_severity_level: input.severityId || undefined,
    treatment_type: input.treatmentTypeId || undefined,
    injury_date: input.injuryDate,
    injury_description: input.description,
    medical_record_note: input.medicalRecordNote,
    medical_record_special_treatment: input.specialTreatment,
    ...recoveryFields(input),
  });
  // Each file is added under the same name: two files make two injury_files entries.
  for (const file of input.files ?? []) appendFile(form, 'injury_files', file);
  return form;
}

/** Only what belongs to the chosen end. */
function recoveryFields(update: Partial<RecoveryUpdate>): Record<string, string | undefined> {
  // Undefined means that the recovery wasn't touched, so none of its fields is sent.
  if (update.isRecovered === undefined) return {};
  // A closed injury sends its date alone and leaves status and expected date as stored. An open
  // one sends an empty recovery_date, or a date from an earlier closing would stay.
  if (update.isRecovered) return { is_recovered: 'true', recovery_date: update.recoveryDate ?? '' };
  return {
    is_recovered: 'false',
    injury_status: update.injuryStatusId || undefined,
    expected_recovery_date: update.expectedRecoveryDate ?? '',
    recovery_date: '',
  };
}
