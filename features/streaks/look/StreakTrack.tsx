import { View } from 'react-native';

import { themedStyleSheet } from '@/theme';

import { AccentFill } from './AccentFill';

interface Props {
  /** 0 to 100. A little shows from the start. */
  pct: number;
  height?: number;
}

export function StreakTrack({ pct, height = 7 }: Props) {
  const width = `${Math.min(Math.max(pct, 2), 100)}%` as const;
  return (
    <View style={[styles.track, { height, borderRadius: height }]}>
      <AccentFill style={{ width, height, borderRadius: height }} />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  track: { alignSelf: 'stretch', overflow: 'hidden', backgroundColor: palette.borderSoft },
}));
