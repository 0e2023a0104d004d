import type { IconName } from '@/shell/uiKit';
import { colors, themedValue } from '@/theme';

import type { Reservation } from '../records';

/** How busy a day is. */
export function loadColor(pct: number): string {
  if (pct >= 75) return colors.red;
  return pct >= 40 ? colors.gold : colors.green;
}

export const loadTone = (pct: number) => {
  if (pct >= 75) return 'negative';
  return pct >= 40 ? 'warning' : 'positive';
};

interface Look {
  accent: string;
  tint: string;
}

/** Words of a type or a reason. The first that is found decides. */
const PURPOSES = themedValue((palette): [RegExp, Look][] => [
  [/match|friendly|game|league|cup/, { accent: palette.red, tint: palette.tintRed }],
  [/academy|camp|youth|school/, { accent: palette.blueDeep, tint: palette.tintBlue }],
  [/train|session|practice|recovery|fitness/, { accent: palette.greenDeep, tint: palette.tintGreen }],
]);

export function reservationTone({ type, reason }: Reservation): Look {
  const purpose = `${type} ${reason}`.toLowerCase();
  const found = PURPOSES.find(([words]) => words.test(purpose));
  return found?.[1] ?? { accent: colors.accentInk, tint: colors.tintGold };
}

interface SportVisual extends Look {
  icon: IconName;
}

const SPORTS = themedValue((palette): Record<string, SportVisual> => {
  const gold = { tint: palette.tintGold, accent: palette.accentInk };
  const purple = { tint: palette.tintPurple, accent: palette.purple };
  const orange = { tint: palette.tintOrange, accent: palette.orange };
  const blue = { tint: palette.tintBlue, accent: palette.blueDeep };
  return {
    Football: { icon: 'sports_soccer', ...gold },
    Volleyball: { icon: 'sports_volleyball', ...purple },
    Basketball: { icon: 'sports_basketball', ...orange },
    Handball: { icon: 'sports_handball', ...orange },
    Swimming: { icon: 'pool', ...blue },
    Tennis: { icon: 'sports_tennis', tint: palette.tintGreen, accent: palette.greenDeep },
    Padel: { icon: 'sports_tennis', ...purple },
    Squash: { icon: 'sports_handball', ...blue },
    Karate: { icon: 'sports_martial_arts', ...purple },
    Athletics: { icon: 'directions_run', ...gold },
  };
});

/** The look of a court, from the first of its sports. */
export function sportVisual(sport = ''): SportVisual {
  const known = Object.hasOwn(SPORTS, sport) ? SPORTS[sport] : undefined;
  return known ?? { icon: 'stadium', tint: colors.tintNavy, accent: colors.brandInk };
}
