import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useFade } from '@/ui/base/useFade';
import { BrandLoader } from '@/ui/screen/BrandLoader';
import { useTranslation } from '@/i18n/useTranslation';
import { liftAboveDialogs } from '@/platform/aboveDialogs';
import { colors, radius, themedStyleSheet } from '@/theme';

import { useMutationResult, useRunningLabels } from './mutationLabels';

export type { MutationMeta } from './mutationLabels';

const FADE = {
  enter: { duration: 180, easing: Easing.out(Easing.quad) },
  leave: { duration: 220, easing: Easing.in(Easing.quad) },
};

interface PillContent {
  tone: 'busy' | 'done' | 'fail';
  text: string;
}

/** One small pill for all writes to the server: that they run, and how they ended if they have a word for it. */
export function GlobalBusyIndicator({ label }: { label?: string }) {
  const { t } = useTranslation();
  const running = useRunningLabels();
  const result = useMutationResult();
  const due: PillContent | undefined = running.length
    ? { tone: 'busy', text: running.find(Boolean) ?? label ?? t('kit.updating') }
    : result;

  const [shown, setShown] = useState<PillContent>();
  if (due && (due.tone !== shown?.tone || due.text !== shown.text)) setShown(due);
  if (!shown) return null;
  return <FloatingPill {...shown} leaving={!due} onGone={() => setShown(undefined)} />;
}

interface FloatingPillProps extends PillContent {
  /** It fades as it was: a failure must not turn into a tick on its way out. */
  leaving: boolean;
  onGone: () => void;
}

function FloatingPill({ leaving, onGone, ...content }: FloatingPillProps) {
  const { top } = useSafeAreaInsets();
  const shown = useFade(leaving, onGone, FADE);
  const sliding = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: -18 * (1 - shown.get()) }],
  }));
  return (
    <View ref={liftAboveDialogs} style={[styles.layer, { paddingTop: top + 8 }]}>
      <Animated.View style={sliding}>
        <Pill {...content} />
      </Animated.View>
    </View>
  );
}

function Pill({ tone, text }: PillContent) {
  return (
    <View style={[styles.pill, tone !== 'busy' && styles[tone]]}>
      {tone === 'busy' && <BrandLoader size={26} />}
      {tone === 'done' && <Icon name="check_circle" size={20} color={colors.greenDeep} />}
      {tone === 'fail' && <Icon name="error_outline" size={20} color={colors.red} />}
      <Text weight="extrabold" size="small" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    // What a browser lifts above its dialogs would be as small as the pill, and cut its shadow.
    width: '100%',
    overflow: 'visible',
    alignItems: 'center',
    paddingHorizontal: 18,
    pointerEvents: 'none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingVertical: 6,
    paddingStart: 8,
    paddingEnd: 16,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    backgroundColor: palette.surface,
    ...shadows.lifted,
  },
  done: { borderColor: palette.green, backgroundColor: palette.tintGreen },
  fail: { borderColor: palette.red, backgroundColor: palette.tintRed },
  text: { flexShrink: 1 },
}));
