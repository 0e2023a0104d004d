import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, Easing } from 'react-native';

export interface TurningProps {
  /** For one turn, in milliseconds. */
  duration: number;
  backwards?: boolean;
  /** Whether it moves at the moment. */
  turning: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Turns without end. The phone's own driver moves this one view: the animations of the other library would make it lay
 * out the whole screen anew for every frame.
 */
export function Turning({ duration, backwards, turning, style, children }: TurningProps) {
  const [turns] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!turning) return;
    // By the clock, so that all pages show the same angle.
    const now = (Date.now() % duration) / duration;
    turns.setValue(now);
    const turn = { toValue: now + 1, duration, easing: Easing.linear, useNativeDriver: true };
    const endless = Animated.loop(Animated.timing(turns, turn));
    endless.start();
    return () => endless.stop();
  }, [duration, turning, turns]);

  const rotate = turns.interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', backwards ? '-360deg' : '360deg'],
  });
  return <Animated.View style={[style, { transform: [{ rotate }] }]}>{children}</Animated.View>;
}
