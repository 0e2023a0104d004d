import { useEffect, useState } from 'react';

import type { PagerProps } from '@/ui/dashboard/Pager';

/** Where in a list the user is. */
export interface PageInView {
  /** Counted from 0. */
  page: number;
  turnTo: (page: number) => void;
}

/** What the user wants to see of a list that is leafed through. Whoever narrows it begins at its first page. */
export function useListView<Asked extends object>(start: Asked) {
  const [{ asked, page }, setView] = useState({ asked: start, page: 0 });
  return {
    asked,
    page,
    narrow: (changes: Partial<Asked>) =>
      setView((view) => ({ asked: { ...view.asked, ...changes }, page: 0 })),
    turnTo: (turned: number) => setView((view) => ({ ...view, page: turned })),
  };
}

export const pagesOf = (length: number, size: number): number => Math.max(1, Math.ceil(length / size));

/** The pager of such a list. When a page is gone, since the list has become shorter, the one that is shown instead stays. */
export function usePager({ page, turnTo }: PageInView, shown: number, pageCount?: number): PagerProps {
  const [known, setKnown] = useState(1);
  if (pageCount && pageCount !== known) setKnown(pageCount);
  useEffect(() => {
    if (shown !== page) turnTo(shown);
  });
  // A page that can't be read still leads to the others.
  return { page: shown, pageCount: Math.max(known, shown + 1), onChange: turnTo };
}
