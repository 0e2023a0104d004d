import { asRecord } from '@/core/server/readers';
import { ApiError } from '@/core/server/request';

/** The message of an answer that says nothing itself. */
export const wordlessMessage = (status: number) => `Request failed (${status})`;

/** The most telling text of a failed answer; of a sheet of records also the rows, with a `row` to begin with. */
export function extractMessage(body: unknown, status: number, row?: string): string {
  const record = asRecord(body);
  if (record) {
    const message = nonEmpty(record.message);
    const errors = asRecord(record.errors) ? flattenErrors(record.errors, '', row) : '';
    if (errors) return message ? `${message}\n${errors}` : errors;
    const found =
      message ||
      flattenErrors(asRecord(record.message), '', row) ||
      nonEmpty(record.detail) ||
      flattenErrors(record, '', row);
    if (found) return found;
  }
  return wordlessMessage(status);
}

/** How many seconds a server that was asked too often wants to wait, where it says so. */
export function secondsToWait(failure: unknown): number | null {
  if (!(failure instanceof ApiError) || failure.status !== 429) return null;
  const told = /"retry_after":"?(\d+)|(\d+)\s*second/i.exec(JSON.stringify(failure.body));
  return told && Number(told[1] ?? told[2]);
}

function nonEmpty(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

/** By what an entry says which row it is of. */
const ROW = ['row', 'row_number', 'line', 'index'];

/**
 * One line for each text, named by the field that it stands under. With a `row` it is told before that of which one in a
 * sheet of records it is said: "Row 3: date: …". `first` is the number that the sheet's first one has there.
 */
export function flattenErrors(value: unknown, field = '', row?: string, first = 1): string {
  if (typeof value === 'string') {
    const text = value.trim();
    return text && (row ?? '') + (field ? `${field}: ${text}` : text);
  }
  const record = asRecord(value);
  if (!record) return '';
  const inRow = (number: number) => (row === undefined ? row : `Row ${number}: `);
  const named = ROW.find((key) => Number(record[key] ?? NaN) >= first);
  const own = named && inRow(Number(record[named]) + 1 - first);
  // Where one is of row 0, the others count from there, too.
  const start =
    Array.isArray(value) && value.some((item) => ROW.some((key) => asRecord(item)?.[key] === 0)) ? 0 : 1;
  const lines = Array.isArray(value)
    ? value.map((item, place) => flattenErrors(item, field, isByPlace(value) ? inRow(place + 1) : row, start))
    : Object.entries(record).map(([key, item]) => {
        // People count from 1.
        if (/^\d+$/.test(key))
          return flattenErrors(item, field, inRow(Number(key) + ('0' in record ? 1 : 0)));
        if (own && key === named) return '';
        const isOfRow = own && /^(errors?|message|detail|reason)$/.test(key);
        return flattenErrors(item, isOfRow ? '' : key, own ?? row);
      });
  return lines.filter(Boolean).join('\n');
}

/**
 * Whether a list has a place for each record that was sent: [{}, { date: ['Wrong'] }] refuses the second one. With texts
 * of its own it tells one failure after the other: [{ field: 'date', message: 'Wrong' }].
 */
function isByPlace(list: readonly unknown[]): boolean {
  const places = list.map((item) => Object.values(item ?? {}));
  return places.some(({ length }) => length === 0) || !places.flat().some((said) => typeof said === 'string');
}
