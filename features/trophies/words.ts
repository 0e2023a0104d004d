import type { Medal } from '@/core/words/medals';
import type { Translate } from '@/i18n/translator';

export const medalLabel = (medal: Medal | null, t: Translate): string =>
  t(`trophyTrail.medals.${medal ?? 'none'}`);
