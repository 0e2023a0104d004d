import { toDateOnly } from '@/core/dates/dateOnly';
import {
  asRecord,
  pickBoolean,
  pickId,
  pickNumber,
  pickNumberOrNull,
  pickString,
  unwrap,
} from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import type { SessionUser } from '@/core/session/calls';
import { joinNames } from '@/core/session/identity';

/** What the account screen shows and edits. */
export interface AccountProfile {
  id: number | null;
  name: string;
  role: string;
  status: 'Active' | 'Inactive';
  /** YYYY-MM-DDTHH:MM as the server's clock had it, or empty. */
  lastLogin: string;
  avatarUrl: string | null;
  clubName: string;
  clubId: number | null;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  /** YYYY-MM-DD, or empty. */
  dateOfBirth: string;
  nationality: string;
  city: string;
  teamNames: string[];
  sportNames: string[];
}

const CLUB_KEYS = ['club_id', 'club'];

export function toAccountProfile(answer: unknown): AccountProfile {
  const record = asRecord(unwrap(answer));
  const text = (...keys: Keys) => realText(pickString(record, keys));
  const firstName = text('first_name');
  const lastName = text('last_name');
  return {
    id: pickNumberOrNull(record, ['id', 'user_id']),
    name: joinNames(firstName, lastName) || text('name'),
    role: text('user_type', 'type', 'layout'),
    status: pickBoolean(record, ['subscription_active'], true) ? 'Active' : 'Inactive',
    lastLogin: toMinute(pickString(record, ['last_login'])),
    avatarUrl: text('avatar', 'avatar_url') || null,
    clubName: text('club_name'),
    clubId: pickNumber(record, CLUB_KEYS) || null,
    firstName,
    lastName,
    email: text('email'),
    phone: realText(pickId(record, ['mobile', 'phone'], '')),
    dateOfBirth: toDateOnly(text('dob', 'date_of_birth')),
    nationality: text('nationality'),
    city: text('city'),
    teamNames: toNames(record?.teams),
    sportNames: toNames(record?.sports),
  };
}

/** Fills what the profile left empty from the session's user. */
export function withUserFallbacks(
  profile: AccountProfile,
  user: SessionUser | null | undefined,
): AccountProfile {
  if (!user) return profile;
  const firstName = profile.firstName || pickString(user, ['first_name']);
  const lastName = profile.lastName || pickString(user, ['last_name']);
  return {
    ...profile,
    id: profile.id ?? pickNumberOrNull(user, ['id']),
    clubId: profile.clubId ?? (pickNumber(user, CLUB_KEYS) || null),
    name: profile.name || pickString(user, ['full_name']) || joinNames(firstName, lastName),
    firstName,
    lastName,
    avatarUrl: profile.avatarUrl ?? (pickString(user, ['avatar']) || null),
    email: profile.email || pickString(user, ['email']),
    phone: profile.phone || pickId(user, ['mobile'], ''),
    dateOfBirth: profile.dateOfBirth || toDateOnly(pickString(user, ['dob'])),
    nationality: profile.nationality || pickString(user, ['country']),
  };
}

/** The server writes some empty fields as words. */
function realText(text: string): string {
  return /^\s*(none|null|n\/a)\s*$/i.test(text) ? '' : text;
}

function toMinute(time: string): string {
  const [, day, clock] = /^\s*(\d{4}-\d{2}-\d{2})[ T](\d{2}:\d{2})/.exec(time) ?? [];
  return day ? `${day}T${clock}` : '';
}

function toNames(list: unknown): string[] {
  if (!Array.isArray(list)) return [];
  return list
    .map((item) => (typeof item === 'string' ? item : pickString(item, ['name'])).trim())
    .filter(Boolean);
}
