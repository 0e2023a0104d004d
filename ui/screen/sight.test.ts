import type { View } from 'react-native';

import { createSight } from './sight';

const SCREEN = 800;
const ROW = 80;

test('of a long list only what may be near is measured, however far one scrolls', () => {
  jest.useFakeTimers();
  let scrolled = 0;
  let measured = 0;
  const order: View[] = [];
  const row = () => {
    const view = {
      getBoundingClientRect: () => {
        measured++;
        return { top: order.indexOf(view) * ROW - scrolled, height: ROW };
      },
    } as unknown as View;
    return view;
  };
  const inSight = new Set<View>();
  const sight = createSight();
  const watch = (view: View) =>
    sight.watch(view, (away) => void (away === 0 ? inSight.add(view) : inSight.delete(view)));
  const seen = () => [...inSight].map((view) => order.indexOf(view)).sort((a, b) => a - b);
  const scrollTo = (y: number) => {
    scrolled = y;
    measured = 0;
    sight.scroller.onScroll({ nativeEvent: { contentOffset: { y } } } as never);
    return seen();
  };

  order.push(...Array.from({ length: 5000 }, row));
  sight.begin({ getBoundingClientRect: () => ({ top: -scrolled }) } as View);
  const stops = order.map(watch);
  sight.scroller.onLayout({ nativeEvent: { layout: { height: SCREEN } } } as never);
  expect(seen().at(-1)).toBe(10);

  for (const first of [20, 4900, 300]) {
    expect(scrollTo(first * ROW + 1)).toEqual(Array.from({ length: 11 }, (_, place) => first + place));
    expect(measured).toBeLessThan(200);
  }

  // A row goes from the end, and another comes in the middle.
  stops.at(-1)?.();
  order.pop();
  order.splice(305, 0, row());
  watch(order[305] as View);
  sight.scroller.onContentSizeChange();
  expect(seen()).toContain(305);
  expect(scrollTo(4980 * ROW)).toContain(4985);
});
