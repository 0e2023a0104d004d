import { Fragment, startTransition, use, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SightContext } from '@/ui/screen/sight';

/** Rows that are drawn and dropped together: a screen or two of them. */
const GROUP = 10;

/** How many screens away rows are drawn, and dropped again. */
const NEAR = 2;
const FAR = 5;

/** Gets what `Array.map` gives. */
export type DrawRow<Row> = (row: Row, place: number, rows: readonly Row[]) => ReactNode;

interface Props<Row> {
  rows: readonly Row[];
  keyOf: (row: Row, place: number) => string | number;
  gap: number;
  children: DrawRow<Row>;
}

/** However many rows there are, only those around the part that is seen are drawn. */
export function Rows<Row>(props: Props<Row>) {
  // Rows that haven't been drawn yet are taken to be as high as the first ones.
  const [usualHeight, setUsualHeight] = useState(90);
  return Array.from({ length: Math.ceil(props.rows.length / GROUP) }, (_, group) => (
    <Group
      {...props}
      key={group}
      from={group * GROUP}
      usualHeight={usualHeight}
      onHeight={group === 0 ? setUsualHeight : undefined}
    />
  ));
}

interface GroupProps<Row> extends Props<Row> {
  from: number;
  usualHeight: number;
  onHeight?: (height: number) => void;
}

function Group<Row>({ rows, from, keyOf, gap, usualHeight, onHeight, children }: GroupProps<Row>) {
  const sight = use(SightContext);
  const place = useRef<View>(null);
  const [isDrawn, setDrawn] = useState(from === 0 || !sight);
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    if (!sight || !place.current) return;
    return sight.watch(place.current, (away) =>
      startTransition(() => setDrawn((drawn) => away < NEAR || (drawn && away < FAR))),
    );
  }, [sight]);
  const own = rows.slice(from, from + GROUP);
  if (!isDrawn) return <View ref={place} style={{ height: height ?? usualHeight * own.length }} />;
  return (
    <View
      ref={place}
      onLayout={({ nativeEvent }) => {
        setHeight(nativeEvent.layout.height);
        onHeight?.(nativeEvent.layout.height / own.length);
      }}
      style={{ gap }}
    >
      {own.map((row, index) => (
        <Fragment key={keyOf(row, from + index)}>{children(row, from + index, rows)}</Fragment>
      ))}
    </View>
  );
}
