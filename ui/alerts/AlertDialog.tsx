import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/ui/base/Text';
import { TopWindow } from '@/ui/base/TopWindow';
import { translator } from '@/i18n/translator';
import { colors, themedStyleSheet } from '@/theme';

import { DialogButton } from './DialogButton';
import { DialogCard } from './DialogCard';
import { alertClosed } from './queue';
import type { AlertButton, AlertRequest } from './queue';

const ENTER = { duration: 200, easing: Easing.inOut(Easing.ease) };
const LEAVE = { ...ENTER, duration: 150 };
const LOOKS = { default: 'filled', cancel: 'outlined', destructive: 'danger' } as const;

interface Props {
  request: AlertRequest;
  /** The dialog has faded out. */
  onGone: () => void;
}

export function AlertDialog({ request, onGone }: Props) {
  const { title, message, buttons, options } = request;
  const insets = useSafeAreaInsets();
  const answered = useRef(false);
  const [leaving, setLeaving] = useState(false);
  const shown = useSharedValue(0);

  const gone = useEffectEvent(onGone);
  useEffect(() => {
    shown.set(withTiming(leaving ? 0 : 1, leaving ? LEAVE : ENTER));
    if (!leaving) return;
    const timer = setTimeout(() => gone(), LEAVE.duration);
    return () => clearTimeout(timer);
  }, [leaving, shown]);

  const answer = (respond: () => void) => {
    if (answered.current) return;
    answered.current = true;
    setLeaving(true);
    respond();
  };
  const press = (button: AlertButton) =>
    answer(() => {
      alertClosed();
      button.onPress?.();
    });
  const dismiss = () => {
    if (options?.cancelable === false) return;
    answer(() => {
      options?.onDismiss?.();
      alertClosed();
    });
  };

  const scrim = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const card = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: 10 * (1 - shown.get()) }, { scale: 0.94 + 0.06 * shown.get() }],
  }));

  return (
    <TopWindow onClose={dismiss} label={title}>
      <View
        accessibilityViewIsModal
        onAccessibilityEscape={dismiss}
        pointerEvents={leaving ? 'none' : 'auto'}
        style={[styles.window, { paddingTop: insets.top + 12, paddingBottom: insets.bottom + 12 }]}
      >
        <View style={styles.above} />
        <Animated.View style={[styles.place, card]}>
          <DialogCard
            kind={buttons.some(({ style }) => style === 'destructive') ? 'danger' : 'info'}
            icon={options?.icon}
          >
            <Text
              accessibilityRole="header"
              align="center"
              weight="extrabold"
              size={16.5}
              style={styles.title}
            >
              {title}
            </Text>
            {message ? (
              <ScrollView
                showsVerticalScrollIndicator={false}
                style={styles.message}
                contentContainerStyle={styles.words}
              >
                <Text align="center" size={12} color={colors.muted} style={styles.lines}>
                  {message}
                </Text>
              </ScrollView>
            ) : null}
            <View style={styles.buttons}>
              {buttons.map((button, index) => (
                <DialogButton
                  key={index}
                  label={button.text ?? translator.t('kit.ok')}
                  look={LOOKS[button.style ?? 'default']}
                  icon={button.icon}
                  onPress={() => press(button)}
                />
              ))}
            </View>
          </DialogCard>
        </Animated.View>
        {/* Last, so that the keyboard's focus starts at the buttons. */}
        <Animated.View style={[styles.scrim, scrim]}>
          <Pressable
            onPress={dismiss}
            accessibilityRole="button"
            accessibilityLabel={translator.t('kit.dismiss')}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
    </TopWindow>
  );
}

const styles = themedStyleSheet((palette) => ({
  window: { flex: 1, alignItems: 'center' },
  // The card begins at 30 % of the height, or higher if it needs the room.
  above: { flexBasis: '30%', flexShrink: 1 },
  place: { zIndex: 1, width: '100%', maxWidth: 420, paddingHorizontal: 26 },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: palette.scrim },
  title: { marginTop: 8 },
  message: { flexGrow: 0, maxHeight: 140, marginTop: 8 },
  words: { alignItems: 'center' },
  lines: { maxWidth: 260, lineHeight: 18 },
  buttons: { alignSelf: 'stretch', gap: 9, marginTop: 16 },
}));
