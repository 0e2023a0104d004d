import type { ReactNode } from 'react';
import { View } from 'react-native';

import { themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { EmptyNote } from '@/ui/dashboard/OverviewCard';
import { PressableCard } from '@/ui/dashboard/PressableCard';
import type { PressableCardProps } from '@/ui/dashboard/PressableCard';
import { ViewMoreList } from '@/ui/dashboard/ViewMoreList';

interface Props<Row> extends Omit<PressableCardProps, 'children'> {
  rows: Row[];
  /** Stands in for the rows when there are none. */
  empty?: string;
  children: (row: Row, index: number) => ReactNode;
}

/** A card with a list of the landing page. */
export function LandingList<Row>({ rows, empty, children, ...card }: Props<Row>) {
  return (
    <PressableCard {...card}>
      <View style={styles.list}>
        {rows.length === 0 && empty ? (
          <EmptyNote>{empty}</EmptyNote>
        ) : (
          <ViewMoreList items={rows} renderItem={children} listStyle={styles.rows} />
        )}
      </View>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  list: { marginTop: scale(12) },
  rows: { gap: scale(8) },
}));
