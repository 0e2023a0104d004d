import { liveRecord } from './liveRecord';
import { themeState } from './themeState';

/**
 * Read them while drawing: a colour kept in a variable stays that of the old theme. A worklet is the exception.
 * It keeps its first copy of a record for good, so read the colour beside it and let it take the value.
 */
export const colors = liveRecord(() => themeState.theme.colors);
export const shadows = liveRecord(() => themeState.theme.shadows);
export const brandAssets = liveRecord(() => themeState.theme.assets);
export const activeAppearance = () => themeState.theme.appearance;

export { themedStyleSheet, themedValue } from './themed';
export { bodyFonts, displayFonts, fonts, radius, spacing } from './layout';
export { contrastRatio, darken, lighten, luminance, mix, withAlpha } from './colorMath';
