import type { ReactNode } from 'react';
import { useState } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { themedStyleSheet } from '@/theme';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { RaisedCard } from '@/ui/surface/RaisedCard';

import { useDropdownShowing } from './openDropdowns';
import { useScreenSpace } from './screenSpace';

interface Props {
  visible: boolean;
  onClose: () => void;
  label: string;
  children: ReactNode;
}

/** Dims the screen and holds a form in the middle of what the keyboard leaves free. */
export function FormFrame({ visible, onClose, label, children }: Props) {
  return (
    <ModalLayer visible={visible} onClose={onClose} label={label}>
      <FreeSpace>{children}</FreeSpace>
    </ModalLayer>
  );
}

const MARGIN = 16;

function FreeSpace({ children }: { children: ReactNode }) {
  const { keyboard } = useScreenSpace();
  const listOpen = useDropdownShowing();
  const [covered, setCovered] = useState(keyboard);
  // The form stands still under an open list, which lies at its field.
  if (!listOpen && covered !== keyboard) setCovered(keyboard);

  const space = useAnimatedStyle(() => ({ paddingBottom: withTiming(covered + MARGIN, { duration: 250 }) }));
  return (
    <Animated.View style={[styles.scrim, space]}>
      <RaisedCard style={styles.sheet}>{children}</RaisedCard>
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
