import * as color from './colorMath';

test('reads short and long hex texts and refuses everything else by name', () => {
  expect(color.parseHex(' #0af ')).toEqual({ r: 0, g: 170, b: 255 });
  for (const text of ['#0E233580', 'white', '']) {
    expect(() => color.parseHex(text)).toThrow(`[theme] Invalid hex colour: "${text}"`);
  }
  expect(() => color.mix('#FFF', 'nope', 0.5)).toThrow('"nope"');
});

test.each([
  [color.toHex({ r: 127.5, g: -3, b: 300 }), '#8000FF'],
  [color.toHex(color.hslToRgb({ h: -30, s: 1, l: 0.5 })), '#FF0080'],
  [color.toHex(color.hslToRgb({ h: 390, s: 1, l: 0.5 })), '#FF8000'],
  [color.lighten('#002F43', 0.13), '#005E85'],
  [color.darken('#FBB800', 0.15), '#AF8000'],
  [color.lighten('#FFFFFF', 0.2), '#FFFFFF'],
  [color.darken('#808080', 0.1), '#676767'],
  [color.reframe('#808080', 0.5, 0.5), '#BF4040'],
  [color.reframe('#002F43', 0.22, 0.93), '#E9EFF1'],
  [color.mix('#000000', '#FFFFFF', 0.5), '#808080'],
  [color.mix('#000000', '#FFFFFF', 2), '#FFFFFF'],
  [color.mix('#FF0000', '#0000FF', 0.25), '#BF0040'],
  [color.withAlpha('#0E2335', 0.55), 'rgba(14, 35, 53, 0.55)'],
  [color.withAlpha('abc', -1), 'rgba(170, 187, 204, 0)'],
])('%s', (made, expected) => expect(made).toBe(expected));

test('finds the hue by the strongest channel', () => {
  expect(color.rgbToHsl(color.parseHex('#FFFF00'))).toEqual({ h: 60, s: 1, l: 0.5 });
  expect(color.rgbToHsl(color.parseHex('#FF00FF')).h).toBe(300);
});

test('measures contrast as accessibility rules do', () => {
  expect(color.contrastRatio('#000000', '#FFFFFF')).toBe(21);
  expect(color.contrastRatio('#FFFFFF', '#767676')).toBeCloseTo(4.54, 2);
  expect(color.contrastRatio('#777777', '#FFFFFF')).toBeCloseTo(4.48, 2);
});
