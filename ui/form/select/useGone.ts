import { useEffect, useState } from 'react';

import type { QueryState } from '@/ui/state/QueryBoundary';

import { useIsNew } from '../FormFields';
import { useDropdownShowing } from './openDropdowns';
import type { NamedOption } from './options';

interface Choosing<Id extends string | number> {
  /** What is offered, and where it comes from. */
  offered: readonly { id: Id }[];
  query?: QueryState;
  chosen: readonly Id[];
  /** What the record says of those that it holds. */
  stored?: readonly NamedOption<Id>[];
  keep: (left: Id[]) => void;
}

/**
 * What is chosen though it isn't offered any more. A stored record lists it, since it holds until somebody takes it away;
 * a new one goes without it.
 */
export function useGone<Id extends string | number>({
  offered,
  query,
  chosen,
  stored = [],
  keep,
}: Choosing<Id>): NamedOption<Id>[] {
  const isRead =
    !query || (query.data !== undefined && !query.isPlaceholderData && query.isEnabled !== false);
  // What isn't on this page of a list may be on the next.
  const isWhole = !(query?.data as { nextPage?: unknown } | undefined)?.nextPage;
  const isNew = useIsNew();
  const drops = isNew && isWhole;
  const known = new Set(offered.map(({ id }) => id));
  const isOpen = useDropdownShowing();
  const [listed, setListed] = useState<readonly Id[]>([]);
  const gone =
    isRead && isNew !== undefined ? [...new Set([...listed, ...chosen])].filter((id) => !known.has(id)) : [];
  useEffect(() => {
    if (drops && gone.length > 0) keep(chosen.filter((id) => known.has(id)));
  });
  // Whoever takes one away by mistake finds it in its place, until the list closes.
  const stay = isOpen && !drops ? gone : [];
  if (stay.length !== listed.length) setListed(stay);
  return gone.map((id) => ({ id, name: stored.find((one) => one.id === id)?.name || '—' }));
}
