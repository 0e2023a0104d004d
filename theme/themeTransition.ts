import { useSyncExternalStore } from 'react';

import { watchers } from '@/core/watchers';

import type { Appearance } from './brandTypes';

/** A switch of appearance that grows as a circle from a point of the window. */
export type ThemeTransition = {
  x: number;
  y: number;
  toColor: string;
  nextAppearance: Appearance;
  /** Grows with every transition, so that the same one asked for again starts anew. */
  id: number;
};

let pending: ThemeTransition | null = null;
let lastId = 0;
const { watch, tell } = watchers();

function publish(next: ThemeTransition | null): void {
  pending = next;
  tell();
}

export function seedThemeTransition(transition: Omit<ThemeTransition, 'id'>): void {
  lastId += 1;
  publish({ ...transition, id: lastId });
}

export function clearThemeTransition(): void {
  if (pending) publish(null);
}

const current = () => pending;

export const useThemeTransition = (): ThemeTransition | null => useSyncExternalStore(watch, current, current);
