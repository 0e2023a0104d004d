import type { IconName } from '@/shell/uiKit';
import { themedValue } from '@/theme';

export interface SportVisual {
  icon: IconName;
  bg: string;
  fg: string;
}

/** The look of sports without a picture, by their exact names. */
const SPORT_VISUALS = themedValue((palette): Record<string, SportVisual> => {
  const blue = { bg: palette.tintBlue, fg: palette.blue };
  const green = { bg: palette.tintGreen, fg: palette.green };
  const gold = { bg: palette.tintGold, fg: palette.accentInk };
  const purple = { bg: palette.tintPurple, fg: palette.purple };
  return {
    Football: { icon: 'sports_soccer', bg: palette.navy, fg: palette.gold },
    Volleyball: { icon: 'sports_volleyball', ...blue },
    Basketball: { icon: 'sports_basketball', ...green },
    Handball: { icon: 'sports_handball', bg: palette.tintOrange, fg: palette.orange },
    Swimming: { icon: 'pool', ...blue },
    Tennis: { icon: 'sports_tennis', ...green },
    Padel: { icon: 'sports_tennis', ...gold },
    Karate: { icon: 'sports_martial_arts', ...purple },
    Taekwondo: { icon: 'sports_martial_arts', ...purple },
    Squash: { icon: 'sports_tennis', bg: palette.tintRed, fg: palette.red },
    Badminton: { icon: 'sports_tennis', bg: palette.tintBlue, fg: palette.blueDeep },
    Gymnastics: { icon: 'sports_gymnastics', ...purple },
    Athletics: { icon: 'directions_run', ...gold },
  };
});

export const DEFAULT_VISUAL = themedValue((palette): SportVisual => ({
  icon: 'fitness_center',
  bg: palette.tintNavy,
  fg: palette.brandInk,
}));

export const visualOf = (name: string): SportVisual =>
  (Object.hasOwn(SPORT_VISUALS, name) ? SPORT_VISUALS[name] : undefined) ?? DEFAULT_VISUAL;
