import type { Translate } from '@/i18n/translator';

/** The server's words are English, and it may have some that the app doesn't know. */
export const typeWord = (type: string, t: Translate): string => t.code('fixtures.type', type);

export const placeWord = (locationType: string, t: Translate): string =>
  t.code('fixtures.place', locationType);
