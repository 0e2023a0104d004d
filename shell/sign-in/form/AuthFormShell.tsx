/*
 * Lays out a signed-out form screen: a scrolling page with a back button and brand mark, the title
 * and subtitle, a card for the fields and an optional footer. The card key ties the parts
 * together. When it changes, React mounts a new card, whose entrance then starts afresh, and a
 * layout effect puts the page back to its top. The frame around the card stays mounted through
 * such a step, so the title and subtitle just take their new text.
 */
import { router } from 'expo-router';
import type { ComponentRef, ReactNode } from 'react';
import { useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/base/Icon';
import { LiveText } from '@/ui/base/LiveText';
import { Moving } from '@/ui/base/Moving';
import { Text } from '@/ui/base/Text';
import { KeyboardScrollView } from '@/ui/screen/keyboard';

import { AuthBackground } from '../look/AuthBackground';
import { authTheme } from '../look/authTheme';
import { BrandMark } from '../look/BrandMark';
import { useEntrance } from '../look/motion';

interface Props {
  title: string;
  subtitle: string;
  /**
   * Comes after a flexible space, so it sits at the bottom of a short page and scrolls along with
   * a long one.
   */
  footer?: ReactNode;
  /** One screen back, when not given. */
  onBack?: () => void;
  /** A new one replaces the card: what was typed in it is gone, and it enters again. */
  cardKey: string;
  children: ReactNode;
}

/** The frame of the signed-out form screens. */
export function AuthFormShell({ title, subtitle, footer, onBack, cardKey, children }: Props) {
  const { t } = useTranslation();
  // The insets go into the padding of the content, not around the scroller, so the page can scroll
  // beneath the status bar.
  const { top, bottom } = useSafeAreaInsets();
  const scroller = useRef<ComponentRef<typeof KeyboardScrollView>>(null);
  // Each step begins at its top, wherever the one before was left. The first is there: a browser would lay it out twice.
  const shown = useRef(cardKey);
  // A layout effect runs before the new step is painted, so the old scroll position doesn't show
  // for a moment. It depends on the key alone: a new title or an error in the card leaves the page
  // where it is.
  useLayoutEffect(() => {
    if (shown.current !== cardKey) scroller.current?.scrollTo({ y: 0, animated: false });
    // Must follow the comparison: set before it, the two keys would match and no step would
    // scroll.
    shown.current = cardKey;
  }, [cardKey]);
  return (
    <AuthBackground variant="form">
      <KeyboardScrollView
        ref={scroller}
        style={styles.scroller}
        contentContainerStyle={[styles.content, { paddingTop: top + 14, paddingBottom: bottom + 10 }]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.head}>
          <Pressable
            onPress={onBack ?? router.back}
            accessibilityRole="button"
            accessibilityLabel={t('auth.a11y.goBack')}
            style={styles.touch}
          >
            {({ pressed }) => (
              <View style={[styles.back, pressed && styles.pressed]}>
                <Icon name="arrow_back" size={21} color={authTheme.white} />
              </View>
            )}
          </Pressable>
          <BrandMark size={38} />
        </View>
        <View style={styles.words}>
          <LiveText
            accessibilityRole="header"
            family="display"
            weight="semibold"
            size="figure"
            color={authTheme.white}
            tracking={-0.7}
          >
            {title}
          </LiveText>
          <Text family="body" weight="medium" color={authTheme.textSecondary} style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
        <FormCard key={cardKey}>{children}</FormCard>
        <View style={styles.space} />
        {footer}
      </KeyboardScrollView>
    </AuthBackground>
  );
}

/**
 * A component of its own, so that the key given to it renews the state of the useEntrance hook as
 * well. Called in the shell, the hook would live on from step to step.
 */
function FormCard({ children }: { children: ReactNode }) {
  return (
    <Moving style={styles.card} motion={useEntrance(0, 320, 10)}>
      {children}
    </Moving>
  );
}

/**
 * The back button takes touches on 44 by 44, but its margin of -2 on each side leaves it 40 in the
 * layout, the size of the visible chip. The content's flexGrow lets the space above the footer
 * stretch on a short page, and on a long one that space still keeps 12.
 */
const styles = StyleSheet.create({
  scroller: { flex: 1 },
  content: { flexGrow: 1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  touch: { width: 44, height: 44, margin: -2, alignItems: 'center', justifyContent: 'center' },
  back: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: authTheme.chipBorder,
    borderRadius: 13,
    backgroundColor: authTheme.chipBg,
  },
  pressed: { backgroundColor: authTheme.chipPressed },
  words: { marginTop: 26, marginBottom: 20, paddingHorizontal: 20 },
  subtitle: { marginTop: 6, lineHeight: 20 },
  card: {
    gap: 16,
    marginHorizontal: 18,
    padding: 18,
    borderWidth: 1,
    borderColor: authTheme.cardBorder,
    borderRadius: 24,
    backgroundColor: authTheme.card,
  },
  space: { flex: 1, minHeight: 12 },
});
