import { BRAND } from '@/core/config';

import { brvm, mirrendale, ostrevel, sablewood } from './brandRecords';
import type { Appearance, Brand, FontWeight } from './brandTypes';
import { buildTheme } from './buildTheme';
import type { Theme } from './buildTheme';
import { DEFAULT_BRAND_FONTS, DEFAULT_FONT_FILES } from './fontFaces';

export const BRANDS = { brvm, sablewood, ostrevel, mirrendale };
export type BrandId = keyof typeof BRANDS;
export const DEFAULT_BRAND_ID: BrandId = 'brvm';

export const isBrandId = (value: unknown): value is BrandId =>
  typeof value === 'string' && Object.hasOwn(BRANDS, value);

if (!isBrandId(BRAND))
  throw new Error(`core/brand.json names "${BRAND}", which has no record in theme/brands.ts.`);
export const ACTIVE_BRAND_ID: BrandId = BRAND;
export const activeBrand: Brand = BRANDS[ACTIVE_BRAND_ID];

export const themeFor = (id: BrandId, appearance: Appearance): Theme =>
  buildTheme(id, BRANDS[id], appearance);
export const activeThemeFor = (appearance: Appearance): Theme => themeFor(ACTIVE_BRAND_ID, appearance);

/** Every face that this build may show, by the name under which styles refer to it. */
export const activeFontFiles = () => ({ ...DEFAULT_FONT_FILES, ...activeBrand.fonts?.files });

/** For Arabic names in English texts: the Arabic face of each English one's weight. */
export function arabicFaces(): Record<string, string> {
  const { text, display, arabic } = activeBrand.fonts ?? DEFAULT_BRAND_FONTS;
  const weights = Object.keys(arabic) as FontWeight[];
  return Object.fromEntries(
    [text, display].flatMap((family) => weights.map((weight) => [family[weight], arabic[weight]])),
  );
}

/** The club's names, which every text may use without being given them. */
export const brandInterpolationVariables = () => ({
  club: activeBrand.displayName,
  clubShort: activeBrand.shortName,
  clubStacked: activeBrand.stackedName ?? activeBrand.displayName,
});
