import type { LocationType } from '@/data/planner/newEvent';
import type { Translate } from '@/i18n/translator';

export const venueWord = (type: LocationType, t: Translate): string =>
  t(type === 'Internal' ? 'events.internal' : 'events.external');
