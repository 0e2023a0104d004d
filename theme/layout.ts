import { bodyFonts, displayFonts, fontBrandState, fontLangState, fonts } from './fontViews';

export const spacing = { xs: 4, sm: 8, md: 12, lg: 16, xl: 20, xxl: 24 };
export const radius = { sm: 8, md: 11, lg: 14, xl: 16, xxl: 18, pill: 999 };

export const layout = { spacing, radius, fonts, bodyFonts, displayFonts };
export default layout;
export { bodyFonts, displayFonts, fontBrandState, fontLangState, fonts };
