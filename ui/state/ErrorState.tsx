/*
 * Turns an unknown error into an icon, a title and a body, and shows them on a red card with an
 * optional retry button. `FailureLine` uses the same words and button, so a change to either shows
 * in both places.
 */
import { useState } from 'react';

import { Button } from '@/ui/base/Button';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';

import { apiErrorText, isOffline } from './apiErrorText';
import { StateCard } from './StateCard';

interface Props {
  error: unknown;
  /**
   * Replaces the title only; icon and body still follow from the error.
   */
  title?: string;
  /** What to do, in place of what went wrong. */
  hint?: string;
  /** While a promise that it returns is open, the button rests. */
  onRetry?: () => unknown;
  compact?: boolean;
}

export function ErrorState({ error, title, hint, onRetry, compact = false }: Props) {
  const { t } = useTranslation();
  const words = failureWords(error, t);
  return (
    <StateCard
      icon={words.icon}
      tint={colors.tintRed}
      ink={colors.red}
      title={title ?? words.title}
      body={hint ?? words.body}
      compact={compact}
    >
      {onRetry && <RetryButton onPress={onRetry} />}
    </StateCard>
  );
}

/**
 * Being offline changes the icon and the title here, while the body comes from `apiErrorText` in
 * both cases.
 */
export function failureWords(error: unknown, t: Translate) {
  const offline = isOffline(error);
  return {
    icon: offline ? ('cloud_off' as const) : ('error_outline' as const),
    title: t(offline ? 'errors.offlineTitle' : 'errors.loadFailedTitle'),
    body: apiErrorText(error, t),
  };
}

export function RetryButton({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation();
  const [busy, setBusy] = useState(false);
  // `Promise.resolve` lets `onPress` return a plain value as well. The button is disabled until
  // the promise settles, and `finally` frees it after a failure too.
  const retry = async () => {
    setBusy(true);
    await Promise.resolve(onPress()).finally(() => setBusy(false));
  };
  return (
    <Button
      look="soft"
      icon="refresh"
      label={t('errors.tryAgain')}
      onPress={retry}
      disabled={busy}
      style={styles.retry}
    />
  );
}

const styles = themedStyleSheet((palette) => ({
  retry: { marginTop: 4, borderColor: palette.brandInk, backgroundColor: palette.surface },
}));
