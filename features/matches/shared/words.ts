import type { Translate } from '@/i18n/translator';
import type { Tone } from '@/shell/uiKit';

/** The server's words are English, and it may have some that the app doesn't know. */
export const typeWord = (type: string, t: Translate): string => t.code('fixtures.type', type);

/** Where matches stand among each other, one at home is green and one away blue. */
export function matchTone(type: string): Tone {
  if (/home/i.test(type)) return 'positive';
  return /away/i.test(type) ? 'info' : 'neutral';
}

export const placeWord = (locationType: string, t: Translate): string =>
  t.code('fixtures.place', locationType);
