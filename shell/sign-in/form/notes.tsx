/*
 * Draws three kinds of message for the sign-in screens: a boxed hint with an icon, a numbered list
 * of steps, and an error box. All are plain views of their props, and their texts share one style
 * that makes them wrap beside the icon or number. The error box alone also passes its text to
 * useAnnouncement.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { radius } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useAnnouncement } from '@/ui/base/useAnnouncement';

import { authTheme } from '../look/authTheme';

/** Explains why something is asked for. */
export function HelperNote({ icon, children }: { icon: IconName; children: ReactNode }) {
  // The children are placed inside a Text, so they should be strings or nested text rather than
  // views.
  return (
    <View style={styles.note}>
      <Icon name={icon} size={19} color={authTheme.gold} />
      <Text family="body" weight="medium" size="caption" color={authTheme.noteText} style={styles.words}>
        {children}
      </Text>
    </View>
  );
}

/** What is going to happen, step by step. */
export function StepList({ steps }: { steps: string[] }) {
  // Numbers come from the position, so the first step shows 1. The step's text is its key, which
  // means that two steps with the same wording would clash.
  return (
    <View style={styles.steps}>
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <View style={styles.badge}>
            <Text family="body" weight="extrabold" size="caption" color={authTheme.gold}>
              {index + 1}
            </Text>
          </View>
          <Text
            family="body"
            weight="medium"
            size="small"
            color={authTheme.textSecondary}
            style={styles.words}
          >
            {step}
          </Text>
        </View>
      ))}
    </View>
  );
}

export function ErrorBanner({ message }: { message: string }) {
  // The same string is announced and shown. The box is drawn even for an empty message, so a
  // parent leaves the banner out when there is no error.
  useAnnouncement(message);
  return (
    <View style={styles.error}>
      <Icon name="error_outline" size={18} color={authTheme.errorText} />
      <Text family="body" weight="medium" size="small" color={authTheme.errorText} style={styles.words}>
        {message}
      </Text>
    </View>
  );
}

/**
 * In words, flex: 1 limits the text to the width left in its row; without it a long sentence could
 * run past the edge instead of wrapping.
 */
const styles = StyleSheet.create({
  words: { flex: 1, lineHeight: 18 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    marginBottom: 2,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: authTheme.noteBorder,
    borderRadius: radius.lg,
    backgroundColor: authTheme.noteBg,
  },
  steps: { gap: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  badge: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: authTheme.chipBorder,
    borderRadius: 9,
    backgroundColor: authTheme.chipBg,
  },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: authTheme.errorBoxBorder,
    borderRadius: radius.lg,
    backgroundColor: authTheme.errorBoxBg,
  },
});
