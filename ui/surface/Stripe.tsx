import { View } from 'react-native';

import { themedStyleSheet } from '@/theme';

interface Props {
  color: string;
  along?: 'start' | 'top';
}

/** On the edge of a card, between its corners: a colour that tells it from its neighbours. */
export const Stripe = ({ color, along = 'start' }: Props) => (
  <View style={[styles.stripe, styles[along], { backgroundColor: color }]} />
);

const CORNER = 14;
const WIDTH = 4;

const styles = themedStyleSheet(() => ({
  stripe: { position: 'absolute', pointerEvents: 'none' },
  start: {
    top: CORNER,
    bottom: CORNER,
    start: 0,
    width: WIDTH,
    borderTopEndRadius: WIDTH,
    borderBottomEndRadius: WIDTH,
  },
  top: {
    top: 0,
    start: CORNER,
    end: CORNER,
    height: WIDTH,
    borderBottomStartRadius: WIDTH,
    borderBottomEndRadius: WIDTH,
  },
}));
