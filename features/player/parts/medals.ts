import { colors } from '@/theme';

export const MEDALS = ['gold', 'silver', 'bronze'] as const;
export type Medal = (typeof MEDALS)[number];

/** Both who lost the semi-finals are third. */
export function medalForPlace(place: number): Medal | undefined {
  return MEDALS[place === 4 ? 2 : place - 1];
}

export function medalColors(medal: Medal | undefined) {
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
