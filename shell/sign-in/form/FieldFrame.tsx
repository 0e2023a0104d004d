/*
 * Draws what surrounds an input on the sign-in forms: a label above, a bordered box with a
 * coloured ring, and a note below. A caller reduces error, validity and focus to one state with
 * fieldState and hands it to FieldFrame, which uses it as a key for both the box style and the
 * ring colour. The error text goes to FieldNote separately, so the same error must reach both for
 * box and note to agree.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { radius } from '@/theme';
import { Text } from '@/ui/base/Text';
import { useAnnouncement } from '@/ui/base/useAnnouncement';

import { authTheme } from '../look/authTheme';

/** A mistake outranks a valid entry, and that outranks the focus. */
export type FieldState = 'idle' | 'focused' | 'valid' | 'error';

export function fieldState(error: string | null | undefined, valid: boolean, focused: boolean): FieldState {
  // An empty string counts as no error: '' with valid true gives 'valid', while 'x' with valid and
  // focused both true gives 'error'.
  if (error) return 'error';
  if (valid) return 'valid';
  return focused ? 'focused' : 'idle';
}

export function FieldLabel({ children }: { children: string }) {
  return (
    <Text family="body" weight="bold" size="caption" color={authTheme.labelStrong} style={styles.label}>
      {children}
    </Text>
  );
}

/** What stands under a field. */
export function FieldNote({ error, hint }: { error?: string | null; hint?: string }) {
  // The hint shows only while there is no error, as both share one line.
  const note = error || hint;
  // Stays above the early return, since hooks must run on every render, even when no note is
  // drawn.
  useAnnouncement(error);
  if (!note) return null;
  return (
    <Text
      family="body"
      weight="medium"
      size="caption"
      color={error ? authTheme.errorText : authTheme.textMuted}
      style={styles.note}
    >
      {note}
    </Text>
  );
}

/** The light around a control; the control must not clip it. */
export function FocusRing({ color }: { color: string }) {
  return <View style={[styles.ring, { borderColor: color }]} />;
}

interface Props {
  state: FieldState;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box in which one types. */
export function FieldFrame({ state, style, children }: Props) {
  return (
    <View style={[styles.frame, styles[state], style]}>
      {state !== 'idle' && <FocusRing color={RINGS[state]} />}
      {children}
    </View>
  );
}

/**
 * There is no entry for 'idle', so FieldFrame must test for it before the lookup. A new state
 * needs a colour here and a style of the same name below.
 */
const RINGS = {
  focused: authTheme.focusRing,
  valid: authTheme.validRing,
  error: authTheme.errorRing,
};

/**
 * The three active states widen the border and take the same amount off the padding, 1 + 15 = 1.5
 * + 14.5 = 16, so the content doesn't shift sideways unless a caller's style overrides the
 * padding.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 8 },
  note: { marginTop: 7 },
  ring: {
    position: 'absolute',
    top: -5,
    bottom: -5,
    start: -5,
    end: -5,
    borderWidth: 4,
    borderRadius: radius.xxl,
    pointerEvents: 'none',
  },
  frame: {
    height: 53,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: radius.lg,
    backgroundColor: authTheme.inputBg,
  },
  idle: { borderColor: authTheme.inputBorder },
  focused: { borderWidth: 1.5, paddingHorizontal: 14.5, borderColor: authTheme.focusBorder },
  valid: { borderWidth: 1.5, paddingHorizontal: 14.5, borderColor: authTheme.validBorder },
  error: { borderWidth: 1.5, paddingHorizontal: 14.5, borderColor: authTheme.errorBorder },
});
