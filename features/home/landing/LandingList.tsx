/*
 * Puts a list of any row type into a pressable card. The card's own props pass straight through to
 * PressableCard, while the rows and the function that draws them go to ViewMoreList.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { EmptyNote, PressableCard, scale, ViewMoreList } from '@/shell/uiKit';
import type { PressableCardProps } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

interface Props<Row> extends Omit<PressableCardProps, 'children'> {
  rows: Row[];
  /** Stands in for the rows when there are none. */
  empty?: string;
  /**
   * A function in place of elements, which is why the card's own children are omitted above.
   */
  children: (row: Row, index: number) => ReactNode;
}

/** A card with a list of the landing page. */
export function LandingList<Row>({ rows, empty, children, ...card }: Props<Row>) {
  // Without an empty text, a list of no rows still goes to ViewMoreList.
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
