/** @jest-environment jsdom */
import { act, createRef } from 'react';
import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import View from 'react-native-web/dist/exports/View';
import * as responders from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem';

// As the bundler does it.
jest.mock('react-native-web/dist/exports/createElement', () => require('./createElement'));
jest.mock('react-native-web/dist/modules/useElementLayout', () => require('./useElementLayout'));
jest.mock('react-native-web/dist/modules/useMergeRefs', () => require('./useMergeRefs'));
jest.mock('react-native-web/dist/modules/usePlatformMethods', () => require('./usePlatformMethods'));
jest.mock('react-native-web/dist/modules/useResponderEvents', () => require('./useResponderEvents'));

const mockObserved = new Set<Element>();
let mockResize: (...views: Element[]) => void;
jest.mock('react-native-web/dist/exports/UIManager', () => {
  // Before anything asks for it.
  global.ResizeObserver = class {
    constructor(tell: ResizeObserverCallback) {
      mockResize = (...views) => tell(views.map((target) => ({ target })) as never, this);
    }
    observe = (view: Element) => void mockObserved.add(view);
    unobserve = (view: Element) => void mockObserved.delete(view);
    disconnect = () => mockObserved.clear();
  };
  return { measure: (_view: Element, report: (...place: number[]) => void) => report(0, 0, 390, 80, 0, 0) };
});

const open = () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  return (screen: ReactNode) => act(async () => root.render(screen));
};
const press = (view: Element | null) =>
  ['mousedown', 'mouseup'].forEach((type) =>
    view?.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons: 1 })),
  );

test('a view listens from when it is asked to until it no longer is, each time with its newest functions', async () => {
  const draw = open();
  const told: string[] = [];
  const ref = createRef<HTMLElement>();
  const listening = (name: string) => ({
    onLayout: () => told.push(`${name}: layout`),
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => told.push(`${name}: press`),
  });
  const use = async (props: object) => {
    told.length = 0;
    await draw(<View ref={ref} {...props} />);
    if (ref.current && mockObserved.has(ref.current)) mockResize(ref.current);
    press(ref.current);
    return told;
  };
  expect(await use({})).toEqual([]);
  const view = ref.current;
  expect(await use(listening('first'))).toEqual(['first: layout', 'first: press']);
  expect(await use(listening('second'))).toEqual(['second: layout', 'second: press']);
  expect(await use({})).toEqual([]);
  expect(await use(listening('third'))).toEqual(['third: layout', 'third: press']);
  expect(ref.current).toBe(view);
});

test('a screen that is left a hundred times leaves nothing behind', async () => {
  const [added, removed] = [jest.spyOn(responders, 'addNode'), jest.spyOn(responders, 'removeNode')];
  const before = mockObserved.size;
  const draw = open();
  for (let visit = 0; visit < 100; visit++) {
    await draw(<View onLayout={() => {}} onStartShouldSetResponder={() => true} />);
    await draw(null);
  }
  // A browser tells of what has gone as of something without a size.
  mockResize(...mockObserved);
  expect(mockObserved.size).toBe(before);
  expect(removed.mock.calls.map(([id]) => id)).toEqual(added.mock.calls.map(([id]) => id));
  expect(removed).toHaveBeenCalledTimes(100);
});
