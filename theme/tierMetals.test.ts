import { drainedTone, flameGlow, flameRamp } from './tierMetals';

test('flames are shaded from the colour in their middle', () => {
  const ramp = flameRamp('#FBB800', '#9B7304');
  expect(ramp).toEqual({
    top: '#FFCC3E',
    mid: '#FBB800',
    bottom: '#8C5A2B',
    inner: '#9B7304',
    core: '#FFFFFF',
  });
  expect(flameGlow(ramp)).toBe('rgba(255, 204, 62, 0.33)');
  expect(drainedTone('#3B9EF5')).toBe('#8199AF');
});
