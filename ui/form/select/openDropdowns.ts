import { useEffect, useEffectEvent, useId, useSyncExternalStore } from 'react';

import { watchers } from '@/core/watchers';

/** How to close each control whose list is open. */
const openDropdowns = new Map<string, () => void>();
const { watch, tell } = watchers();

// A search field takes its keyboard along when it closes; what moves for the keyboard waits that long.
const SETTLE_MS = 300;
let settled = true;
let timer: ReturnType<typeof setTimeout> | undefined;

function setSettled(value: boolean) {
  settled = value;
  tell();
}

function register(id: string, close: () => void): () => void {
  for (const closeOther of [...openDropdowns.values()]) closeOther();
  openDropdowns.set(id, close);
  clearTimeout(timer);
  setSettled(false);
  return () => {
    openDropdowns.delete(id);
    if (openDropdowns.size === 0) timer = setTimeout(() => setSettled(true), SETTLE_MS);
  };
}

/** Keeps at most one floating list open: a control that opens closes the others. */
export function useExclusiveDropdown(open: boolean, close: () => void): void {
  const id = useId();
  const closeLatest = useEffectEvent(close);
  useEffect(() => (open ? register(id, () => closeLatest()) : undefined), [open, id]);
}

/** True from the opening of a list until it has closed and its keyboard is gone. */
export function useDropdownShowing(): boolean {
  return !useSyncExternalStore(watch, isSettled, isSettled);
}

const isSettled = () => settled;
