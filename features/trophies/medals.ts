import type { Translate } from '@/i18n/translator';
import { colors } from '@/theme';

/** The best first: in this order they are counted, shown and chosen. */
export const MEDAL_TYPES = ['Gold', 'Silver', 'Bronze'] as const;
export type MedalType = (typeof MEDAL_TYPES)[number];
export type MedalCounts = Readonly<Record<MedalType, number>>;

export const emptyMedalCounts = () => ({ Gold: 0, Silver: 0, Bronze: 0 });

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
export function rankColor(rank: number): string {
  const medal = MEDAL_TYPES[rank - 1];
  return medal ? medalPalette(medal).color : colors.tintNavy;
}
