import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { LoaderMark } from './LoaderMark';

interface Props {
  /** Between 0, where nothing shows, and 1, where the mark looks like a loader at rest. */
  progress: SharedValue<number>;
  size?: number;
}

/** The loader's mark, led by a finger and not by the clock. */
export function PullCrest({ progress, size = 46 }: Props) {
  const whole = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.12], [0, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(progress.get(), [0, 1], [0.72, 1], Extrapolation.CLAMP) }],
  }));
  const crest = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.25, 0.85], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={whole}>
      <LoaderMark
        size={size}
        outer={useLedTurn(progress, -160)}
        inner={useLedTurn(progress, 160)}
        crest={crest}
      />
    </Animated.View>
  );
}

function useLedTurn(progress: SharedValue<number>, from: number) {
  return useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(progress.get(), [0, 1], [from, 0], Extrapolation.CLAMP)}deg` }],
  }));
}
