/*
 * Fills the page with a card that says the app has crashed and offers two ways on. `ErrorBoundary`
 * draws it in place of its children and supplies both handlers, so the card itself decides nothing
 * about recovery.
 */
import { View } from 'react-native';

import { DialogButton } from '@/ui/alerts/DialogButton';
import { DialogCard } from '@/ui/alerts/DialogCard';
import { Text } from '@/ui/base/Text';
import { translator } from '@/i18n/translator';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /**
   * In `ErrorBoundary` this calls `onReset` first and then draws the children again.
   */
  onRetry: () => void;
  /**
   * In `ErrorBoundary` this reloads the app, and falls back to the retry if the reload fails.
   */
  onRestart: () => void;
}

/** Stands in for whatever has failed, the providers included, so it asks none of them for anything. */
export function CrashCard({ onRetry, onRestart }: Props) {
  // Taken straight from the module, not through `useTranslation` as elsewhere: a hook that leaned
  // on a provider could fail here again, with the card itself.
  const { t } = translator;
  return (
    <View accessibilityRole="alert" style={styles.page}>
      <DialogCard kind="danger" style={styles.card}>
        <Text
          accessibilityRole="header"
          align="center"
          weight="extrabold"
          size="heading"
          style={styles.title}
        >
          {t('errors.crashTitle')}
        </Text>
        <Text align="center" size="small" color={colors.muted} style={styles.body}>
          {t('errors.crashBody')}
        </Text>
        <View style={styles.buttons}>
          <DialogButton icon="refresh" label={t('errors.tryAgain')} onPress={onRetry} />
          <DialogButton look="outlined" label={t('errors.restartApp')} onPress={onRestart} />
        </View>
      </DialogCard>
    </View>
  );
}

/**
 * The page paints its own background, as the screen that would have done so may be gone.
 */
const styles = themedStyleSheet((palette) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: palette.canvas,
  },
  card: { maxWidth: 420 },
  title: { marginTop: 8 },
  body: { marginTop: 8, maxWidth: 300, lineHeight: 18 },
  buttons: { alignSelf: 'stretch', gap: 9, marginTop: 18 },
}));
