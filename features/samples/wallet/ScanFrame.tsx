import { View } from 'react-native';

import { themedStyleSheet, withAlpha } from '@/theme';

const WINDOW = 260;

/** Darkens the picture except for a window, where the code belongs. */
export function ScanFrame() {
  return (
    <View style={styles.frame}>
      <View style={styles.shade} />
      <View style={styles.middle}>
        <View style={styles.shade} />
        <View style={styles.window}>
          <View style={[styles.corner, styles.top, styles.start]} />
          <View style={[styles.corner, styles.top, styles.end]} />
          <View style={[styles.corner, styles.bottom, styles.start]} />
          <View style={[styles.corner, styles.bottom, styles.end]} />
        </View>
        <View style={styles.shade} />
      </View>
      <View style={styles.shade} />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  frame: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, pointerEvents: 'none' },
  shade: { flex: 1, backgroundColor: withAlpha(palette.navy, 0.78) },
  middle: { flexDirection: 'row', height: WINDOW },
  window: { width: WINDOW },
  corner: { position: 'absolute', width: 34, height: 34, borderColor: palette.gold },
  top: { top: 0, borderTopWidth: 4 },
  bottom: { bottom: 0, borderBottomWidth: 4 },
  start: { start: 0, borderStartWidth: 4 },
  end: { end: 0, borderEndWidth: 4 },
}));
