import type { PlannerEvent } from '@/data/calendar/events';
import { colors, contrastRatio } from '@/theme';

const palette = () => [
  colors.brandInk,
  colors.blue,
  colors.green,
  colors.gold,
  colors.orange,
  colors.purple,
  colors.red,
  colors.blueDeep,
  colors.greenDeep,
];

/** Always the same colour for the same text. */
export function paletteColor(text: string): string {
  let hash = 0;
  for (let place = 0; place < text.length; place += 1) hash = (hash * 31 + text.charCodeAt(place)) | 0;
  const shades = palette();
  return shades[Math.abs(hash) % shades.length] ?? colors.brandInk;
}

export const colorForEvent = ({ type, sport, id }: PlannerEvent): string => paletteColor(type || sport || id);

/** What can be read on such a colour. */
export function inkOn(color: string): string {
  const { ink, surface } = colors;
  return contrastRatio(ink, color) > contrastRatio(surface, color) ? ink : surface;
}
