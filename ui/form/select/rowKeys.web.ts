import type { KeyboardEvent } from 'react';

const ROWS = '[role=button], [role=checkbox]';

/** The arrow keys walk through the rows of a panel, beginning at the chosen one. */
export const rowKeys = {
  ref(panel: HTMLElement | null, frames = 10) {
    if (!panel?.isConnected || panel.contains(document.activeElement)) return;
    const chosen = panel.querySelector<HTMLElement>('[aria-pressed=true], [aria-checked=true]');
    const row = chosen ?? panel.querySelector<HTMLElement>(ROWS);
    if (row) return row.focus({ preventScroll: true });
    // A long list measures itself before it draws its rows.
    if (frames > 0) requestAnimationFrame(() => rowKeys.ref(panel, frames - 1));
  },

  // Text inputs keep their keys to themselves, so the panel hears them first.
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (!step) return;
    event.preventDefault();

    // A long list keeps its rows in any order, so their places tell which comes next.
    const place = (row: Element) => row.getBoundingClientRect().top * step;
    const from = document.activeElement ? place(document.activeElement) : -Infinity;
    const next = Array.from(event.currentTarget.querySelectorAll<HTMLElement>(ROWS))
      .filter((row) => place(row) > from)
      .sort((a, b) => place(a) - place(b))[0];
    next?.focus();
  },
};
