import type { Medal } from '@/core/words/medals';

import { colors } from './index';

type MaybeMedal = Medal | null | undefined;

/** The medal itself, and what is written on it. */
export const medalPlate = (medal: MaybeMedal) =>
  medal
    ? { background: colors[medal], color: medal === 'gold' ? colors.onGold : colors.navy }
    : { background: colors.navy, color: colors.onBrand };

/** A pale ground in the medal's manner, and what is written there. */
export function medalTint(medal: MaybeMedal) {
  switch (medal) {
    case 'gold':
      return { background: colors.tintGold, color: colors.accentInk };
    case 'silver':
      return { background: colors.tintNeutral, color: colors.muted };
    case 'bronze':
      return { background: colors.tintOrange, color: colors.bronze };
    default:
      return { background: colors.tintNavy, color: colors.brandInk };
  }
}

/** A mark on the brand's own ground, where others would drown. */
export const medalDot = (medal: MaybeMedal): string => (medal ? colors[medal] : colors.onBrandFaint);
