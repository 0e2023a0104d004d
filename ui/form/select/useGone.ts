import { useEffect } from 'react';

import type { QueryState } from '@/ui/state/QueryBoundary';

import { useIsNew } from '../FormFields';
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
  const isNew = useIsNew();
  const isRead =
    !query || (query.data !== undefined && !query.isPlaceholderData && query.isEnabled !== false);
  const known = new Set(offered.map(({ id }) => id));
  const gone = isRead && isNew !== undefined ? chosen.filter((id) => !known.has(id)) : [];
  useEffect(() => {
    if (isNew && gone.length > 0) keep(chosen.filter((id) => known.has(id)));
  });
  return gone.map((id) => ({ id, name: stored.find((one) => one.id === id)?.name || '—' }));
}
