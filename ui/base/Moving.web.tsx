import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import type { Motion } from './motion';
import type { MovingProps } from './Moving';

type Step = Record<string, unknown> & { transform?: Record<string, unknown>[] };

/** Lengths get their unit. Everything else has one, but for scales, which need none. */
const moved = ([way, value]: [string, unknown]) =>
  `${way}(${value}${typeof value === 'number' && way.startsWith('translate') ? 'px' : ''})`;

/** Keyframes are written to the page as they are, so that what moves has to stand there as the page reads it. */
const written = ({ transform, ...step }: Step) => ({
  ...step,
  ...(transform && { transform: transform.flatMap(Object.entries).map(moved).join(' ') }),
});

const inMilliseconds = (time: unknown) => time && `${time}ms`;

function rulesFor({ animationName, animationDuration, animationDelay, ...rest }: Motion): ViewStyle {
  const steps = Object.entries(animationName as Record<string, Step>);
  const rules = {
    ...rest,
    animationKeyframes: Object.fromEntries(steps.map(([name, step]) => [name, written(step)])),
    animationDuration: inMilliseconds(animationDuration),
    animationDelay: inMilliseconds(animationDelay),
  };
  return StyleSheet.create({ rules: rules as ViewStyle }).rules;
}

/** A view that moves by keyframes. */
export function Moving({ motion, style, ...view }: MovingProps) {
  return <View {...view} style={[style, motion && rulesFor(motion)]} />;
}
