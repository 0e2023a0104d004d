import { translator } from './translator';

/** How somebody has finished: "1st", of which Arabic takes the figure alone. */
export const writtenPlace = (place: string): string =>
  translator.language === 'ar' ? place.replace(/(\d)(st|nd|rd|th)\b/i, '$1') : place;
