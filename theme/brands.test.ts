import clubs from '@/assets/brands/clubs.json';

import { deriveDarkSeed, deriveForegroundTokens, legibleOn } from './brandTokens';
import { BRANDS, isBrandId, themeFor } from './brands';
import type { BrandId } from './brands';
import type { Appearance, Brand } from './brandTypes';
import { buildTheme } from './buildTheme';
import { contrastRatio } from './colorMath';
import { neutrals } from './neutrals';

const DERIVED = [
  'navyLight',
  'navyDeep',
  'goldDeep',
  'tintNavy',
  'tintGold',
  'onGold',
  'brandInk',
  'accentInk',
];

test.each`
  name                  | expected
  ${'brvm-light'}       | ${'#04405A #001E2B #9B7304 #E9EFF1 #F9F1DA #001E2B #002F43 #9B7304'}
  ${'brvm-dark'}        | ${'#0B4760 #02131A #A37E1A #17323C #2F2712 #02131A #88C4DD #FBB800'}
  ${'sablewood-light'}  | ${'#1C4C3C #0C2A20 #A0751F #E9F1EE #F9EFDA #0C2A20 #123C2E #A0751F'}
  ${'sablewood-dark'}   | ${'#418B72 #245947 #B58E41 #173C30 #2F2612 #245947 #94D1BC #E5B34F'}
  ${'ostrevel-light'}   | ${'#2C2523 #0D0A09 #A61B12 #F0ECEA #FAEBE5 #FFFFFF #1B1614 #A61B12'}
  ${'ostrevel-dark'}    | ${'#2C3037 #171A1F #C0362A #1E232B #3A1614 #FFFFFF #A9B1BC #E85246'}
  ${'mirrendale-light'} | ${'#2B241C #0D0A07 #A8850A #EFEDEA #FCF4D4 #0D0A07 #1A1611 #A8850A'}
  ${'mirrendale-dark'}  | ${'#2E2F35 #191A1E #CBA431 #1E2029 #2F2711 #191A1E #ADAFB8 #F2CE3E'}
`('$name has its colours, and its texts can be read', ({ name, expected }) => {
  const [id, appearance] = name.split('-') as [BrandId, Appearance];
  const { colors } = themeFor(id, appearance);
  const values = new Map(Object.entries(colors));
  expect(DERIVED.map((token) => values.get(token)).join(' ')).toBe(expected);
  expect(colors).toMatchObject(neutrals[appearance]);
  expect(colors.onBrand).toBe('#FFFFFF');

  expect(contrastRatio(colors.onBrand, colors.navy)).toBeGreaterThanOrEqual(4.5);
  expect(contrastRatio(colors.brandInk, colors.surface)).toBeGreaterThanOrEqual(4.5);
  if (appearance === 'dark')
    expect(contrastRatio(colors.accentInk, colors.surface)).toBeGreaterThanOrEqual(4.5);
});

test('a dark seed is as light as white text on it allows, and never darker than the light one', () => {
  expect(deriveDarkSeed(BRANDS.sablewood.light.seed)).toEqual({ primary: '#357C64', accent: '#E5B34F' });
  const primaries = ['#3B9EF5', '#808080', '#000000'];
  expect(primaries.map((primary) => deriveDarkSeed({ primary, accent: '#FBB800' }).primary)).toEqual([
    '#539CDD',
    '#808080',
    '#313131',
  ]);
});

test.each`
  color        | background   | appearance | expected
  ${'#FBB800'} | ${'#FFFFFF'} | ${'light'} | ${'#956D00'}
  ${'#3B9EF5'} | ${'#FFFFFF'} | ${'light'} | ${'#0B76D4'}
  ${'#808080'} | ${'#FFFFFF'} | ${'light'} | ${'#767676'}
  ${'#FAFAFA'} | ${'#FFFFFF'} | ${'light'} | ${'#FAFAFA'}
  ${'#050505'} | ${'#101B29'} | ${'dark'}  | ${'#050505'}
`('$color on $background is drawn as $expected', ({ color, background, appearance, expected }) => {
  expect(legibleOn(color, background, appearance)).toBe(expected);
});

test('fixed tokens replace derived ones, only in the appearance that they were made for', () => {
  const brand: Brand = {
    ...BRANDS.brvm,
    light: { seed: BRANDS.brvm.light.seed, tokens: { navy: '#111111', accentInk: '#222222' } },
    dark: undefined,
  };
  const light = buildTheme('test', brand, 'light').colors;
  expect(light).toMatchObject({ navy: '#111111', navyLight: '#04405A', accentInk: '#222222' });
  const dark = buildTheme('test', brand, 'dark').colors;
  expect(dark.accentInk).toBe(deriveForegroundTokens(dark, neutrals.dark, 'dark').accentInk);
});

test('only the own ids of the registry name a brand', () => {
  expect(['brvm', 'BRVM', '', 'toString', null].map(isBrandId)).toEqual([true, false, false, false, false]);
});

test('a build for a club without a record wears no other club’s colours', () => {
  jest.doMock('@/core/config', () => ({ BRAND: 'newcomer' }));
  expect(() => jest.isolateModules(() => require('./brands'))).toThrow('newcomer');
});

test('on the phone’s own screens a club has the name and colour that it has inside', () => {
  const inside = Object.entries(BRANDS).map(([id, { shortName, light }]) => [
    id,
    { name: shortName, color: light.seed.primary },
  ]);
  expect(clubs).toEqual(Object.fromEntries(inside));
});
