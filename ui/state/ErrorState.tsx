import { useState } from 'react';

import { Button } from '@/ui/base/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';

import { apiErrorText, isOffline } from './apiErrorText';
import { StateCard } from './StateCard';

interface Props {
  error: unknown;
  title?: string;
  /** While a promise that it returns is open, the button rests. */
  onRetry?: () => unknown;
  compact?: boolean;
}

export function ErrorState({ error, title, onRetry, compact = false }: Props) {
  const { t } = useTranslation();
  const offline = isOffline(error);
  return (
    <StateCard
      icon={offline ? 'cloud_off' : 'error_outline'}
      tint={colors.tintRed}
      ink={colors.red}
      title={title ?? t(offline ? 'errors.offlineTitle' : 'errors.loadFailedTitle')}
      body={apiErrorText(error, t)}
      compact={compact}
    >
      {onRetry && <RetryButton onPress={onRetry} />}
    </StateCard>
  );
}

function RetryButton({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation();
  const [busy, setBusy] = useState(false);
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
