import { StyleSheet, View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';

interface Props {
  color: string;
  along?: 'start' | 'top';
}

/** On the edge of a card: a colour that tells it from its neighbours. At the start it stands between the corners. */
export const Stripe = ({ color, along = 'start' }: Props) =>
  along === 'start' ? (
    <View style={[styles.start, { backgroundColor: color }]} />
  ) : (
    <View style={styles.corners}>
      <View style={[styles.top, { backgroundColor: color }]} />
    </View>
  );

const CORNER = 14;
const WIDTH = 4;

const styles = themedStyleSheet(() => ({
  start: {
    position: 'absolute',
    pointerEvents: 'none',
    top: CORNER,
    bottom: CORNER,
    start: 0,
    width: WIDTH,
    borderTopEndRadius: WIDTH,
    borderBottomEndRadius: WIDTH,
  },
  // Those of the card, within its border. A card that clipped what it holds would lose its shadow.
  corners: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    overflow: 'hidden',
    borderRadius: radius.xxl - 1,
  },
  top: { height: WIDTH },
}));
