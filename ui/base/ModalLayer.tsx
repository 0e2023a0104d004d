import type { ReactNode } from 'react';
import { memo, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import type { ModalProps } from 'react-native';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { useScreenInView } from '@/core/screenInView';
import { watchers } from '@/core/watchers';
import { useBackCloses } from '@/platform/wayBack';

import { useFocusReturn } from './keyboardFocus';
import { RowName } from './rowName';

interface Props {
  visible: boolean;
  /** The system's back action or the Escape key. The owner then hides the layer, or doesn't. */
  onClose: () => void;
  /** Once for each time the layer was shown, when nothing of it is left on the screen. */
  onClosed?: () => void;
  /** What the layer is, for those who hear it. */
  label?: string;
  animationType?: ModalProps['animationType'];
  children: ReactNode;
}

// iOS tells when a dialog has gone, a browser too, but neither of them always; Android needs no wait.
const CLOSING_TIME = Platform.OS === 'android' ? 0 : 400;

const leaving = new Set<object>();
const { watch, tell } = watchers();

function setLeaving(layer: object, isLeaving: boolean) {
  if (isLeaving) leaving.add(layer);
  else leaving.delete(layer);
  tell();
}

// Only iOS minds a layer that is still on its way out.
const isFree = () => Platform.OS !== 'ios' || leaving.size === 0;

/**
 * Every dialog, sheet and picker stands on one of these. It covers the whole screen, bars included, keeps the
 * keyboard focus inside and gives it back, and lies above whatever was open before it.
 *
 * iOS refuses a layer while another one of the same owner is open or still leaving. So a layer waits for those
 * that leave, and one that opens over an open one is to be drawn among that one's children. Alerts are exempt:
 * they lie above everything.
 *
 * A tapped notification opens its screen whatever lies on this one. So a layer goes and comes back with its screen.
 */
export function ModalLayer({
  visible: wanted,
  onClose,
  onClosed,
  label,
  animationType = 'fade',
  children,
}: Props) {
  const visible = useScreenInView() && wanted;
  const [phase, setPhase] = useState<'away' | 'shown' | 'leaving'>('away');
  const free = useSyncExternalStore(watch, isFree, isFree);
  if (visible && phase === 'away' && free) setPhase('shown');
  if (!visible && phase === 'shown') setPhase('leaving');

  useEffect(() => {
    if (phase !== 'leaving') return;
    const layer = {};
    setLeaving(layer, true);
    const timer = setTimeout(() => setPhase('away'), CLOSING_TIME);
    return () => {
      clearTimeout(timer);
      setLeaving(layer, false);
    };
  }, [phase]);

  // A browser's dialog takes the keyboard when its movement has ended, also from a list that was opened meanwhile.
  // So there it stands at once, and what it holds moves in.
  const moving = useReducedMotion() ? 'none' : animationType;
  const standing = Platform.OS === 'web' && phase === 'shown';

  useBackCloses(phase === 'shown', onClose);

  const leaving = phase === 'leaving';
  // In a browser what fades away would still take the taps that are meant for what lies below.
  const reach = { inert: leaving };

  const away = phase === 'away';
  useFocusReturn(!away);
  const reportClosed = useEffectEvent(() => onClosed?.());
  useEffect(() => {
    return away ? undefined : () => reportClosed();
  }, [away]);

  if (away) return null;
  const content = (
    <Content leaving={leaving}>
      {/* It may be drawn in a row, but is no part of that. */}
      <RowName value="">{children}</RowName>
    </Content>
  );
  return (
    <Modal
      visible={phase === 'shown'}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={standing ? 'none' : moving}
      onRequestClose={onClose}
      onDismiss={() => setPhase('away')}
      aria-label={label}
    >
      {Platform.OS === 'web' ? (
        <View {...reach} style={comingIn[moving]}>
          {content}
        </View>
      ) : (
        content
      )}
    </Modal>
  );
}

const animationDuration = '220ms';
const comingIn = StyleSheet.create({
  none: { flex: 1 },
  fade: { flex: 1, animationDuration, animationKeyframes: { '0%': { opacity: 0 } } } as object,
  slide: {
    flex: 1,
    animationDuration,
    animationKeyframes: { '0%': { transform: 'translateY(100%)' } },
  } as object,
});

interface ContentProps {
  leaving: boolean;
  children: ReactNode;
}

/** Fades as it was: owners let go of a record together with the dialog that shows it. */
const Content = memo(
  ({ children }: ContentProps) => children,
  (_shown, next) => next.leaving,
);
Content.displayName = 'Content';

/**
 * For an action that is chosen in a layer but needs the screen, or another layer: `defer` it, close the layer,
 * and give `run` to `onClosed`. It runs exactly once, after 400 ms at the latest; of two the later one counts.
 */
export function useAfterClosing() {
  const pending = useRef<{ action: () => void; timer: ReturnType<typeof setTimeout> }>(undefined);

  const run = () => {
    const chosen = pending.current;
    if (!chosen) return;
    pending.current = undefined;
    clearTimeout(chosen.timer);
    chosen.action();
  };
  const defer = (action: () => void) => {
    clearTimeout(pending.current?.timer);
    pending.current = { action, timer: setTimeout(run, 400) };
  };
  return { defer, run };
}
