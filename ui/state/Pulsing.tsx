import type { ViewProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { usePulse } from './pulse';

/** A view that fades and comes back, in step with all others. */
export function Pulsing({ style, ...view }: ViewProps) {
  const pulse = usePulse();
  const opacity = useAnimatedStyle(() => ({ opacity: 0.4 + 0.6 * pulse.get() }));
  return <Animated.View {...view} style={[style, opacity]} />;
}
