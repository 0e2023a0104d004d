import { MEDAL_TYPES } from '@/core/words/medals';
import type { MedalType } from '@/core/words/medals';
import type { Translate } from '@/i18n/translator';
import { colors } from '@/theme';

const NAMES = {
  Gold: 'trophyTrail.medals.gold',
  Silver: 'trophyTrail.medals.silver',
  Bronze: 'trophyTrail.medals.bronze',
} as const;

export const medalLabel = (medal: MedalType | null, t: Translate): string =>
  t(medal ? NAMES[medal] : 'trophyTrail.medals.none');

/** The medal's own colour, a ground in its manner, and what is written on the medal. */
export function medalPalette(medal: MedalType | null) {
  switch (medal) {
    case 'Gold':
      return { color: colors.gold, tint: colors.tintGold, onColor: colors.onGold };
    case 'Silver':
      return { color: colors.silver, tint: colors.tintNavy, onColor: colors.navy };
    case 'Bronze':
      return { color: colors.bronze, tint: colors.tintOrange, onColor: colors.navy };
    default:
      return { color: colors.navy, tint: colors.tintNeutral, onColor: colors.onBrand };
  }
}

/** The first three ranks have the colours of their medals. */
export function rankPalette(rank: number) {
  const medal = MEDAL_TYPES[rank - 1];
  if (!medal) return { color: colors.brandInk, background: colors.tintNavy };
  const { color, onColor } = medalPalette(medal);
  return { color: onColor, background: color };
}
