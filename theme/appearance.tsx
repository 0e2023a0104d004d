import { createContext, use, useState } from 'react';
import type { ReactNode } from 'react';

import { ACTIVE_BRAND_ID, activeThemeFor, BRANDS, themeFor } from './brands';
import type { BrandId } from './brands';
import type { Appearance } from './brandTypes';
import type { Theme } from './buildTheme';
import { saveStoredAppearance } from './storedAppearance';
import { setActiveTheme } from './themeState';
import { seedThemeTransition } from './themeTransition';

export type ThemeStore = {
  theme: Theme;
  appearance: Appearance;
  mode: Appearance;
  brand: BrandId;
  brandName: string;
  setAppearance: (next: Appearance) => void;
  setMode: (next: Appearance) => void;
  /** With a point of the window the switch grows from there; without one it happens at once. */
  toggle: (origin?: { x: number; y: number }) => void;
};

const doNothing = () => {};

const ThemeContext = createContext<ThemeStore>({
  theme: activeThemeFor('light'),
  appearance: 'light',
  mode: 'light',
  brand: ACTIVE_BRAND_ID,
  brandName: BRANDS[ACTIVE_BRAND_ID].displayName,
  setAppearance: doNothing,
  setMode: doNothing,
  toggle: doNothing,
});

/** What was chosen in this run. Drawn anew, the app goes on as it was, not as it started. */
let chosen: Appearance | undefined;

type ThemeProviderProps = { children: ReactNode; initialAppearance?: Appearance; brand?: BrandId };

export function ThemeProvider({
  children,
  initialAppearance = 'light',
  brand = ACTIVE_BRAND_ID,
}: ThemeProviderProps) {
  const [appearance, setState] = useState(() => {
    const first = chosen ?? initialAppearance;
    setActiveTheme(themeFor(brand, first));
    return first;
  });

  const setAppearance = (next: Appearance) => {
    chosen = next;
    setActiveTheme(themeFor(brand, next));
    setState(next);
    void saveStoredAppearance(next);
  };

  const toggle: ThemeStore['toggle'] = (origin) => {
    const nextAppearance = appearance === 'dark' ? 'light' : 'dark';
    if (!origin) return setAppearance(nextAppearance);
    // Who closes the app while the circle still grows has chosen all the same.
    void saveStoredAppearance(nextAppearance);
    const toColor = themeFor(brand, nextAppearance).colors.canvas;
    seedThemeTransition({ x: origin.x, y: origin.y, toColor, nextAppearance });
  };

  const store: ThemeStore = {
    theme: themeFor(brand, appearance),
    appearance,
    mode: appearance,
    brand,
    brandName: BRANDS[brand].displayName,
    setAppearance,
    setMode: setAppearance,
    toggle,
  };
  return <ThemeContext value={store}>{children}</ThemeContext>;
}

export const useThemeStore = (): ThemeStore => use(ThemeContext);
export default useThemeStore;
