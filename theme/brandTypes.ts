import type { NeutralTokens } from './neutrals';

export type Appearance = 'light' | 'dark';

/** The primary becomes the token `navy` and the accent `gold`, whatever their hues are. */
export type BrandSeed = { primary: string; accent: string };

export type BrandTokens = Record<
  'navy' | 'navyLight' | 'navyDeep' | 'gold' | 'goldDeep' | 'tintNavy' | 'tintGold',
  string
>;
export type ForegroundTokens = { brandInk: string; accentInk: string };
export type FixedTokens = Partial<BrandTokens & ForegroundTokens>;

export type BrandColorSet = {
  seed: BrandSeed;
  /** Values that replace derived ones. */
  tokens?: FixedTokens;
  neutralTokens?: Partial<NeutralTokens>;
};

export type FontWeight = 'regular' | 'medium' | 'semibold' | 'bold' | 'extrabold';
export type FontFaces = Record<FontWeight, string>;
/** What `require` of an image or a font file gives. */
export type AssetSource = number;

export type FontSet = {
  text: FontFaces;
  display: FontFaces;
  /** All text, body and display, while the interface is Arabic. */
  arabic: FontFaces;
  files: Record<string, AssetSource>;
};

export type BrandAssets = { crest: AssetSource; wordmark: AssetSource };

export type Brand = {
  displayName: string;
  shortName: string;
  /** The name set on two lines. */
  stackedName?: string;
  /** The address of a film about the club, or of a search for such films. */
  film: string;
  light: BrandColorSet;
  /** Without it the dark appearance is derived from the light seed. */
  dark?: BrandColorSet;
  assets: BrandAssets;
  fonts?: FontSet;
};
