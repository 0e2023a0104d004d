import { useSyncExternalStore } from 'react';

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
const listeners = new Set<() => void>();

function publish(next: ThemeTransition | null): void {
  pending = next;
  listeners.forEach((listener) => listener());
}

export function seedThemeTransition(transition: Omit<ThemeTransition, 'id'>): void {
  lastId += 1;
  publish({ ...transition, id: lastId });
}

export function clearThemeTransition(): void {
  if (pending) publish(null);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const current = () => pending;

export const useThemeTransition = (): ThemeTransition | null =>
  useSyncExternalStore(subscribe, current, current);
