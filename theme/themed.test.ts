import { activeAppearance, bodyFonts, colors, displayFonts, fonts, themedStyleSheet, themedValue } from '.';
import { themeFor } from './brands';
import { setActiveLanguage, setActiveTheme, themeState } from './themeState';

afterEach(() => {
  setActiveTheme(themeFor('brvm', 'light'));
  setActiveLanguage('en');
});

test('live views give the theme of the moment and behave as plain records', () => {
  const { ink } = colors;
  setActiveTheme(themeFor('brvm', 'dark'));
  expect(activeAppearance()).toBe('dark');
  expect(ink).toBe('#0E2335');
  expect(colors.ink).toBe('#EEF3F8');
  expect({ ...colors }).toEqual(themeFor('brvm', 'dark').colors);
  expect('nothing' in colors).toBe(false);
});

test('a style sheet is built again only when it is read after a change', () => {
  const build = jest.fn((tokens: typeof colors) => ({
    title: { color: tokens.ink, fontFamily: fonts.medium },
  }));
  const styles = themedStyleSheet(build);
  setActiveTheme(themeFor('brvm', 'dark'));
  setActiveTheme(themeFor('brvm', 'dark'));
  expect(build).toHaveBeenCalledTimes(1);
  expect(styles.title).toEqual({ color: '#EEF3F8', fontFamily: 'AzoSans-Medium' });
  setActiveLanguage('ar');
  expect({ ...styles }.title.fontFamily).toBe('GESSTextMedium');
  expect(styles.title).toBe(styles.title);
  expect(build).toHaveBeenCalledTimes(3);
});

test('a themed list is a list', () => {
  const series = themedValue((tokens) => [tokens.navy, tokens.gold]);
  setActiveTheme(themeFor('ostrevel', 'light'));
  expect(Array.isArray(series)).toBe(true);
  expect(series.map((color) => color)).toEqual(['#1B1614', '#CF2B1F']);
});

test('faces follow brand and language, and only real changes count', () => {
  const { version } = themeState;
  setActiveTheme(themeFor('sablewood', 'light'));
  expect([fonts.regular, displayFonts.bold]).toEqual(['PlusJakartaSans_400Regular', 'SpaceGrotesk_700Bold']);
  setActiveLanguage('ar');
  setActiveLanguage('ar');
  expect([bodyFonts.semibold, displayFonts.regular]).toEqual(['GESSTextMedium', 'GESSTextLight']);
  expect(themeState.version).toBe(version + 2);
});
