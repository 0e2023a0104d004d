import { memo, startTransition, use, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Platform, View } from 'react-native';

import { HoldsContext } from '@/ui/base/HeldRow';
import { RowName } from '@/ui/base/rowName';
import { changeGround } from '@/ui/base/strayTap';
import { SightContext } from '@/ui/screen/sight';

/** Enough to fill a screen; they are drawn at once. */
const FIRST = 10;

/** How many screens away rows are drawn, and dropped again. */
const NEAR = 1.5;
const FAR = 2;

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

/** Virtualised: only the rows around the part that is seen are drawn. Two hundred posts would fill a phone's memory. */
export function Rows<Row extends object>({ rows, keyOf, nameOf = titleOf, children }: Props<Row>) {
  // Rows that haven't been drawn yet are taken to be as high as the first one.
  const [usualHeight, setUsualHeight] = useState(90);
  return rows.map((row, place) => (
    <Place
      key={keyOf(row, place)}
      row={row}
      place={place}
      before={rows[place - 1]}
      name={nameOf(row)}
      draw={children as DrawRow<unknown>}
      usualHeight={usualHeight}
      onHeight={place === 0 ? setUsualHeight : undefined}
    />
  ));
}

interface PlaceProps {
  row: unknown;
  place: number;
  before: unknown;
  name: string;
  draw: DrawRow<unknown>;
  usualHeight: number;
  onHeight?: (height: number) => void;
}

interface Shown {
  isDrawn: boolean;
  /** As it was when it was drawn last. */
  height?: number;
}

/** A browser needn't lay out the other rows again for what changes in this one. */
const apart = Platform.select({ web: { contain: 'layout' } as ViewStyle });

const Place = memo(({ row, place, before, name, draw, usualHeight, onHeight }: PlaceProps) => {
  const sight = use(SightContext);
  const view = useRef<View>(null);
  const [{ isDrawn, height = usualHeight }, setShown] = useState<Shown>({ isDrawn: place < FIRST || !sight });
  const wasNear = useRef(isDrawn);
  const held = useRef(0);
  useEffect(() => {
    if (!sight || !view.current) return;
    return sight.watch(view.current, (away, heightNow) => {
      const isNear = held.current > 0 || away < (wasNear.current ? FAR : NEAR);
      if (isNear === wasNear.current) return;
      wasNear.current = isNear;
      startTransition(() => setShown({ isDrawn: isNear, height: heightNow }));
    });
  }, [sight]);
  // It may have moved up to where a tap has just taken another one away.
  useEffect(() => {
    if (view.current) changeGround(view.current);
  }, [place]);
  return (
    <View
      ref={view}
      testID="row"
      onLayout={onHeight && (({ nativeEvent }) => isDrawn && onHeight(nativeEvent.layout.height))}
      style={isDrawn ? apart : { height }}
    >
      {isDrawn && (
        <HoldsContext value={held}>
          <RowName value={name}>{draw(row, place, before)}</RowName>
        </HoldsContext>
      )}
    </View>
  );
});
Place.displayName = 'Place';
