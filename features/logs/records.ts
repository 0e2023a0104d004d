import { asRecord, pickString } from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import type { Translate } from '@/i18n/translator';

/** Something that has happened to an athlete. */
export interface PlayerLog extends RowId {
  title: string;
  description: string;
  type: string;
  date: string;
  duration: string;
  injuryLevel: string;
}

export function toPlayerLog(row: unknown, position: number): PlayerLog {
  const type = asRecord(asRecord(row)?.log_type);
  return {
    ...rowId(row, ['id', 'pk'], position),
    title: pickString(row, ['title', 'name']),
    description: pickString(row, ['description', 'details']),
    type: type ? pickString(type, ['name']) : pickString(row, ['log_type_name', 'log_type']),
    date: pickDay(row, ['on_date', 'created_at']),
    duration: pickString(row, ['duration']),
    injuryLevel: pickString(row, ['injury_level']) || pickString(asRecord(row)?.injury_level, ['name']),
  };
}

/** Something that the club's sign-in has noticed. */
export interface SecurityAlert extends RowId {
  type: string;
  title: string;
  description: string;
  /** Part of the number or address that was used. */
  identifier: string;
  ip: string;
  createdAt: string;
  acknowledged: boolean;
  requiresUnlock: boolean;
  userName: string;
}

export const toSecurityAlert = (row: unknown, position: number): SecurityAlert => ({
  ...rowId(row, ['id', 'pk'], position),
  type: pickString(row, ['alert_type', 'type']),
  title: pickString(row, ['title']),
  description: pickString(row, ['description', 'details']),
  identifier: pickString(row, ['identifier_masked', 'identifier']),
  ip: pickString(row, ['request_ip', 'ip']),
  createdAt: pickString(row, ['created_at']),
  acknowledged: asRecord(row)?.acknowledged === true,
  requiresUnlock: asRecord(row)?.requires_unlock === true,
  userName: pickString(row, ['user_name', 'name']),
});

/** The kind of an alert in the user's language, where the app knows it. */
export const alertTypeLabel = (type: string, t: Translate): string =>
  t.code('logs.alertType', type, { defaultValue: wordsOf(type) });

/** "otp_resend_throttled" is "Resend throttled". */
function wordsOf(type: string): string {
  const words = type
    .replace(/^otp[_-]/, '')
    .replace(/[_-]+/g, ' ')
    .trim();
  return words ? words.charAt(0).toUpperCase() + words.slice(1) : type;
}
