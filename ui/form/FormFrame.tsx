import type { ReactNode } from 'react';
import { useState } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { themedStyleSheet } from '@/theme';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { RaisedCard } from '@/ui/surface/RaisedCard';

import { FormBody } from './FormBody';
import { useDropdownShowing } from './openDropdowns';
import { useScreenSpace } from './screenSpace';

interface SheetProps {
  head: ReactNode;
  footer: ReactNode;
  /** What scrolls between them. */
  children: ReactNode;
}

interface Props extends SheetProps {
  visible: boolean;
  onClose: () => void;
  label: string;
}

/** Dims the screen and holds a form in the middle of what the keyboard leaves free. */
export function FormFrame({ visible, onClose, label, ...sheet }: Props) {
  return (
    <ModalLayer visible={visible} onClose={onClose} label={label}>
      <Sheet {...sheet} />
    </ModalLayer>
  );
}

const MARGIN = 16;
/** On less height the head scrolls away with the fields, which need the room. */
const LOW = 480;

function Sheet({ head, footer, children }: SheetProps) {
  const { height, keyboard } = useScreenSpace();
  const { top, bottom } = useSafeAreaInsets();
  const listOpen = useDropdownShowing();
  const [covered, setCovered] = useState(keyboard);
  // The form stands still under an open list, which lies at its field.
  if (!listOpen && covered !== keyboard) setCovered(keyboard);

  const low = height - covered < LOW;
  // The phone's own bars stay free: the clock above, and below the one that the keyboard covers.
  const below = MARGIN + Math.max(covered, bottom);
  const space = useAnimatedStyle(() => ({ paddingBottom: withTiming(below, { duration: 250 }) }));
  return (
    <Animated.View style={[styles.scrim, { paddingTop: Math.max(MARGIN, top) }, space]}>
      <RaisedCard style={styles.sheet}>
        {!low && head}
        <FormBody head={low && head}>{children}</FormBody>
        {footer}
      </RaisedCard>
    </Animated.View>
  );
}

const styles = themedStyleSheet((colors) => ({
  scrim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: MARGIN,
    backgroundColor: colors.scrim,
  },
  sheet: { maxWidth: 440, maxHeight: '92%' },
}));
