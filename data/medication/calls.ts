/*
 * Holds the calls for medication: reading overviews, players and their records, and writing
 * prescriptions, doses and blood types. Reads go straight to the client and through the record
 * readers, while writes share one sender and, for prescriptions, one payload builder. In that
 * payload an undefined field is left out of the JSON and so leaves the stored value alone, whereas
 * null is sent and empties it. The single writes return nothing, so a caller has to read again to
 * see their effect.
 */
import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { pickNumber, pickString } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';
import { listIn } from '@/data/shared/readers';

import { toDetail, toOverview, toPlayerRow } from './records';
import type {
  BloodType,
  MedicationDetail,
  MedicationOverview,
  MedicationPlayerRow,
  MedicationStatus,
} from './records';

export interface MedicationPlayerFilters {
  search?: string;
  sportId?: string;
  /**
   * An empty text means any status, the same as leaving it out.
   */
  status?: MedicationStatus | '';
}

export interface MedicationInput {
  name: string;
  strength: string;
  /** As it was typed. */
  dosageQuantity: string;
  dosageUnit: string;
  /**
   * Sent as one text joined by commas, such as '08:00,20:00'.
   */
  dosageTimes: readonly TimeOfDay[];
  frequency: string;
  /** The frequency is the stored one, and with it the hours or days between the doses, which this app doesn't show. */
  keepsInterval?: boolean;
  prescribedDate: IsoDate;
  /**
   * Null says that there is no end; in an update, leaving it out keeps the stored date.
   */
  expiryDate: IsoDate | null;
  instructions: string;
  sideEffects: string;
  /** Null for none; absent leaves the stored one. */
  typeId?: string | null;
}

/** A group prescription may reach only some of its players. */
export interface BulkMedicationResult {
  createdCount: number;
  /** Those who got none, because they have it already or because it failed. */
  skippedCount: number;
}

export async function getMedicationOverview(): Promise<MedicationOverview> {
  return toOverview(await apiClient('/medication/overview/'));
}

/**
 * Called without filters it asks for the whole list. The signal lets the caller drop a search that
 * a newer one has replaced.
 */
export async function getMedicationPlayers(
  { search = '', sportId, status }: MedicationPlayerFilters = {},
  signal?: AbortSignal,
): Promise<MedicationPlayerRow[]> {
  const query = queryString({ search: search.trim(), sport_id: sportId, status });
  return listIn(await apiClient(`/medication/players/${query}`, { signal }), 'results').map(toPlayerRow);
}

/**
 * Month and year choose the calendar that comes with the record; 3 and 2026 go out as
 * ?month=3&year=2026.
 */
export async function getMedicationPlayerDetail(
  playerId: string,
  month: number,
  year: number,
): Promise<MedicationDetail> {
  const address = path`/medication/players/${playerId}/detail/`;
  return toDetail(await apiClient(address + queryString({ month, year })));
}

/** The record of whoever is signed in. */
export async function getMyMedicationDetail(month: number, year: number): Promise<MedicationDetail> {
  return toDetail(await apiClient(`/medication/me/detail/${queryString({ month, year })}`));
}

/**
 * Gives options for a picker, with the id as the value and the name as the label.
 */
export async function getMedicationTypes(): Promise<NamedOption[]> {
  const rows = listIn(await apiClient('/medication/types/'), 'results');
  return toOptions(rows, ['id'], (row) => pickString(row, ['name']));
}

/**
 * Without a body nothing is stringified, as for a DELETE. JSON.stringify drops undefined fields
 * and keeps null ones, and the payload builder relies on that. POST requests alone are marked as
 * adding a record.
 */
const send = (method: string, address: string, body?: object) =>
  apiClient(address, { method, addsRecord: method === 'POST', body: body && JSON.stringify(body) });

/**
 * Without a time, or with an empty one, the body is an empty object. The server can refuse that
 * for an overdue dose, and the failure reaches the caller, who may ask for the time and call
 * again.
 */
export async function markDoseTaken(doseId: string, takenTime?: TimeOfDay): Promise<void> {
  await send(
    'POST',
    path`/medication/doses/${doseId}/mark-taken/`,
    takenTime ? { taken_time: takenTime } : {},
  );
}

export async function updateBloodType(playerId: string, bloodType: BloodType): Promise<void> {
  await send('PATCH', path`/medication/players/${playerId}/blood-type/`, { blood_type: bloodType });
}

/**
 * The player's id goes in the body here, and not in the address as for the blood type.
 */
export async function createPlayerMedication(playerId: string, input: MedicationInput): Promise<void> {
  await send('POST', '/medication/player-medications/', {
    player_id: playerId,
    ...medicationPayload(input),
  });
}

/** Changes what the input has. */
export async function updatePlayerMedication(id: string, input: Partial<MedicationInput>): Promise<void> {
  // The same builder as for a new prescription, so a field that is absent from the input is absent
  // from the request.
  await send('PATCH', path`/medication/player-medications/${id}/`, medicationPayload(input));
}

export async function deletePlayerMedication(id: string): Promise<void> {
  await send('DELETE', path`/medication/player-medications/${id}/`);
}

export async function bulkCreateMedications(
  playerIds: readonly string[],
  input: MedicationInput,
): Promise<BulkMedicationResult> {
  // Ids that don't read as numbers are taken out here, since the server gets numbers; they are
  // counted as skipped below.
  const ids = playerIds.map(Number).filter(Number.isFinite);
  const answer = await send('POST', '/medication/player-medications/bulk/', {
    player_ids: ids,
    medication_data: medicationPayload(input),
  });
  // The server lists those who have it already and those who failed apart; the result adds them
  // up. For three ids of which one is no number and one is listed as skipped, that makes 1 + 3 - 2
  // = 2.
  const skipped = [...listIn(answer, 'skipped_players'), ...listIn(answer, 'failed_players')];
  return {
    createdCount: pickNumber(answer, ['created_count']),
    skippedCount: skipped.length + playerIds.length - ids.length,
  };
}

/**
 * Intervals belong to a frequency: a newly chosen one sends null for both, so that the old hours
 * or days don't linger. With keepsInterval, or with no frequency in the change, they are left out
 * and stay. Blank quantities, units and times are left out too, while blank instructions are sent
 * and so empty the stored text. keepsInterval is taken off first because it steers the payload and
 * isn't part of it.
 */
const medicationPayload = ({ keepsInterval, ...input }: Partial<MedicationInput>) => ({
  name: input.name?.trim(),
  strength: input.strength?.trim(),
  // What a stored dose lacks, or has in words that can't be read, stays so.
  dosage_quantity: input.dosageQuantity?.trim() || undefined,
  dosage_unit: input.dosageUnit || undefined,
  dosage_times: input.dosageTimes?.join(',') || undefined,
  frequency: input.frequency || undefined,
  interval_hours: keepsInterval || !input.frequency ? undefined : null,
  interval_days: keepsInterval || !input.frequency ? undefined : null,
  prescribed_date: input.prescribedDate,
  expiry_date: input.expiryDate,
  instructions: input.instructions?.trim(),
  side_effects: input.sideEffects?.trim(),
  type_id: input.typeId,
});
