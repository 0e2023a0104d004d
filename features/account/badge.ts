import type { AccountProfile } from '@/core/account/records';

/** What the club's gates read from the badge. Its form is theirs: nothing in it is escaped. */
export const buildBadgePayload = ({ clubName, id, name, status }: AccountProfile): string =>
  `${clubName || 'MALTREVO'}-MEMBER:${id ?? ''}|${name}|${status.toLowerCase()}`;
