import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { colors, withAlpha } from '@/theme';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  children: ReactNode;
}

/** The margin of a screen, which such a row crosses. */
const EDGE = 18;

/** A row from edge to edge that scrolls sideways. What goes on behind an edge fades there, so that one sees it does. */
export function Sideways({ children, contentContainerStyle, ...props }: Props) {
  return (
    <View style={styles.strip}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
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
  const ground = [colors.canvas, withAlpha(colors.canvas, 0)] as const;
  const fromLeft = (at === 'start') !== isLayoutRTL();
  return (
    <LinearGradient
      colors={ground}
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
