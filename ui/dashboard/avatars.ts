import { colors } from '@/theme';

/** The colour of an avatar without a photo: it tells neighbours in a list apart, not people. */
export function avatarColor(index: number): string {
  const palette = [colors.blueDeep, colors.green, colors.orange, colors.red, colors.navy];
  return palette[index % palette.length] ?? colors.navy;
}

export function dashInitials(name: string): string {
  const parts = name.split(/\s+/).filter(Boolean).slice(0, 2);
  return parts.map((part) => [...part][0]?.toUpperCase()).join('') || '—';
}
