import { medalNamed, medalOfRank } from '@/core/words/medals';
import type { Translate } from '@/i18n/translator';
import { colors } from '@/theme';

/** The server names scopes and medals in English; one that the app doesn't know shows as it came. */
export const scopeWord = (name: string, t: Translate): string => t.code('rewards.scopes', name);

export const medalWord = (name: string, t: Translate): string => t.code('rewards.medals', name);

export function medalColor(name: string): string {
  const medal = medalNamed(name);
  return medal ? colors[medal] : colors.faint;
}

/** Of the first three by their medal. */
export function rankColor(rank: number): string {
  const medal = medalOfRank(rank);
  return medal ? colors[medal] : colors.brandInk;
}
