import type { Translate } from '@/i18n/translator';
import { colors } from '@/theme';

/** The server names scopes and medals in English; one that the app doesn't know shows as it came. */
export const scopeWord = (name: string, t: Translate): string =>
  t.code('rewards.scopes', name.toLowerCase(), { defaultValue: name });

export const medalWord = (name: string, t: Translate): string =>
  t.code('rewards.medals', name.toLowerCase(), { defaultValue: name });

export function medalColor(name: string): string {
  switch (name.toLowerCase()) {
    case 'gold':
      return colors.gold;
    case 'silver':
      return colors.silver;
    case 'bronze':
      return colors.bronze;
    default:
      return colors.faint;
  }
}

/** Of the first three by their medal. */
export const rankColor = (rank: number): string => {
  const medal = ['gold', 'silver', 'bronze'][rank - 1];
  return medal ? medalColor(medal) : colors.brandInk;
};
