import { use, useDeferredValue, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager } from '@/ui/dashboard/Pager';
import { BrandLoader } from '@/ui/screen/BrandLoader';
import { SightContext } from '@/ui/screen/sight';
import { QueryBoundary } from '@/ui/state/QueryBoundary';

import { ListHead } from './ListHead';
import type { Listing, ListRow } from './listing';
import { NextPage } from './NextPage';
import { Rows } from './Rows';
import type { DrawRow } from './Rows';

interface Props<Row> {
  /** From `endless` or `usePagesAhead`; one that is read as a whole needs only its rows and its query. */
  list: Listing<Row>;
  /** What the list holds. */
  title?: string;
  /** What is said of its length in place of the total. */
  count?: string;
  /** Beside the title: what can be done with the list as a whole. */
  aside?: ReactNode;
  loadingLabel: string;
  errorTitle?: string;
  /** Stands in for the rows when there are none. */
  empty: ReactNode;
  compact?: boolean;
  gap?: number;
  nameOf?: (row: Row) => string;
  children: DrawRow<Row>;
}

/** The list for whatever may have more than one page. */
export function PagedList<Row extends ListRow>({
  list,
  title,
  count,
  aside,
  loadingLabel,
  errorTitle,
  empty,
  compact,
  gap = 10,
  nameOf,
  children,
}: Props<Row>) {
  const { query, next, pager } = list;
  const sight = use(SightContext);
  const head = useRef<View>(null);
  const [height, setHeight] = useState(0);
  // Drawn in small pieces, so that not even a slow phone holds back a tap or a scroll for them.
  const rows = useDeferredValue(list.rows, []);
  const isDrawn = rows.length > 0 || list.rows.length === 0;
  const isUnknown = !!query.isPlaceholderData && list.rows.length === 0;
  return (
    <View style={{ gap }}>
      {(title || count || pager) && (
        <View ref={head}>
          <ListHead title={title} total={isUnknown ? undefined : list.total} count={count} pager={pager}>
            {aside}
          </ListHead>
        </View>
      )}
      <QueryBoundary
        query={[query, { isLoading: !isDrawn, isError: false }]}
        loadingLabel={loadingLabel}
        errorTitle={errorTitle}
        compact={compact}
        empty={list.rows.length === 0 && !next && empty}
        skeleton={
          height === 0 ? undefined : (
            // As high as the rows before: what stands under the finger must not move.
            <BrandLoader label={loadingLabel} style={[styles.loader, { minHeight: height }]} />
          )
        }
      >
        <View
          onLayout={pager && (({ nativeEvent }) => setHeight(nativeEvent.layout.height))}
          style={[{ gap }, query.isPlaceholderData && styles.outdated]}
        >
          <Rows rows={rows} keyOf={(row, place) => (row.noId ? `#${place}` : row.id)} nameOf={nameOf}>
            {children}
          </Rows>
          {/* Until the last page is drawn, its end isn't where it will be. */}
          {next && <NextPage {...next} isReading={next.isReading || rows !== list.rows} />}
        </View>
      </QueryBoundary>
      {pager && pager.pageCount > 1 && (
        <Pager
          {...pager}
          onChange={(page) => {
            pager.onChange(page);
            // The next page is read from its top.
            if (head.current) sight?.backTo(head.current);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { paddingTop: 40 },
  outdated: { opacity: 0.5 },
});
