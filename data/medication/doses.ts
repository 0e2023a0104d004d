import { localDay } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { monthOf } from '@/core/dates/months';
import type { MonthOfYear } from '@/core/dates/months';
import { asRecord, pickId, pickNumber, pickString } from '@/core/server/readers';
import { listIn, pickDay } from '@/data/shared/readers';

export type DoseStatus = 'taken' | 'missed' | 'pending';
export type DayStatus = 'completed' | 'partial' | 'missed' | 'pending' | 'empty';

/** One scheduled dose of a day. */
export interface MedicationDose {
  doseId: string;
  /** It came without an id, so nobody can mark it. */
  noId?: true;
  medicationName: string;
  strength: string;
  dosageQuantity: number;
  dosageUnit: string;
  /** As the server writes it, which may be with seconds. */
  scheduledTime: string;
  status: DoseStatus;
  takenLate: boolean;
  /** Who logged it. */
  recordedBy: string | null;
}

export interface MedicationDaySummary {
  total: number;
  taken: number;
  pending: number;
  missed: number;
}

export interface MedicationDay {
  date: IsoDate;
  status: DayStatus;
  summary: MedicationDaySummary;
  schedule: MedicationDose[];
}

/** One month of doses; the server decides which days are listed. */
export interface MedicationCalendar extends MonthOfYear {
  days: MedicationDay[];
}

/** The answers about medication stand in no envelope, and their lists only under these names. */
const statusOf = (row: unknown) => pickString(row, ['status']).trim().toLowerCase();

export function toDose(row: unknown, position: number): MedicationDose {
  const id = pickId(row, ['dose_id', 'id']);
  const status = statusOf(row);
  return {
    ...(id === null ? { doseId: `dose-${position}`, noId: true } : { doseId: id }),
    medicationName: pickString(row, ['medication_name']),
    strength: pickId(row, ['strength'], ''),
    dosageQuantity: pickNumber(row, ['dosage_quantity']),
    dosageUnit: pickString(row, ['dosage_unit']),
    scheduledTime: pickString(row, ['scheduled_time']),
    status: status === 'taken' || status === 'missed' ? status : 'pending',
    takenLate: asRecord(row)?.taken_late === true,
    recordedBy: pickString(row, ['recorded_by']) || null,
  };
}

const DAY_STATUSES: Partial<Record<string, DayStatus>> = {
  completed: 'completed',
  complete: 'completed',
  partial: 'partial',
  missed: 'missed',
  pending: 'pending',
};

export function toDay(row: unknown): MedicationDay {
  const counts = asRecord(row)?.status_summary;
  const summary = {
    total: pickNumber(counts, ['total']),
    taken: pickNumber(counts, ['taken']),
    pending: pickNumber(counts, ['pending']),
    missed: pickNumber(counts, ['missed']),
  };
  return {
    date: pickDay(row, ['date']),
    status: DAY_STATUSES[statusOf(row)] ?? (summary.total > 0 ? 'pending' : 'empty'),
    summary,
    schedule: listIn(row, 'schedule').map(toDose),
  };
}

export function toCalendar(row: unknown): MedicationCalendar {
  const now = monthOf(localDay(new Date()));
  return {
    month: pickNumber(row, ['month'], now.month),
    year: pickNumber(row, ['year'], now.year),
    days: listIn(row, 'days').map(toDay),
  };
}
