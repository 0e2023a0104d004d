import type { ReactNode } from 'react';
import { useState } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { themedStyleSheet } from '@/theme';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { RaisedCard } from '@/ui/surface/RaisedCard';

import { FormBody } from './FormBody';
import { useDropdownShowing } from './select/openDropdowns';
import { useScreenSpace } from './select/screenSpace';

interface SheetProps {
  head: ReactNode;
  footer: ReactNode;
  /** What scrolls between them. */
  children: ReactNode;
  /** In a form of several steps: each begins at its top, wherever the one before was left. */
  step?: number | string;
  /** Its record is still coming: what stands in for the fields tells nothing of their height. */
  reading: boolean;
  /** It takes the whole screen, but for the phone's own bars. */
  fullScreen?: boolean;
}

interface Props extends SheetProps {
  visible: boolean;
  onClose: () => void;
  label: string;
}

/** Dims the screen and holds a form in the middle of what the keyboard leaves free, or in all of it. */
export function FormFrame({ visible, onClose, label, ...sheet }: Props) {
  return (
    <ModalLayer
      visible={visible}
      onClose={onClose}
      label={label}
      animationType={sheet.fullScreen ? 'slide' : 'fade'}
    >
      <Sheet {...sheet} />
    </ModalLayer>
  );
}

const MARGIN = 16;
/** The part of that which a form takes at the most. */
const MOST = 0.92;
/** On less height the head scrolls away with the fields, which need the room. */
const LOW = 480;

function Sheet({ head, footer, children, step, reading, fullScreen = false }: SheetProps) {
  const { height, keyboard } = useScreenSpace();
  const { top, bottom } = useSafeAreaInsets();
  const listOpen = useDropdownShowing();
  const [covered, setCovered] = useState(keyboard);
  // The form stands still under an open list, which lies at its field.
  if (!listOpen && covered !== keyboard) setCovered(keyboard);
  const low = height - covered < LOW;
  // The phone's own bars stay free: the clock above, and below the one that the keyboard covers.
  const above = Math.max(MARGIN, top);
  const below = (fullScreen ? 0 : MARGIN) + Math.max(covered, bottom);
  // A search that finds less must not move the field that one is typing in.
  const [tallest, setTallest] = useState(0);
  const room = MOST * (height - above - below);
  const space = useAnimatedStyle(() => ({ paddingBottom: withTiming(below, { duration: 250 }) }));
  const content = (
    <>
      {!low && head}
      <FormBody key={step} head={low && head}>
        {children}
      </FormBody>
      {footer}
    </>
  );
  if (fullScreen) {
    return <Animated.View style={[styles.page, { paddingTop: top }, space]}>{content}</Animated.View>;
  }
  return (
    <Animated.View style={[styles.scrim, { paddingTop: above }, space]}>
      <RaisedCard
        style={[styles.sheet, { minHeight: Math.min(tallest, room) }]}
        onLayout={({ nativeEvent: { layout } }) =>
          !reading && setTallest((before) => Math.max(before, layout.height))
        }
      >
        {content}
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
  page: { flex: 1, backgroundColor: colors.surface },
  sheet: { maxWidth: 440, maxHeight: `${MOST * 100}%` },
}));
