import { medalOfRank } from '@/core/words/medals';
import type { MedalKey } from '@/core/words/medals';
import { colors } from '@/theme';

/** Both who lost the semi-finals are third. */
export const medalForPlace = (place: number): MedalKey | undefined => medalOfRank(place === 4 ? 3 : place);

export function medalColors(medal: MedalKey | undefined) {
  switch (medal) {
    case 'gold':
      return { color: colors.accentInk, background: colors.tintGold };
    case 'silver':
      return { color: colors.muted, background: colors.tintNeutral };
    case 'bronze':
      return { color: colors.bronze, background: colors.tintOrange };
    default:
      return { color: colors.brandInk, background: colors.tintNavy };
  }
}
