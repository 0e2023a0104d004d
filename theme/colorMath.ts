export type Rgb = { r: number; g: number; b: number };
/** Hue in degrees, saturation and lightness from 0 to 1. */
export type Hsl = { h: number; s: number; l: number };

const clamp = (value: number, max = 1) => Math.min(max, Math.max(0, value));

export function parseHex(hex: string): Rgb {
  const digits = hex.replace('#', '').trim();
  const full = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  if (!/^[0-9a-f]{6}$/i.test(full)) throw new Error(`[theme] Invalid hex colour: "${hex}"`);
  const value = parseInt(full, 16);
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 };
}

export function toHex({ r, g, b }: Rgb): string {
  const digits = [r, g, b].map((channel) => Math.round(clamp(channel, 255)).toString(16).padStart(2, '0'));
  return `#${digits.join('').toUpperCase()}`;
}

export function rgbToHsl(rgb: Rgb): Hsl {
  const r = rgb.r / 255;
  const g = rgb.g / 255;
  const b = rgb.b / 255;
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const l = (max + min) / 2;
  const d = max - min;
  if (d === 0) return { h: 0, s: 0, l };
  const s = l > 0.5 ? d / (2 - max - min) : d / (max + min);
  const sixths = max === r ? (g - b) / d + (g < b ? 6 : 0) : max === g ? (b - r) / d + 2 : (r - g) / d + 4;
  return { h: (sixths / 6) * 360, s, l };
}

export function hslToRgb(hsl: Hsl): Rgb {
  const hue = (((hsl.h % 360) + 360) % 360) / 360;
  const s = clamp(hsl.s);
  const l = clamp(hsl.l);
  if (s === 0) return { r: l * 255, g: l * 255, b: l * 255 };
  const q = l < 0.5 ? l * (1 + s) : l + s - l * s;
  const p = 2 * l - q;
  const channel = (offset: number) => {
    const turned = hue + offset;
    const t = turned < 0 ? turned + 1 : turned > 1 ? turned - 1 : turned;
    if (t < 1 / 6) return (p + (q - p) * 6 * t) * 255;
    if (t < 1 / 2) return q * 255;
    if (t < 2 / 3) return (p + (q - p) * (2 / 3 - t) * 6) * 255;
    return p * 255;
  };
  return { r: channel(1 / 3), g: channel(0), b: channel(-1 / 3) };
}

export const hslOf = (hex: string) => rgbToHsl(parseHex(hex));

export function shiftLightness(hex: string, delta: number): string {
  const { h, s, l } = hslOf(hex);
  return toHex(hslToRgb({ h, s, l: l + delta }));
}

export const lighten = (hex: string, amount: number): string => shiftLightness(hex, amount);
export const darken = (hex: string, amount: number): string => shiftLightness(hex, -amount);

/** The colour's hue with another saturation and lightness. */
export const reframe = (hex: string, s: number, l: number): string =>
  toHex(hslToRgb({ h: hslOf(hex).h, s, l }));

export function mix(from: string, to: string, t: number): string {
  const a = parseHex(from);
  const b = parseHex(to);
  const part = clamp(t);
  return toHex({ r: a.r + (b.r - a.r) * part, g: a.g + (b.g - a.g) * part, b: a.b + (b.b - a.b) * part });
}

export function withAlpha(hex: string, alpha: number): string {
  const { r, g, b } = parseHex(hex);
  return `rgba(${r}, ${g}, ${b}, ${clamp(alpha)})`;
}

/** Relative luminance of WCAG 2.x, with the threshold as that text has it. */
export function luminance(hex: string): number {
  const { r, g, b } = parseHex(hex);
  const linear = (channel: number) => {
    const c = channel / 255;
    return c <= 0.03928 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(r) + 0.7152 * linear(g) + 0.0722 * linear(b);
}

export function contrastRatio(a: string, b: string): number {
  const one = luminance(a);
  const other = luminance(b);
  return (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);
}
