import { act, render, renderHook, screen } from '@testing-library/react-native';
import type * as ReactNative from 'react-native';

import { API_URL } from '@/core/config';
import { ScreenInView } from '@/core/screenInView';

import type * as Scale from './scale';
import { ModalLayer, useAfterClosing } from './ModalLayer';
import { Photo } from './Photo';
import { Picture as BrowserPicture } from './Picture.web';
import { Text } from './Text';

test.each([
  [320, 568, [14, 34, 15, 37]],
  [360, 800, [15, 37, 15, 38]],
  [390, 844, [16, 40, 16, 40]],
  [430, 932, [18, 44, 17, 42]],
  [1024, 768, [18, 46, 17, 43]],
])('sizes on a window of %i by %i', (width, height, sizes) => {
  jest.isolateModules(() => {
    const { Dimensions } = jest.requireActual<typeof ReactNative>('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
    const { ms, scale } = jest.requireActual<typeof Scale>('./scale');
    expect([scale(16), scale(40), ms(16), ms(40)]).toEqual(sizes);
  });
});

test('an action that waits for its sheet runs once, whoever tells first that the sheet has gone', () => {
  jest.useFakeTimers();
  const [replaced, told, timed] = [jest.fn(), jest.fn(), jest.fn()];
  const { result } = renderHook(useAfterClosing);

  act(() => result.current.defer(replaced));
  act(() => result.current.defer(told));
  act(() => result.current.run());
  act(() => result.current.run());
  jest.advanceTimersByTime(1000);
  act(() => result.current.defer(timed));
  jest.advanceTimersByTime(400);
  act(() => result.current.run());

  expect([replaced, told, timed].map((action) => action.mock.calls.length)).toEqual([0, 1, 1]);
  jest.useRealTimers();
});

test('a layer goes with its screen, and comes back with it', () => {
  jest.useFakeTimers();
  const page = (inView: boolean) => (
    <ScreenInView value={inView}>
      <ModalLayer visible onClose={() => undefined}>
        <Text>Lions</Text>
      </ModalLayer>
    </ScreenInView>
  );
  render(page(true));
  for (const inView of [false, true]) {
    screen.rerender(page(inView));
    act(() => jest.advanceTimersByTime(1000));
    expect(screen.queryAllByText('Lions')).toHaveLength(inView ? 1 : 0);
  }
  jest.useRealTimers();
});

test.each([
  ['/media/teams/owls.webp', `${API_URL}/media/teams/owls.webp`],
  ['//photos.example/owls.webp', '//photos.example/owls.webp'],
  ['file:///photos/owls.jpg', 'file:///photos/owls.jpg'],
])('the photo %s comes from %s', (source, address) => {
  for (const photo of [
    <Photo key="phone" uri={source}>
      {null}
    </Photo>,
    <BrowserPicture key="browser" source={source} contentFit="cover" />,
  ]) {
    render(photo);
    expect(JSON.stringify(screen.toJSON())).toContain(`"${address}"`);
  }
});
