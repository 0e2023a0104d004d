/*
 * Shows a search icon, an input and whatever the caller adds behind it. The text belongs to the
 * caller, who gets each change through onChangeText. What the row does itself is bring the focus
 * to the input, at once or, on Android, after a short wait.
 */
import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { Platform, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';

import { KitInput } from '../field/KitInput';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  accessibilityLabel?: string;
  autoFocus?: boolean;
  trailing?: ReactNode;
}

// Android shows the keyboard only for a window that has the focus already, and a new panel is a new window.
const FOCUS_DELAY = 100;

/** The search row at the top of a panel. */
export function DropdownSearch({ value, onChangeText, autoFocus = true, trailing, ...field }: Props) {
  const { t } = useTranslation();
  const input = useRef<TextInput>(null);
  // Serves as the accessibility label too when the caller names none.
  const placeholder = field.placeholder ?? t('form.search');
  // Just one of the two ways is used: where the timer focuses, the input's own autoFocus is off.
  const focusLate = autoFocus && Platform.OS === 'android';

  useEffect(() => {
    if (!focusLate) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    // A panel that closes within the delay takes its row along, and the timer must not fire after
    // that.
    return () => clearTimeout(timer);
  }, [focusLate]);

  return (
    <View style={styles.row}>
      <Icon name="search" size={17} color={colors.brandInk} />
      <KitInput
        ref={input}
        size={13.5}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        accessibilityLabel={field.accessibilityLabel ?? placeholder}
        autoFocus={autoFocus && !focusLate}
        autoCapitalize="none"
        returnKeyType="search"
      />
      {trailing}
    </View>
  );
}

const styles = themedStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    backgroundColor: colors.canvasAlt,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSoft,
  },
}));
