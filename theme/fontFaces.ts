import type { FontFaces, FontSet } from './brandTypes';

export const AZO_TEXT: FontFaces = {
  regular: 'AzoSans-Regular',
  medium: 'AzoSans-Medium',
  semibold: 'AzoSans-Bold',
  bold: 'AzoSans-Bold',
  extrabold: 'AzoSans-Bold',
};

export const AZO_DISPLAY: FontFaces = {
  regular: 'AzoSansUber',
  medium: 'AzoSansUber',
  semibold: 'AzoSansUber',
  bold: 'AzoSansUber',
  extrabold: 'AzoSansUber',
};

export const GESS_ARABIC: FontFaces = {
  regular: 'GESSTextLight',
  medium: 'GESSTextMedium',
  semibold: 'GESSTextMedium',
  bold: 'GESSTextBold',
  extrabold: 'GESSTextBold',
};

export const DEFAULT_FONT_FILES: FontSet['files'] = {
  'AzoSans-Regular': require('@/assets/fonts/AzoSans-Regular.otf'),
  'AzoSans-Medium': require('@/assets/fonts/AzoSans-Medium.otf'),
  'AzoSans-Bold': require('@/assets/fonts/AzoSans-Bold.otf'),
  AzoSansUber: require('@/assets/fonts/AzoSansUber.otf'),
  GESSTextLight: require('@/assets/fonts/GESSTextLight.otf'),
  GESSTextMedium: require('@/assets/fonts/GESSTextMedium.otf'),
  GESSTextBold: require('@/assets/fonts/GESSTextBold.otf'),
};

export const DEFAULT_BRAND_FONTS: FontSet = {
  text: AZO_TEXT,
  display: AZO_DISPLAY,
  arabic: GESS_ARABIC,
  files: DEFAULT_FONT_FILES,
};
