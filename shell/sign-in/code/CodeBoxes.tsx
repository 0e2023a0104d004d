import { useEffect, useRef } from 'react';
import { Platform, Pressable, StyleSheet, TextInput, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/base/Text';
import { fromLeft } from '@/ui/form/field/KitInput';

import { authTheme } from '../look/authTheme';
import type { OtpChallengeState } from './useOtpChallenge';

/** The card has come to rest by then. */
const FOCUS_DELAY = 350;

/** One box for each digit. What takes the typing is an unseen input behind them. */
export function CodeBoxes({ state }: { state: OtpChallengeState }) {
  const { t } = useTranslation();
  const input = useRef<TextInput>(null);
  const { challenge, code, error, locked, verifying } = state;
  const { codeLength } = challenge;

  // Asking for another code takes the focus away, whatever comes of it.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [challenge, error]);

  const write = () => {
    // A phone's browser shows its keyboard only at once; a phone brings a dismissed one back only after a pause.
    if (Platform.OS === 'web') return input.current?.focus();
    input.current?.blur();
    requestAnimationFrame(() => input.current?.focus());
  };

  return (
    <View>
      <TextInput
        ref={input}
        value={code}
        // The keyboard stays while the code is checked, for the case that it is wrong.
        onChangeText={(text) => !verifying && state.setCode(text)}
        editable={!locked}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        caretHidden
        accessibilityElementsHidden
        importantForAccessibility="no"
        // In a browser it can't be hidden from those who hear the page, since it has the focus.
        accessibilityLabel={t('auth.otp.codeLabel')}
        style={styles.input}
      />
      <Pressable
        onPress={write}
        accessibilityRole="button"
        accessibilityLabel={t('auth.otp.a11y.codeField', { count: codeLength })}
        accessibilityValue={{ text: [...code].join(' ') }}
        style={[styles.boxes, fromLeft]}
      >
        {Array.from({ length: codeLength }, (_, place) => (
          <View
            key={place}
            style={[
              styles.box,
              place < code.length && styles.filled,
              place === code.length && !locked && styles.active,
              error !== null && styles.wrong,
            ]}
          >
            <Text family="body" weight="bold" size="figure" color={authTheme.white}>
              {code[place] ?? ''}
            </Text>
          </View>
        ))}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  input: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none' },
  boxes: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  box: {
    flex: 1,
    maxWidth: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: authTheme.inputBorderSoft,
    borderRadius: 14,
    backgroundColor: authTheme.inputBg,
  },
  filled: { borderColor: authTheme.ghostBorder, backgroundColor: authTheme.ghostPressed },
  active: { borderColor: authTheme.focusBorder, boxShadow: `0px 0px 0px 4px ${authTheme.focusRing}` },
  wrong: { borderColor: authTheme.errorBorder },
});
