import type {
  Appearance,
  BrandColorSet,
  BrandSeed,
  BrandTokens,
  FixedTokens,
  ForegroundTokens,
} from './brandTypes';
import { contrastRatio, hslOf, hslToRgb, reframe, toHex, withAlpha } from './colorMath';
import type { Hsl } from './colorMath';
import type { NeutralTokens } from './neutrals';

const WHITE = '#FFFFFF';
const TEXT_CONTRAST = 4.5;
const GREY_BELOW = 0.04;

/** Saturation and lightness are added to the seed's in a shift and replace them in a tint. */
type Offset = { s: number; l: number };
type Recipe = Record<'navyLight' | 'navyDeep' | 'goldDeep' | 'tintNavy' | 'tintGold', Offset>;

const RECIPES: Record<Appearance, Recipe> = {
  light: {
    navyLight: { s: -0.08, l: 0.052 },
    navyDeep: { s: 0.03, l: -0.047 },
    goldDeep: { s: -0.055, l: -0.18 },
    tintNavy: { s: 0.22, l: 0.93 },
    tintGold: { s: 0.72, l: 0.915 },
  },
  dark: {
    navyLight: { s: -0.034, l: 0.053 },
    navyDeep: { s: 0.022, l: -0.102 },
    goldDeep: { s: -0.271, l: -0.122 },
    tintNavy: { s: 0.45, l: 0.163 },
    tintGold: { s: 0.45, l: 0.128 },
  },
};

const clamp = (value: number) => Math.min(1, Math.max(0, value));
const hexOf = (hsl: Hsl) => toHex(hslToRgb(hsl));

function shift(hex: string, by: Offset): string {
  const { h, s, l } = hslOf(hex);
  return hexOf({ h, s: s + by.s, l: l + by.l });
}

/** A grey has no hue of its own, so its tint stays grey. */
const tint = (hex: string, to: Offset) => reframe(hex, hslOf(hex).s < GREY_BELOW ? 0 : to.s, to.l);

/** The light primary, lifted as far as white text on it stays readable. */
export function deriveDarkSeed(light: BrandSeed): BrandSeed {
  const seed = hslOf(light.primary);
  const s = seed.s * 0.74;
  let l = clamp(seed.l + 0.194);
  let primary = hexOf({ h: seed.h, s, l });
  while (l > seed.l && contrastRatio(WHITE, primary) < 4.6) {
    l = Math.max(seed.l, l - 0.01);
    primary = hexOf({ h: seed.h, s, l });
  }
  return { primary, accent: shift(light.accent, { s: 0.02, l: 0.05 }) };
}

export function deriveBrandTokens(set: BrandColorSet, appearance: Appearance): BrandTokens {
  const { primary, accent } = set.seed;
  const recipe = RECIPES[appearance];
  return {
    navy: primary,
    navyLight: shift(primary, recipe.navyLight),
    navyDeep: shift(primary, recipe.navyDeep),
    gold: accent,
    goldDeep: shift(accent, recipe.goldDeep),
    tintNavy: tint(primary, recipe.tintNavy),
    tintGold: tint(accent, recipe.tintGold),
    ...set.tokens,
  };
}

/** Colours of what lies on the brand's own fills. */
export function deriveOnBrandTokens({ navy, navyDeep, gold }: BrandTokens, { ink }: NeutralTokens) {
  const onBrand = contrastRatio(WHITE, navy) >= contrastRatio(ink, navy) ? WHITE : ink;
  return {
    onBrand,
    onBrandMuted: withAlpha(onBrand, 0.72),
    onBrandFaint: withAlpha(onBrand, 0.6),
    onGold: contrastRatio(WHITE, gold) >= 3 ? WHITE : navyDeep,
    brandFill: withAlpha(onBrand, 0.12),
    brandFillStrong: withAlpha(onBrand, 0.16),
    brandBorder: withAlpha(onBrand, 0.16),
    brandBorderStrong: withAlpha(onBrand, 0.24),
    shimmer: withAlpha(onBrand, 0.3),
    scrim: withAlpha(navy, 0.55),
  };
}

export type OnBrandTokens = ReturnType<typeof deriveOnBrandTokens>;

type LegibleOptions = { maxSaturation?: number; startLightness?: number };

/** The colour moved away from the background until text in it can be read. */
export function legibleOn(
  color: string,
  background: string,
  appearance: Appearance,
  { maxSaturation = 1, startLightness }: LegibleOptions = {},
): string {
  if (contrastRatio(color, background) >= TEXT_CONTRAST) return color;
  const { h, s: ownSaturation, l: ownLightness } = hslOf(color);
  const s = ownSaturation < GREY_BELOW ? 0 : Math.min(ownSaturation, maxSaturation);
  const lighter = appearance === 'dark';
  const start = startLightness ?? ownLightness;
  let l = lighter ? Math.max(ownLightness, start) : Math.min(ownLightness, start);
  let candidate = hexOf({ h, s, l });
  while (contrastRatio(candidate, background) < TEXT_CONTRAST && l > 0.02 && l < 0.98) {
    l = clamp(l + (lighter ? 0.02 : -0.02));
    candidate = hexOf({ h, s, l });
  }
  return candidate;
}

/** The brand's colours as text on a card. */
export function deriveForegroundTokens(
  { navy, gold, goldDeep }: BrandTokens,
  { surface }: NeutralTokens,
  appearance: Appearance,
  fixed: FixedTokens = {},
): ForegroundTokens {
  const dark = appearance === 'dark';
  const softened = dark ? { maxSaturation: 0.55, startLightness: 0.7 } : {};
  return {
    brandInk: fixed.brandInk || legibleOn(navy, surface, appearance, softened),
    accentInk: fixed.accentInk || (dark ? legibleOn(gold, surface, appearance) : goldDeep),
  };
}
