import type { ReactNode } from 'react';

import { isLoyaltyGateError } from '@/data/loyalty/gate';
import { Page, QueryBoundary } from '@/shell/uiKit';
import type { QueryState } from '@/shell/uiKit';

import { LoyaltyGate } from './LoyaltyGate';

interface Props {
  title: string;
  /** Decides whether the programme is open. */
  query: QueryState;
  /** Stands above what the query has to bring. */
  above?: ReactNode;
  /** Stands below it, however the query stands. */
  below?: ReactNode;
  children: ReactNode;
}

/** The frame of every screen of the streak programme. */
export function StreakPage({ title, query, above, below, children }: Props) {
  return (
    <Page title={title} back withFloatingNav={false}>
      {isLoyaltyGateError(query.error) ? (
        <LoyaltyGate error={query.error} />
      ) : (
        <>
          {above}
          <QueryBoundary query={query} loadingLabel={title}>
            {children}
          </QueryBoundary>
          {below}
        </>
      )}
    </Page>
  );
}
