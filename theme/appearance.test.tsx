import { act, renderHook, waitFor } from '@testing-library/react-native';

import { readDocument, writeDocument } from '@/platform/documents';

import { activeAppearance } from '.';
import { ThemeProvider, useThemeStore } from './appearance';
import { loadStoredAppearance } from './storedAppearance';
import { clearThemeTransition, useThemeTransition } from './themeTransition';

jest.mock('@/platform/documents', () => {
  const kept = new Map<string, string>();
  return {
    readDocument: async (name: string) => kept.get(name) ?? null,
    writeDocument: async (name: string, text: string) => void kept.set(name, text),
  };
});

const useBoth = () => ({ store: useThemeStore(), transition: useThemeTransition() });

test('a switch without a point is immediate and kept', async () => {
  const { result } = renderHook(useBoth, { wrapper: ThemeProvider });
  act(() => result.current.store.toggle());
  expect(result.current.store.appearance).toBe('dark');
  expect(activeAppearance()).toBe('dark');
  await waitFor(async () => expect(await readDocument('app-appearance')).toBe('dark'));
  // The router may draw the app anew, with what the start has read.
  const anew = renderHook(useBoth, { wrapper: ThemeProvider }).result.current.store;
  expect(anew.appearance).toBe('dark');
  act(() => anew.setAppearance('light'));
});

test('a switch from a point is kept at once, waits for its circle, and the last point holds', async () => {
  await writeDocument('app-appearance', 'light');
  const { result } = renderHook(useBoth, { wrapper: ThemeProvider });
  act(() => result.current.store.toggle({ x: 1, y: 2 }));
  const first = result.current.transition;
  act(() => result.current.store.toggle({ x: 3, y: 4 }));
  expect(result.current.transition).toEqual({
    x: 3,
    y: 4,
    toColor: '#05090F',
    nextAppearance: 'dark',
    id: (first?.id ?? 0) + 1,
  });
  expect(result.current.store.appearance).toBe('light');
  expect(await loadStoredAppearance()).toBe('dark');
  act(clearThemeTransition);
  expect(result.current.transition).toBeNull();
});

test.each([
  ['dark\n', 'dark'],
  ['Dark', null],
  ['', null],
])('a stored %j opens in %s', async (text, expected) => {
  await writeDocument('app-appearance', text);
  expect(await loadStoredAppearance()).toBe(expected);
});
