import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, Text, useAnnouncement } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

/** A payment that couldn't be started, and why. */
export function GatewayNotice({ reason }: { reason: string }) {
  const { t } = useTranslation();
  const title = t('facilities.checkout.gatewayFailedTitle');
  useAnnouncement(`${title}. ${reason}`);
  return (
    <Card padding={14} accent={colors.red} style={styles.card}>
      <IconChip name="error" background={colors.tintRed} color={colors.red} />
      <View style={styles.words}>
        <Text weight="extrabold" color={colors.red}>
          {title}
        </Text>
        <Text size="small" color={colors.muted}>
          {reason}
        </Text>
      </View>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
}));
