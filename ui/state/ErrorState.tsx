import { useState } from 'react';
import { Pressable } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';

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
    try {
      await onPress();
    } finally {
      setBusy(false);
    }
  };
  return (
    <Pressable
      onPress={retry}
      disabled={busy}
      accessibilityRole="button"
      accessibilityLabel={t('errors.tryAgain')}
      aria-busy={busy}
      style={({ pressed }) => [styles.retry, pressed && styles.pressed, busy && styles.busy]}
    >
      <Icon name="refresh" size={16} color={colors.brandInk} />
      <Text weight="extrabold" size={12.5} color={colors.brandInk}>
        {t('errors.tryAgain')}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  retry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    marginTop: 4,
    paddingHorizontal: 16,
    borderRadius: radius.md,
    borderWidth: 1,
    borderColor: palette.brandInk,
  },
  pressed: { opacity: 0.85 },
  busy: { opacity: 0.5 },
}));
