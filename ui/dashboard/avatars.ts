import { initialsOf } from '@/core/session/identity';
import { colors } from '@/theme';

/** The colour of an avatar without a photo: it tells neighbours in a list apart, not people. */
export function avatarColor(index: number): string {
  const palette = [colors.blueDeep, colors.green, colors.orange, colors.red, colors.navy];
  return palette[index % palette.length] ?? colors.navy;
}

/** The same in the registers of people, whose rows are many. */
export function personColor(index: number): string {
  const { navy, green, purple, blue, orange, red, goldDeep } = colors;
  return [navy, green, purple, blue, orange, red, goldDeep][index % 7] ?? navy;
}

/** What stands for somebody without a photo. */
export const dashInitials = (name: string): string => initialsOf(name) || '—';

const ARABIC = /[\u0600-\u08FF\uFB50-\uFDFF\uFE70-\uFEFC]/;

/** Joined Arabic letters can spell the crudest words, so a name gets only one of them. */
export const decentInitials = (initials: string): string =>
  ARABIC.test(initials) ? initials.slice(0, 1) : initials;
