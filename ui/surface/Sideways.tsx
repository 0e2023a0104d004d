import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { colors, withAlpha } from '@/theme';
import { sidewaysOffset } from '@/ui/base/sidewaysOffset';
import { changeGround } from '@/ui/base/strayTap';

interface Props extends ScrollViewProps {
  /** What is to be in view, as a part of the way from the first, 0, to the last, 1. */
  place?: number;
  children: ReactNode;
}

/** The margin of a screen, which such a row crosses. */
const EDGE = 18;

/** A row from edge to edge that scrolls sideways. What goes on behind an edge fades there, so that one sees it does. */
export function Sideways({ place, children, contentContainerStyle, ...props }: Props) {
  const strip = useRef<View>(null);
  const row = useRef<ScrollView>(null);
  const [{ width, length }, setSize] = useState({ width: 0, length: 0 });
  const furthest = Math.max(0, length - width);
  const isMeasured = width > 0 && length > 0;
  const stands = useRef<number>(undefined);
  useEffect(() => {
    if (place === undefined || !isMeasured) return;
    const x = sidewaysOffset(furthest * place, furthest);
    const before = stands.current;
    stands.current = x;
    // A new measure alone doesn't take back somebody who has swiped on already.
    if (x === (before ?? 0)) return;
    // Another tab comes under the finger.
    changeGround(strip.current ?? undefined);
    row.current?.scrollTo({ x, animated: before !== undefined });
  }, [furthest, isMeasured, place]);
  return (
    <View ref={strip} style={styles.strip}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setSize((size) => ({ ...size, width: nativeEvent.layout.width }))}
        onContentSizeChange={(content) => setSize((size) => ({ ...size, length: content }))}
        {...props}
        contentContainerStyle={[styles.row, contentContainerStyle]}
      >
        {children}
      </ScrollView>
      <Fade at="start" />
      <Fade at="end" />
    </View>
  );
}

/** Over the margin at the ends of the row it can't be seen. */
function Fade({ at }: { at: 'start' | 'end' }) {
  const fromLeft = (at === 'start') !== isLayoutRTL();
  return (
    <LinearGradient
      colors={[colors.canvas, withAlpha(colors.canvas, 0)]}
      start={{ x: fromLeft ? 0 : 1, y: 0 }}
      end={{ x: fromLeft ? 1 : 0, y: 0 }}
      style={[styles.fade, { [at]: 0 }]}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, marginHorizontal: -EDGE },
  row: { alignItems: 'center', gap: 8, paddingHorizontal: EDGE },
  fade: { position: 'absolute', top: 0, bottom: 0, width: EDGE + 4, pointerEvents: 'none' },
});
