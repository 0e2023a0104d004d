/*
 * Follows a change of language through the store, the stored documents and the next start, on a
 * simulated device. Documents live in a map, and a mocked reload turns the layout only if the
 * device is set to do so. Since nothing really restarts, a test calls startLanguage itself to play
 * the next start.
 */
import { act, renderHook } from '@testing-library/react-native';

import { getApiLanguage } from '@/core/server/api';
import * as documents from '@/platform/documents';
import * as layout from '@/platform/layoutDirection';
import { reloadApp } from '@/platform/updates';
import { fonts } from '@/theme';
import { Alert } from '@/ui/alerts/queue';

import { LanguageProvider, useLanguageStore } from './languageStore';
import { startLanguage } from './startLanguage';
import './testing';
import { translator } from './translator';

// Jest lifts these mocks above the imports, so the store and the start code get them too.
jest.mock('@/platform/updates');
jest.mock('@/platform/layoutDirection');
jest.mock('@/platform/documents');

const kept = new Map<string, string>();
/**
 * rtl is the direction the layout has now, forced the one asked for, and turns whether a reload
 * puts it into effect.
 */
const device = { rtl: false, forced: false, turns: true };

beforeEach(async () => {
  kept.clear();
  Object.assign(device, { rtl: false, forced: false, turns: true });
  jest.mocked(documents.readDocument).mockImplementation(async (name) => kept.get(name) ?? null);
  jest.mocked(documents.writeDocument).mockImplementation(async (name, text) => void kept.set(name, text));
  jest.mocked(documents.deleteDocument).mockImplementation(async (name) => void kept.delete(name));
  jest.mocked(layout.isLayoutRTL).mockImplementation(() => device.rtl);
  jest.mocked(layout.forceLayoutDirection).mockImplementation((rtl) => void (device.forced = rtl));
  jest.mocked(reloadApp).mockReset();
  // Forcing a direction alone changes nothing here; only the reload carries forced over into rtl.
  jest
    .mocked(reloadApp)
    .mockImplementation(async () => void (device.rtl = device.turns ? device.forced : device.rtl));
  jest.spyOn(Alert, 'alert').mockReset();
  // The translator is shared by the tests, and one before may have left it in Arabic.
  await translator.changeLanguage('en');
});

const open = () => renderHook(useLanguageStore, { wrapper: LanguageProvider }).result;
/**
 * Presses a button of the first alert by its place: 0 cancels, 1 restarts. Cancel has no onPress,
 * so nothing is called.
 */
const press = (index: number) => jest.mocked(Alert.alert).mock.calls[0]?.[2]?.[index]?.onPress?.();

test('Arabic asks first, then changes everything and restarts once', async () => {
  const store = open();
  act(() => store.current.setLanguage('en'));
  expect(Alert.alert).not.toHaveBeenCalled();

  act(() => store.current.setLanguage('ar'));
  press(0);
  expect([translator.language, kept.size]).toEqual(['en', 0]);

  await act(async () => press(1));
  expect([translator.language, getApiLanguage(), fonts.regular]).toEqual(['ar', 'ar', 'GESSTextLight']);
  expect(kept.get('app-language')).toBe('ar');
  // The layout is already from the right now, so this start applies the texts without a second
  // reload.
  expect(await startLanguage()).toBe(true);
  expect(reloadApp).toHaveBeenCalledTimes(1);
});

test('a restart that fails changes the language in place', async () => {
  jest.mocked(reloadApp).mockRejectedValue(new Error('no updates here'));
  const store = open();
  // The rejected reload makes restartInDirectionOf return false, and the provider goes on to set
  // its state.
  await act(() => store.current.applyLanguageChange('ar'));
  expect(store.current).toMatchObject({ language: 'ar', isRTL: true });
  // The layout never turned from the left, so English fits it and nothing has to be asked.
  await act(async () => store.current.setLanguage('en'));
  expect(Alert.alert).not.toHaveBeenCalled();
  expect(store.current.language).toBe('en');
});

test('a device that never turns restarts once, then goes on with what there is', async () => {
  device.turns = false;
  // The blanks around the code check that it is trimmed when read.
  kept.set('app-language', ' ar\n');
  // The first start leaves a note of the direction it tried; the second finds "rtl" there and goes
  // on instead of reloading.
  expect(await startLanguage()).toBe(false);
  expect(await startLanguage()).toBe(true);
  expect(reloadApp).toHaveBeenCalledTimes(1);
  expect(translator.language).toBe('ar');
});
