import { use } from 'react';
import type { Ref } from 'react';
import type { TextInputProps, TextStyle } from 'react-native';
import { Platform, TextInput } from 'react-native';

import { ARABIC } from '@/i18n/isolate';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { activeAppearance, bodyFonts, colors, themedStyleSheet } from '@/theme';

import { FieldsHeld } from '../FormFields';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  size?: number;
  /** See `useFigures`. */
  settle?: () => void;
}

// Numbers and addresses read from the left in every language.
const READS_FROM_LEFT = new Set<TextInputProps['keyboardType']>([
  'phone-pad',
  'email-address',
  'url',
  'numeric',
  'number-pad',
  'decimal-pad',
  'numbers-and-punctuation',
]);

/** Only an iPhone has a keyboard of this name, and only Android a "numeric" one with a minus. */
const WITH_MINUS = Platform.select<TextInputProps>({
  android: { keyboardType: 'numeric' },
  web: { inputMode: 'text' },
  default: {},
});

/** Keeps numbers and addresses in order inside Arabic. A browser knows one of the two words, a phone needs both. */
export const fromLeft: Pick<TextStyle, 'direction' | 'writingDirection'> = Platform.select({
  web: { writingDirection: 'ltr' },
  default: { writingDirection: 'ltr', direction: 'ltr' },
});

/** A browser would put the groups of a phone number in Arabic digits in the order of Arabic words. */
export const asTyped = (keyboardType: TextInputProps['keyboardType']) =>
  Platform.OS === 'web' && keyboardType === 'phone-pad' && ({ unicodeBidi: 'bidi-override' } as object);

/** A browser takes the direction from what is typed, and that of a placeholder from nowhere. */
const readingWay = () => ({ dir: isLayoutRTL() ? 'rtl' : 'ltr' });

/** The bare text input of every field; its shell draws the border and the focus. */
export function KitInput({ size = 14, settle, style, ...input }: Props) {
  const held = use(FieldsHeld);
  // An Arabic example reads in its own order until there is a number.
  const readsFromLeft =
    READS_FROM_LEFT.has(input.keyboardType) && (!!input.value || !ARABIC.test(input.placeholder ?? ''));
  return (
    <TextInput
      keyboardAppearance={activeAppearance()}
      placeholderTextColor={colors.faint}
      selectionColor={colors.brandInk}
      maxFontSizeMultiplier={1.2}
      // What takes one line is a name or a code, and nobody's misspelling.
      autoCorrect={input.multiline === true}
      {...input}
      // A browser knows only the older word.
      {...(input.submitBehavior === 'submit' && { blurOnSubmit: false })}
      editable={input.editable !== false && !held}
      onBlur={(event) => {
        input.onBlur?.(event);
        settle?.();
      }}
      {...(input.keyboardType === 'numbers-and-punctuation' && WITH_MINUS)}
      {...(Platform.OS === 'web' && !input.value && readingWay())}
      style={[
        styles.input,
        { fontSize: size },
        atStart(),
        Platform.OS === 'web' && styles.browser,
        readsFromLeft && [fromLeft, asTyped(input.keyboardType)],
        style,
      ]}
    />
  );
}

const styles = themedStyleSheet(() => ({
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    padding: 0,
    fontFamily: bodyFonts.medium,
    color: colors.ink,
  },
  // Grows with its text, and leaves the sign of focus to its shell, as a phone's input does.
  browser: { fieldSizing: 'content', outlineStyle: 'none', textOverflow: 'ellipsis' } as object,
}));

/**
 * Aligns a text of the other direction too with the start of its field. An iPhone would go by its own language, not by
 * the app's.
 */
export const atStart = (): TextStyle => ({ textAlign: isLayoutRTL() ? 'right' : 'left' });
