import type { ReactNode } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { themedStyleSheet } from '@/theme';
import { Backdrop } from '@/ui/base/Backdrop';
import { ModalLayer } from '@/ui/base/ModalLayer';

const ENTER = { duration: 220, easing: Easing.out(Easing.cubic) };
const LEAVE = { duration: 160, easing: Easing.in(Easing.quad) };
// In a browser a virtual list takes its width as it is seen, so there the card keeps its size.
const isWeb = Platform.OS === 'web';
const SMALL = isWeb ? 1 : 0.95;

interface Props {
  visible: boolean;
  onClose: () => void;
  label: string;
  /** Lies over the whole screen, card and all. */
  overlay?: ReactNode;
  children: ReactNode;
}

/** A card that comes down from the header over the dimmed screen. */
export function DropDown({ visible, onClose, label, overlay, children }: Props) {
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);
  return (
    // A browser's dialog fades by itself, and lets go of the page at once.
    <ModalLayer
      visible={isWeb ? visible : drawn}
      onClose={onClose}
      label={label}
      animationType={isWeb ? 'fade' : 'none'}
    >
      <MovingCard leaving={!visible} onGone={() => setDrawn(false)} onClose={onClose}>
        {children}
      </MovingCard>
      {overlay}
    </ModalLayer>
  );
}

interface CardProps {
  leaving: boolean;
  onGone: () => void;
  onClose: () => void;
  children: ReactNode;
}

function MovingCard({ leaving, onGone, onClose, children }: CardProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const shown = useSharedValue(0);
  const gone = useEffectEvent(onGone);
  useEffect(() => {
    shown.set(withTiming(leaving ? 0 : 1, leaving ? LEAVE : ENTER));
    if (!leaving) return;
    const timer = setTimeout(() => gone(), LEAVE.duration);
    return () => clearTimeout(timer);
  }, [leaving, shown]);

  const scrim = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const moving = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: -10 * (1 - shown.get()) }, { scale: SMALL + (1 - SMALL) * shown.get() }],
  }));
  return (
    <View pointerEvents={leaving ? 'none' : 'auto'} style={[styles.window, { paddingTop: top + 48 }]}>
      <Animated.View style={[styles.raised, { maxHeight: 0.78 * height }, moving]}>
        <View style={styles.card}>{children}</View>
      </Animated.View>
      <Animated.View style={[styles.scrim, scrim]}>
        <Backdrop onPress={onClose} label={t('common.close')} />
      </Animated.View>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  window: { flex: 1, alignItems: 'center', paddingHorizontal: 12 },
  // A view that clips its content clips its shadow too, so there are two.
  raised: {
    zIndex: 1,
    width: '100%',
    maxWidth: 560,
    borderRadius: 22,
    backgroundColor: palette.surface,
    ...shadows.lifted,
  },
  card: { flexShrink: 1, overflow: 'hidden', borderRadius: 22 },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: palette.scrim },
}));
