import { DEFAULT_BRAND_FONTS } from './fontFaces';
import { liveRecord } from './liveRecord';

/** Written only by themeState. */
export const fontLangState = { lang: 'en' };
export const fontBrandState = { families: DEFAULT_BRAND_FONTS };

const faces = (family: 'text' | 'display') =>
  fontBrandState.families[fontLangState.lang === 'ar' ? 'arabic' : family];

export const fonts = liveRecord(() => faces('text'));
export const bodyFonts = fonts;
export const displayFonts = liveRecord(() => faces('display'));
