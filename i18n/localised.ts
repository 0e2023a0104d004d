import { translator } from './translator';

/** A record's name in the user's language, or in the only one that it has. */
export const localised = (name: string, nameAr: string): string =>
  (translator.language === 'ar' && nameAr) || name || nameAr;
