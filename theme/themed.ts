import { StyleSheet } from 'react-native';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import type { ColorTokens } from './buildTheme';
import { liveRecord } from './liveRecord';
import type { Shadows } from './shadows';
import { themeState } from './themeState';

/** Builds again at the first read after the theme or the font language has changed. */
function themed<T extends object>(build: () => T): T {
  let result = build();
  let version = themeState.version;
  return liveRecord(() => {
    if (version !== themeState.version) {
      result = build();
      version = themeState.version;
    }
    return result;
  });
}

type NamedStyles<T> = { [Name in keyof T]: ViewStyle | TextStyle | ImageStyle };

/** A style sheet declared once, outside any component, that follows appearance and language. */
export const themedStyleSheet = <T extends NamedStyles<T>>(
  build: (colors: ColorTokens, shadows: Shadows) => T & NamedStyles<unknown>,
): T => themed(() => StyleSheet.create<T>(build(themeState.theme.colors, themeState.theme.shadows)));

/** The same for other records and lists, such as the colours of a chart. */
export const themedValue = <T extends object>(build: (colors: ColorTokens) => T): T =>
  themed(() => build(themeState.theme.colors));
