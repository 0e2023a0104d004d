import type { ReactNode } from 'react';

import { ErrorState } from './ErrorState';
import { SkeletonList } from './SkeletonList';

/** What a query tells of itself. */
export interface QueryState {
  /** The first read is under way: there is nothing to show yet. */
  isLoading: boolean;
  isError: boolean;
  /** What has been read. It stays on the screen when a later read fails: a pitch may lie out of reach. */
  data?: unknown;
  error?: unknown;
  /** What is there still answers the question before. */
  isPlaceholderData?: boolean;
  /** False for one that must not be asked, since its question isn't complete. */
  isEnabled?: boolean;
  refetch?: () => unknown;
}

interface Props {
  query: QueryState | readonly QueryState[];
  children?: ReactNode;
  loadingLabel: string;
  errorTitle?: string;
  /** In place of why it failed. */
  errorHint?: string;
  /** Give it only when the content is empty. */
  empty?: ReactNode;
  skeleton?: ReactNode;
  compact?: boolean;
}

/** The part of a screen that depends on the server: still coming, failed, empty, or there. */
export function QueryBoundary({
  query,
  children,
  loadingLabel,
  errorTitle,
  errorHint,
  empty,
  skeleton,
  compact = false,
}: Props) {
  const queries = 'isLoading' in query ? [query] : query;
  // That nothing was found before says nothing of what is being asked now.
  if (queries.some(({ isLoading, isPlaceholderData }) => isLoading || (empty && isPlaceholderData))) {
    return skeleton ?? <SkeletonList rows={compact ? 2 : 3} label={loadingLabel} />;
  }

  const failed = queries.find(({ isError, data }) => isError && data === undefined);
  if (!failed) return empty || children;

  const retryAll = () =>
    Promise.all(queries.map(({ isEnabled = true, refetch }) => isEnabled && refetch?.()));
  return (
    <ErrorState
      error={failed.error}
      title={errorTitle}
      hint={errorHint}
      onRetry={queries.some(({ refetch }) => refetch) ? retryAll : undefined}
      compact={compact}
    />
  );
}
