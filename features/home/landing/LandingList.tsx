import type { ReactNode } from 'react';

import { themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { PressableCard } from '@/ui/dashboard/PressableCard';
import type { PressableCardProps } from '@/ui/dashboard/PressableCard';
import { ViewMoreList } from '@/ui/dashboard/ViewMoreList';

interface Props<Row> extends Omit<PressableCardProps, 'children'> {
  rows: Row[];
  children: (row: Row, index: number) => ReactNode;
}

/** A card with a list of the landing page. */
export function LandingList<Row>({ rows, children, ...card }: Props<Row>) {
  return (
    <PressableCard {...card}>
      <ViewMoreList items={rows} renderItem={children} style={styles.list} listStyle={styles.rows} />
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  list: { marginTop: scale(12) },
  rows: { gap: scale(8) },
}));
