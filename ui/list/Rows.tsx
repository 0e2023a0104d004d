import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Platform, View } from 'react-native';

import { RowName } from '@/ui/base/rowName';

export type DrawRow<Row> = (row: Row, place: number, before: Row | undefined) => ReactNode;

interface Props<Row> {
  rows: readonly Row[];
  keyOf: (row: Row, place: number) => string | number;
  /** What the buttons in a row say that they are about, for rows that have neither a name nor a title. */
  nameOf?: (row: Row) => string;
  children: DrawRow<Row>;
}

const titleOf = ({ name, title }: { name?: unknown; title?: unknown }): string =>
  [name, title].find((text) => typeof text === 'string') ?? '';

/** The rows of a list that has pages. Where thousands stand below each other, as in a select, a `FlashList` draws them. */
export const Rows = <Row extends object>({ rows, keyOf, nameOf = titleOf, children }: Props<Row>) =>
  rows.map((row, place) => (
    <View key={keyOf(row, place)} testID="row" style={apart}>
      <RowName value={nameOf(row)}>{children(row, place, rows[place - 1])}</RowName>
    </View>
  ));

/** A browser needn't lay out the other rows again for what changes in this one. */
const apart = Platform.select({ web: { contain: 'layout' } as ViewStyle });
