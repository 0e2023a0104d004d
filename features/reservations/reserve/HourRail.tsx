import { useRef } from 'react';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { themedStyleSheet } from '@/theme';
import { sidewaysOffset } from '@/ui/base/sidewaysOffset';

interface Props {
  /** How many of the hours have passed: the rail begins behind them. */
  passed: number;
  children: readonly ReactNode[];
}

const EDGE = 14;
const GAP = 7;

/** The hours of a court beside each other, up to the edges of its card. */
export function HourRail({ passed, children }: Props) {
  const rail = useRef<ScrollView>(null);
  const visible = useRef(0);
  const showPresent = (length: number) => {
    if (passed === 0) return;
    const furthest = Math.max(0, length - visible.current);
    const step = (length - 2 * EDGE + GAP) / children.length;
    const offset = Math.min(furthest, step * passed);
    rail.current?.scrollTo({ x: sidewaysOffset(offset, furthest), animated: false });
  };
  return (
    <ScrollView
      ref={rail}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        visible.current = nativeEvent.layout.width;
      }}
      onContentSizeChange={showPresent}
      style={styles.rail}
      contentContainerStyle={styles.hours}
    >
      {children}
    </ScrollView>
  );
}

const styles = themedStyleSheet(() => ({
  rail: { marginHorizontal: -EDGE },
  hours: { gap: GAP, paddingHorizontal: EDGE },
}));
