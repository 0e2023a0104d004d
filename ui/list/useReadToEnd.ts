import { useEffect, useEffectEvent } from 'react';

interface LongList {
  data?: { pages: readonly unknown[] };
  hasNextPage: boolean;
  isFetching: boolean;
  isError: boolean;
  isEnabled: boolean;
  fetchNextPage: (options: { cancelRefetch: boolean }) => unknown;
}

/** Reads a list page after page, for filters that need all of it. After a failure it is for the user to ask again. */
export function useReadToEnd(query: LongList, isNeeded = true) {
  const readNext = useEffectEvent(() => void query.fetchNextPage({ cancelRefetch: false }));
  const isWaiting = isNeeded && query.hasNextPage && !query.isFetching && !query.isError && query.isEnabled;
  const read = query.data?.pages.length;
  useEffect(() => {
    if (isWaiting) readNext();
  }, [isWaiting, read]);
}
