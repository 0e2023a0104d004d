import { asRecord, pickNumberOrNull } from '@/core/server/readers';
import { ApiError } from '@/core/server/request';

/** The message of an answer that says nothing itself. */
export const wordlessMessage = (status: number) => `Request failed (${status})`;

/** The most telling text of a failed answer. */
export function extractMessage(body: unknown, status: number): string {
  const record = asRecord(body);
  if (record) {
    const message = nonEmpty(record.message);
    const errors = asRecord(record.errors) ? flattenErrors(record.errors) : '';
    if (errors) return message ? `${message}\n${errors}` : errors;
    const found =
      message || flattenErrors(asRecord(record.message)) || nonEmpty(record.detail) || flattenErrors(record);
    if (found) return found;
  }
  return wordlessMessage(status);
}

/** How many seconds a server that was asked too often wants to wait, where it says so. */
export function secondsToWait(failure: unknown): number | null {
  if (!(failure instanceof ApiError) || failure.status !== 429) return null;
  const told = /(\d+)\s*second/i.exec(JSON.stringify(failure.body));
  return pickNumberOrNull(failure.body, ['retry_after']) ?? (told && Number(told[1]));
}

function nonEmpty(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

/**
 * One line for each text, named by the field that it stands under, and before that by the row that it is said of, where
 * many records were sent at once: "Row 3: date: …".
 */
export function flattenErrors(value: unknown, field = '', row = ''): string {
  if (typeof value === 'string') {
    const text = value.trim();
    return text && row + (field ? `${field}: ${text}` : text);
  }
  const record = asRecord(value);
  if (!record) return '';
  const own = typeof record.row === 'number' ? `Row ${record.row}: ` : '';
  const lines = Array.isArray(value)
    ? value.map((item, place) => flattenErrors(item, field, isByPlace(value) ? `Row ${place + 1}: ` : row))
    : Object.entries(record).map(([key, item]) => {
        if (/^\d+$/.test(key)) return flattenErrors(item, field, `Row ${key}: `);
        const isOfRow = own && /^(errors?|message|detail|reason)$/.test(key);
        return flattenErrors(item, isOfRow ? '' : key, own || row);
      });
  return lines.filter(Boolean).join('\n');
}

/**
 * Whether a list has a place for each record that was sent: an empty one where nothing is wrong, else a list for each
 * refused field. What tells one failure after the other has texts of its own.
 */
function isByPlace(list: readonly unknown[]): boolean {
  const places = list.map((item) => Object.values(item ?? {}));
  return places.some(({ length }) => length === 0) || !places.flat().some((said) => typeof said === 'string');
}
