/*
 * Checks how charts word themselves and cope with odd figures, by calling their helpers directly
 * and by rendering them and finding their accessibility labels.
 */
import '@/i18n/testing';

import { render, screen } from '@testing-library/react-native';

import { AttendanceBars, axisFloor } from './AttendanceBars';
import { RadialProgress } from './RadialProgress';
import { spokenPoints } from './spoken';
import { TrendChart } from './TrendChart';

test('a long chart is told by its ends and extremes, a short one point by point', () => {
  const year = Array.from({ length: 365 }, (_, day) => ({
    label: `day ${day}`,
    value: day === 40 ? 1 : 50 + day,
  }));
  // Of 365 points only the telling ones stay. Day 364 is both the highest, 50 + 364, and the last,
  // and is said once.
  expect(spokenPoints(year)).toBe('day 0: 50, day 40: 1, day 364: 414');
  expect(spokenPoints([{ value: 3 }, { label: 'May', value: 4 }])).toBe('3, May: 4');
});

test('the attendance axis leaves out only what no bar needs', () => {
  expect([[90], [35], [9], []].map((values) => axisFloor(values, 70))).toEqual([40, 30, 0, 40]);
});

// An empty trend must render too. In byMedals mode the total of 8 plays no part, and missing
// medals read 0.
test('charts hold odd figures inside their frame', () => {
  render(
    <>
      <RadialProgress value={150} label="Fitness" />
      <AttendanceBars data={[{ label: 'Judo', value: 104.6 }]} />
      <TrendChart data={[]} />
      <TrendChart data={[{ label: 'May', total: 8, gold: 2 }]} mode="byMedals" />
    </>,
  );
  expect(screen.getByLabelText('Fitness: 100%')).toBeOnTheScreen();
  expect(screen.getByLabelText('Judo: 105%')).toBeOnTheScreen();
  expect(screen.getByLabelText('May: Bronze 0 Silver 0 Gold 2')).toBeOnTheScreen();
});
