import type { IsoDate } from '@/core/dates/dateValues';
import { timeIn } from '@/core/dates/timeValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { asRecord, pickId, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { withRow } from '@/data/shared/lists';
import { listIn, pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toCalendar } from './doses';
import type { MedicationCalendar } from './doses';

/** One prescription. */
export interface Medication extends RowId {
  name: string;
  strength: string;
  dosageQuantity: number;
  dosageUnit: string;
  dosageTimes: TimeOfDay[];
  frequency: string;
  prescribedDate: IsoDate;
  expiryDate: IsoDate | null;
  instructions: string;
  sideEffects: string;
  typeName: string;
  addedBy: string;
  isActive: boolean;
}

/** Whom a medication record is about. */
export interface MedicationPatient {
  playerId: string;
  name: string;
  totalMedications: number;
  weight: string;
  height: string;
  age: number | null;
  /** Null when none is recorded. */
  bloodType: string | null;
}

export interface MedicationDetail {
  player: MedicationPatient;
  medications: Medication[];
  calendar: MedicationCalendar;
  /** The server's decision; the user's own right is asked besides. */
  canMarkDoseTaken: boolean;
}

export interface MedicationOverview {
  totalPlayers: number;
  activeToday: number;
  completedToday: number;
  /** Doses, not players. */
  overdue: number;
}

/** One player on medication. */
export interface MedicationPlayerRow extends RowId {
  name: string;
  sports: string[];
  medicationsTotal: number;
  todaysTotal: number;
  todaysTaken: number;
  overdue: number;
  status: MedicationStatus | null;
  imageUrl: string | null;
}

export type MedicationStatus = 'active' | 'overdue' | 'completed';

export const BLOOD_TYPES = ['A+', 'A-', 'B+', 'B-', 'AB+', 'AB-', 'O+', 'O-'] as const;
export type BloodType = (typeof BLOOD_TYPES)[number];

/** What the server may hold for a player without a recorded blood type; it is never sent. */
const BLOOD_TYPE_UNSET = 'NONE';

export function toMedication(row: unknown, position: number): Medication {
  return {
    ...rowId(row, ['id'], position),
    name: pickString(row, ['name']),
    strength: measure(row, ['strength']),
    dosageQuantity: pickNumber(row, ['dosage_quantity']),
    dosageUnit: pickString(row, ['dosage_unit']),
    dosageTimes: pickString(row, ['dosage_times'])
      .split(',')
      // With seconds, the same time could be added once more, and be a second dose.
      .map((time) => timeIn(time) || time.trim())
      .filter(Boolean),
    frequency: pickString(row, ['frequency']),
    prescribedDate: pickDay(row, ['prescribed_date']),
    expiryDate: pickDay(row, ['expiry_date']) || null,
    instructions: pickString(row, ['instructions']),
    sideEffects: pickString(row, ['side_effects']),
    typeName: pickString(row, ['type_name', 'type']),
    addedBy: pickString(row, ['added_by']),
    isActive: asRecord(row)?.is_active !== false,
  };
}

export function toPatient(row: unknown): MedicationPatient {
  const bloodType = pickString(row, ['blood_type']).trim();
  return {
    playerId: pickId(row, ['player_id', 'id'], ''),
    name: pickString(row, ['player_name', 'name']),
    totalMedications: pickNumber(row, ['total_medications']),
    weight: measure(row, ['player_weight', 'weight']),
    height: measure(row, ['player_height', 'height']),
    age: pickNumberOrNull(row, ['player_age', 'age']),
    bloodType: bloodType.toUpperCase() === BLOOD_TYPE_UNSET ? null : bloodType || null,
  };
}

/** Measures come as texts, which may have their unit, and as numbers. */
const measure = (row: unknown, keys: Keys): string => pickId(row, keys, '');

export function toDetail(answer: unknown): MedicationDetail {
  const record = asRecord(answer);
  return {
    player: toPatient(record?.player),
    medications: listIn(record, 'medications').map(toMedication),
    calendar: toCalendar(record?.calendar),
    canMarkDoseTaken: record?.can_mark_dose_taken === true,
  };
}

/** The same record after a dose was taken. What its days come to is for the club to count. */
export function withTaken(detail: MedicationDetail, doseId: string): MedicationDetail {
  const days = detail.calendar.days.map((day) => ({
    ...day,
    schedule: day.schedule.map((dose) =>
      dose.doseId === doseId && !dose.noId ? { ...dose, status: 'taken' as const } : dose,
    ),
  }));
  return { ...detail, calendar: { ...detail.calendar, days } };
}

/** The same record after one of its prescriptions was changed; null takes it out. */
export const withMedication = (
  detail: MedicationDetail,
  id: string,
  change: (stored: Medication) => Medication | null,
): MedicationDetail => {
  const medications = withRow(detail.medications, id, change) as Medication[];
  const gone = detail.medications.length - medications.length;
  const totalMedications = detail.player.totalMedications - gone;
  return { ...detail, player: { ...detail.player, totalMedications }, medications };
};

export const withBloodType = (
  detail: MedicationDetail,
  playerId: string,
  bloodType: BloodType,
): MedicationDetail =>
  detail.player.playerId === playerId ? { ...detail, player: { ...detail.player, bloodType } } : detail;

export const toOverview = (answer: unknown): MedicationOverview => ({
  totalPlayers: pickNumber(answer, ['total_players']),
  activeToday: pickNumber(answer, ['active_today']),
  completedToday: pickNumber(answer, ['completed_today']),
  overdue: pickNumber(answer, ['overdue']),
});

const STATUSES: Partial<Record<string, MedicationStatus>> = {
  overdue: 'overdue',
  completed: 'completed',
  complete: 'completed',
  active: 'active',
};

export const toPlayerRow = (row: unknown, position: number): MedicationPlayerRow => ({
  ...rowId(row, ['player_id', 'id'], position),
  name: pickString(row, ['player_name', 'name']),
  sports: listIn(row, 'sport_names').filter((name) => typeof name === 'string'),
  medicationsTotal: pickNumber(row, ['medications_total']),
  todaysTotal: pickNumber(row, ['todays_total']),
  todaysTaken: pickNumber(row, ['todays_taken']),
  overdue: pickNumber(row, ['overdue']),
  status: STATUSES[pickString(row, ['status']).trim().toLowerCase()] ?? null,
  imageUrl: pickString(row, ['player_image', 'icon_url']) || null,
});
