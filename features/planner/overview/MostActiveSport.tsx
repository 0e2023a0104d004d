import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, ProgressBar, Stripe, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { PlannerHighlight } from '../records/overview';

/** What most of the year's events were about. */
export function MostActiveSport({ name, events, share }: PlannerHighlight) {
  const { t } = useTranslation();
  return (
    <Card style={styles.card}>
      <Stripe along="top" color={colors.brandInk} />
      <View style={styles.tag}>
        <Icon name="sports_soccer" size={16} color={colors.brandInk} />
        <Text size="micro" weight="extrabold" tracking={1} color={colors.brandInk}>
          {t('planner.mostActiveSport')}
        </Text>
      </View>
      <Text size="heading" weight="extrabold" accessibilityRole="header">
        {name}
      </Text>
      <Text size="small" color={colors.muted}>
        {t('planner.eventsScheduled', { count: events })}
      </Text>
      <View style={styles.share}>
        <ProgressBar pct={share} color={colors.brandInk} style={styles.bar} />
        <Text size="small" weight="extrabold">{`${share}%`}</Text>
      </View>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 4 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  share: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 6 },
  bar: { flex: 1 },
}));
