import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { spacing, themedStyleSheet } from '@/theme';
import { Backdrop } from '@/ui/base/Backdrop';

import { useKeyboardInset } from './insets';

interface ScrimProps {
  /** A touch beside the content. */
  onPress: () => void;
  align?: 'center' | 'bottom';
  closeLabel?: string;
  children: ReactNode;
}

/** Dims the screen and holds what lies over it clear of the keyboard. */
export function Scrim({ onPress, align = 'center', closeLabel, children }: ScrimProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // A panel at the bottom edge leaves room for the phone's bar, which lies under the keyboard.
  const covered = Math.max(0, useKeyboardInset() - (align === 'bottom' ? bottom : 0));
  const room = useAnimatedStyle(() => ({ paddingBottom: withTiming(covered, { duration: 250 }) }));
  return (
    <Animated.View style={[styles.scrim, { paddingTop: top }, room]}>
      <View style={[styles.content, styles[align]]}>{children}</View>
      <Backdrop onPress={onPress} label={closeLabel ?? t('common.close')} />
    </Animated.View>
  );
}

const styles = themedStyleSheet((palette) => ({
  scrim: { flex: 1, backgroundColor: palette.scrim },
  content: { flex: 1, pointerEvents: 'box-none' },
  center: { alignItems: 'center', justifyContent: 'center', padding: spacing.lg },
  bottom: { justifyContent: 'flex-end', paddingTop: spacing.xxl },
}));
