import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import type { Motion } from './motion';

export interface MovingProps extends ViewProps {
  /** Nothing lets it rest. */
  motion: Motion | undefined;
}

/** A view that moves by keyframes. */
export function Moving({ motion, style, ...view }: MovingProps) {
  return <Animated.View {...view} style={[style, motion]} />;
}
