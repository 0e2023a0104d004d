import { translator } from '@/i18n/translator';

/** Of a dependant; one that the app doesn't know as the club wrote it. */
export const relationText = (relation: string): string =>
  relation && translator.t.code('members.relations', relation);
