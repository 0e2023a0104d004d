/*
 * Draws a switch from its `on` value alone and keeps no state, so it moves only when the caller
 * passes a new value.
 */
import { View } from 'react-native';

import { themedStyleSheet } from '@/theme';

/** Shows a switch; the row around it is what one presses. */
export function ToggleTrack({ on }: { on: boolean }) {
  return (
    <View style={[styles.track, on && styles.on]}>
      <View style={styles.knob} />
    </View>
  );
}

/**
 * Padding of 3 on both sides leaves 22 of the track's 28, just the knob's height.
 */
const styles = themedStyleSheet((palette, shadows) => ({
  track: {
    width: 46,
    height: 28,
    alignItems: 'flex-start',
    padding: 3,
    borderRadius: 14,
    backgroundColor: palette.segment,
  },
  on: { alignItems: 'flex-end', backgroundColor: palette.gold },
  knob: { width: 22, height: 22, borderRadius: 11, backgroundColor: '#FFFFFF', ...shadows.card },
}));
