import { asRecord, pickString } from '@/core/server/readers';
import type { SessionUser } from '@/core/session/calls';
import { numberIn } from '@/core/words/numbers';

/** How the app names its user, in the header of each page and in greetings. */
export interface SessionIdentity {
  name: string;
  firstName: string;
  role: string;
  initials: string;
  avatarUrl: string | null;
}

type MaybeUser = SessionUser | null | undefined;

export function readUserId(user: MaybeUser): number | null {
  return numberIn(user?.id);
}

export function readClubId(user: MaybeUser): number | null {
  return (
    numberIn(user?.club_id) ??
    numberIn(user?.clubId) ??
    numberIn(user?.club) ??
    numberIn(asRecord(user?.club)?.id)
  );
}

export function initialsOf(name: string): string {
  const words = name.split(' ').filter(Boolean).slice(0, 2);
  return words.map((word) => [...word][0]?.toUpperCase()).join('');
}

/** Of the first and the last name, where many share the one between. */
export function outerInitials(name: string): string {
  const names = name.trim().split(/\s+/);
  return initialsOf([names[0], ...names.slice(1).slice(-1)].join(' ')) || '?';
}

export function joinNames(...names: string[]): string {
  return names.filter(Boolean).join(' ');
}

export function sessionIdentity(user: MaybeUser): SessionIdentity {
  const fullName = pickString(user, ['full_name']);
  const firstName = pickString(user, ['first_name']);
  const name =
    fullName ||
    joinNames(firstName, pickString(user, ['last_name'])) ||
    pickString(user, ['username', 'email']);
  return {
    name,
    firstName: firstName || (fullName.trim().split(/\s+/)[0] ?? ''),
    role: pickString(user, ['role', 'user_type', 'layout']),
    initials: initialsOf(name),
    avatarUrl: pickString(user, ['avatar', 'icon_url', 'profile_image', 'image']) || null,
  };
}
