import { daysInMonth, toIsoDate } from '@/core/dates/dateValues';
import type { MonthOfYear } from '@/core/dates/months';
import { asRecord, pickArray, pickId, pickNamed, pickString } from '@/core/server/readers';
import type { JsonRecord, Keys } from '@/core/server/readers';
import { dayOf, pickDay } from '@/data/shared/readers';
import { firstGiven, textOf } from '@/data/shared/rows';

import { labelFor } from './labelFor';

export interface TeamMonth extends MonthOfYear {
  sportId: string;
  teamId: string;
}

export interface AttendanceSheetFilter extends TeamMonth {
  /** "HH:MM"; only the sessions between the two. */
  sessionStart?: string;
  sessionEnd?: string;
  selectedSession?: string;
}

export interface AttendanceSheet {
  days: AttendanceSheetDay[];
  players: AttendanceSheetRow[];
}

export interface AttendanceSheetDay {
  /** "YYYY-MM-DD" */
  iso: string;
  label: string;
}

export interface AttendanceSheetRow {
  id: string;
  name: string;
  /** By day; a day without an entry has no record. */
  marks: Readonly<Record<string, AttendanceMark>>;
}

export interface AttendanceMark {
  /** "P" present, "A" absent, empty when not marked, else the first letter of another status. */
  status: string;
  /** Empty when there is no record that a tap could change. */
  recordId: string;
  sessionId: string;
}

export function toAttendanceSheet(answer: unknown, { year, month }: MonthOfYear): AttendanceSheet {
  const columns = toColumns(pickArray(answer, ['session_columns', 'columns', 'days', 'dates']));
  const days = columns.length > 0 ? columns : monthColumns(year, month);
  const rows = pickArray(answer, ['rows', 'players', 'results', 'data', 'items']);
  return {
    days: days.map(({ iso, label }) => ({ iso, label })),
    players: rows.map((row, position) => ({
      id: pickId(row, ['player_id', 'id', 'user_id', 'pk'], String(position)),
      name: playerName(row),
      marks: toMarks(row, days),
    })),
  };
}

export const playerName = (row: unknown): string =>
  pickString(row, ['player_name', 'name', 'full_name']) || pickNamed(row, ['player', 'user']) || '—';

/** Sessions of one day share its column: `keys` are the cells that may hold its mark. */
interface Column extends AttendanceSheetDay {
  keys: string[];
}

function toColumns(columns: readonly unknown[]): Column[] {
  const byDay = new Map<string, Column>();
  for (const column of columns) {
    const record = typeof column === 'string' ? { key: dayOf(column) } : column;
    const key = pickString(record, ['key', 'date', 'iso']);
    if (!key) continue;
    const iso = pickDay(record, ['date']) || key;
    const label = pickString(record, ['label']) || labelFor(iso);
    const day = byDay.get(iso);
    day?.keys.push(key);
    if (!day) byDay.set(iso, { iso, label, keys: [key] });
    else if (!firstGiven(record, ['session_start', 'session_end'])) day.label = label;
  }
  return [...byDay.values()];
}

function monthColumns(year: number, month: number): Column[] {
  return Array.from({ length: daysInMonth(month, year) }, (_, index) => {
    const iso = toIsoDate(year, month - 1, index + 1);
    return { iso, label: labelFor(iso), keys: [iso] };
  });
}

function toMarks(row: unknown, days: readonly Column[]): Record<string, AttendanceMark> {
  const cells = asRecord(asRecord(row)?.cells);
  const marks: Record<string, AttendanceMark> = {};
  if (cells) {
    for (const { iso, keys } of days) {
      const mark = markOfDay(cells, keys);
      if (mark) marks[iso] = mark;
    }
    return marks;
  }
  for (const entry of pickArray(row, ['attendance', 'days', 'marks', 'records'])) {
    const iso = pickDay(entry, ['date', 'day', 'iso']);
    if (iso) marks[iso] = toMark(entry);
  }
  return marks;
}

function markOfDay(cells: JsonRecord, keys: Keys): AttendanceMark | undefined {
  const marks = keys.filter((key) => key in cells).map((key) => toMark(cells[key]));
  return marks.find(({ status }) => status) ?? marks[0];
}

function toMark(cell: unknown): AttendanceMark {
  const record = asRecord(cell);
  const status = record ? firstGiven(record, ['status', 'attendance', 'mark', 'value', 'present']) : cell;
  return {
    status: toStatus(status),
    recordId: pickId(record, ['id', 'attendance_id', 'record_id', 'day_id', 'pk'], ''),
    sessionId: pickId(record, ['session_id', 'session'], ''),
  };
}

function toStatus(value: unknown): string {
  const word = (typeof value === 'boolean' ? String(value) : textOf(value)).trim().toLowerCase();
  if (['', '-', '—', 'none'].includes(word)) return '';
  if (word.startsWith('p') || word === '1' || word === 'true') return 'P';
  if (word.startsWith('a') || word === '0' || word === 'false') return 'A';
  return word.slice(0, 1).toUpperCase();
}
