import { lighten, parseHex, reframe, rgbToHsl, withAlpha } from './colorMath';

export const TIER_KEYS = ['bronze', 'silver', 'gold', 'platinum', 'diamond'] as const;
export type TierKey = (typeof TIER_KEYS)[number];

type Gradient = readonly [string, string, string, string];
export type TierMetal = { metal: Gradient; rim: string; ink: string; light: string; deep: string };

/** A medal looks the same in every club and appearance. */
export const TIER_METALS: Record<TierKey, TierMetal> = {
  bronze: {
    metal: ['#F0CDA8', '#C88A54', '#8A5227', '#B57A45'],
    rim: '#6F401D',
    ink: '#40230D',
    light: '#F7E9DC',
    deep: '#8C5A2B',
  },
  silver: {
    metal: ['#FBFDFF', '#CFD8E0', '#8D9AA8', '#BFC9D3'],
    rim: '#77838F',
    ink: '#2C343C',
    light: '#EEF1F3',
    deep: '#8C97A3',
  },
  gold: {
    metal: ['#FDF0C0', '#EDC059', '#A9760F', '#DCA93C'],
    rim: '#8E6410',
    ink: '#3D2A05',
    light: '#FBF1D9',
    deep: '#B8841C',
  },
  platinum: {
    metal: ['#FFFFFF', '#DCE7EC', '#93AAB4', '#C6D6DC'],
    rim: '#6B838D',
    ink: '#22343A',
    light: '#E4F2F5',
    deep: '#4A7C8C',
  },
  diamond: {
    metal: ['#FBFAFF', '#D6DAFB', '#93A6EE', '#B8E6F4'],
    rim: '#6E7CC4',
    ink: '#232A55',
    light: '#EFEBFC',
    deep: '#4FD1E8',
  },
};

export const LOCKED_MEDALLION = {
  metal: ['#F3F1EA', '#EDEAE1', '#E4E1D6', '#E9E6DC'] as Gradient,
  rim: '#CFCABC',
  rimLight: '#E2DED2',
  ink: '#78808A',
  shade: '#78808A',
};

export type FlameRamp = Record<'top' | 'mid' | 'bottom' | 'inner' | 'core', string>;

export const flameRamp = (mid: string, inner: string): FlameRamp => ({
  top: lighten(mid, 0.13),
  mid,
  bottom: TIER_METALS.bronze.deep,
  inner,
  core: lighten(mid, 0.62),
});

export const flameGlow = (ramp: FlameRamp): string => withAlpha(ramp.top, 0.33);

/** The same hue and lightness, washed out. */
export const drainedTone = (hex: string): string => reframe(hex, 0.22, rgbToHsl(parseHex(hex)).l);
