/*
 * Supplies two gold gradients that share one slanted direction, one with three colours and one
 * with two. Props are spread last, so a caller's style and children reach the gradient.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { authTheme } from '../look/authTheme';

const { goldLight, gold, goldDeep } = authTheme;
/**
 * Fractions of the box, so the slant follows its proportions.
 */
const START = { x: 0.12, y: 0 };
const END = { x: 0.88, y: 1 };

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The fill of the main buttons. */
export function GoldFill(props: Props) {
  return (
    <LinearGradient
      colors={[goldLight, gold, goldDeep]}
      locations={[0, 0.48, 1]}
      start={START}
      end={END}
      {...props}
    />
  );
}

/** The fill of what is chosen. */
export function ShortGoldFill(props: Props) {
  return <LinearGradient colors={[goldLight, goldDeep]} start={START} end={END} {...props} />;
}
