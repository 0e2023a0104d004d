import {
  deriveBrandTokens,
  deriveDarkSeed,
  deriveForegroundTokens,
  deriveOnBrandTokens,
} from './brandTokens';
import type { OnBrandTokens } from './brandTokens';
import type {
  Appearance,
  Brand,
  BrandAssets,
  BrandColorSet,
  BrandTokens,
  FontSet,
  ForegroundTokens,
} from './brandTypes';
import { DEFAULT_BRAND_FONTS } from './fontFaces';
import { neutrals } from './neutrals';
import type { NeutralTokens } from './neutrals';
import { createShadows } from './shadows';
import type { Shadows } from './shadows';

export type ColorTokens = NeutralTokens & BrandTokens & OnBrandTokens & ForegroundTokens;

export type Theme = {
  name: string;
  brand: string;
  appearance: Appearance;
  colors: ColorTokens;
  shadows: Shadows;
  assets: BrandAssets;
  fonts: FontSet;
};

const built = new Map<string, Theme>();

const colorSet = (brand: Brand, appearance: Appearance): BrandColorSet =>
  appearance === 'light' ? brand.light : (brand.dark ?? { seed: deriveDarkSeed(brand.light.seed) });

/** Builds each theme once, so that themes can be compared by identity. */
export function buildTheme(id: string, brand: Brand, appearance: Appearance): Theme {
  const name = `${id}-${appearance}`;
  const known = built.get(name);
  if (known) return known;

  const set = colorSet(brand, appearance);
  const neutral = { ...neutrals[appearance], ...set.neutralTokens };
  const tokens = deriveBrandTokens(set, appearance);
  const theme: Theme = {
    name,
    brand: id,
    appearance,
    colors: {
      ...neutral,
      ...tokens,
      ...deriveOnBrandTokens(tokens, neutral),
      ...deriveForegroundTokens(tokens, neutral, appearance, set.tokens),
    },
    shadows: createShadows(),
    assets: brand.assets,
    fonts: brand.fonts ?? DEFAULT_BRAND_FONTS,
  };
  built.set(name, theme);
  return theme;
}
