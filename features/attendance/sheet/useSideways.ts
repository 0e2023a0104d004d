import { useDeferredValue, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';
import {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import type Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { AttendanceSheetDay } from '@/data/attendance/records/sheet';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { sidewaysOffset, useColumnWidth } from '@/shell/uiKit';

import { DAY_WIDTH, NAME_WIDTH } from './gridSizes';

/** The columns beside those in view that are drawn as well. */
const SPARE = 3;

/**
 * The way of a sheet's days from side to side: their headings follow the marks, and only the columns around those in
 * view are drawn.
 *
 * @param opening The day that the sheet opens at, or the next one after it.
 */
export function useSideways(days: readonly AttendanceSheetDay[], opening: string) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const room = useColumnWidth() - NAME_WIDTH;
  const furthest = Math.max(0, days.length * DAY_WIDTH - room);
  const before = days.findIndex(({ iso }) => iso >= opening) - 1;
  const start = Math.min(Math.max(0, before * DAY_WIDTH), furthest);

  const sheet = `${days[0]?.iso} ${days.length}`;
  const [view, setView] = useState({ sheet: '', first: 0 });
  if (view.sheet !== sheet) setView({ sheet, first: Math.floor(start / DAY_WIDTH) });
  const showFrom = (first: number) => setView((current) => ({ ...current, first }));
  // A new sheet shows what is in view at once, and draws the rest when nobody waits.
  const whole = useDeferredValue(sheet, '') === sheet;

  /** How far the columns have moved, to the left or to the right. */
  const shift = useSharedValue(0);
  const mirrored = isLayoutRTL();
  const fromRight = mirrored && Platform.OS !== 'web';
  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    shift.set((fromRight ? contentSize.width - layoutMeasurement.width : 0) - contentOffset.x);
  });
  useAnimatedReaction(
    () => Math.floor(Math.abs(shift.get()) / DAY_WIDTH),
    (column, last) => {
      if (last !== null && column !== last) scheduleOnRN(showFrom, column);
    },
  );
  useLayoutEffect(() => {
    shift.set(mirrored ? start : -start);
    scroller.current?.scrollTo({ x: sidewaysOffset(start, furthest), animated: false });
  }, [sheet, start, furthest, mirrored, scroller, shift]);

  return {
    scroller,
    onScroll,
    shift,
    whole,
    from: whole ? Math.max(0, view.first - SPARE) : view.first,
    to: whole ? view.first + Math.ceil(room / DAY_WIDTH) + 1 + SPARE : Math.ceil((start + room) / DAY_WIDTH),
  };
}

export type Sideways = ReturnType<typeof useSideways>;
