import type { Translate } from '@/i18n/translator';

import type { LocationType } from './records/newEvent';

export const venueWord = (type: LocationType, t: Translate): string =>
  t(type === 'Internal' ? 'events.internal' : 'events.external');
