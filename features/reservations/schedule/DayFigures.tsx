import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, ProgressBar, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { DayLoad } from '../occupancy/courtHours';
import { loadColor } from '../parts/looks';

interface Props {
  load: DayLoad;
  /** Cancelled ones included. */
  bookings: number;
}

/** How busy the courts are on a day. */
export function DayFigures({ load: { pct, free, capacity }, bookings }: Props) {
  const { t } = useTranslation();
  const freePct = capacity && (free / capacity) * 100;
  return (
    <View style={styles.row}>
      <MiniStat label={t('reservations.utilisation')} value={`${pct}%`} pct={pct} tone={loadColor(pct)} />
      <MiniStat label={t('reservations.bookings')} value={bookings} pct={pct} tone={colors.brandInk} />
      <MiniStat label={t('reservations.freeSlots')} value={free} pct={freePct} tone={colors.green} />
    </View>
  );
}

interface MiniStatProps {
  label: string;
  value: string | number;
  pct: number;
  tone: string;
}

function MiniStat({ label, value, pct, tone }: MiniStatProps) {
  return (
    <View accessible accessibilityLabel={`${label}: ${value}`} style={styles.place}>
      <Card bordered={false} padding={12} style={styles.stat}>
        <Text size="micro" weight="bold" color={colors.mutedAlt} numberOfLines={1} adjustsFontSizeToFit>
          {label.toUpperCase()}
        </Text>
        <Text size="figure" weight="extrabold" numberOfLines={1} adjustsFontSizeToFit>
          {value}
        </Text>
        <ProgressBar pct={pct} color={tone} track={colors.tintNeutral} height={4} />
      </Card>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: 10 },
  place: { flex: 1 },
  stat: { gap: 5 },
}));
