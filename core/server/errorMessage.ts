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

/** One line for each text, named by the field that it stands under. */
function flattenErrors(value: unknown, field = ''): string {
  if (typeof value === 'string') {
    const text = value.trim();
    return text && field ? `${field}: ${text}` : text;
  }
  const record = asRecord(value);
  if (!record) return '';
  const lines = Array.isArray(value)
    ? value.map((item) => flattenErrors(item, field))
    : Object.entries(record).map(([key, item]) => flattenErrors(item, key));
  return lines.filter(Boolean).join('\n');
}
