import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, heardAs, ProgressBar, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { DayLoad } from '../occupancy/courtHours';
import { loadColor } from '../parts/looks';

interface Props {
  load: DayLoad;
  /** Cancelled ones included. */
  bookings: number;
}

/** How busy the courts are on a day. */
export function DayFigures({ load: { pct, booked, free, capacity }, bookings }: Props) {
  const { t } = useTranslation();
  const shareOf = (places: number) => capacity && (places / capacity) * 100;
  return (
    <View style={styles.row}>
      <MiniStat label={t('reservations.utilisation')} value={`${pct}%`} pct={pct} color={loadColor(pct)} />
      <MiniStat
        label={t('reservations.bookings')}
        value={bookings}
        pct={shareOf(booked)}
        color={colors.brandInk}
      />
      <MiniStat label={t('reservations.freeSlots')} value={free} pct={shareOf(free)} color={colors.green} />
    </View>
  );
}

interface MiniStatProps {
  label: string;
  value: string | number;
  pct: number;
  color: string;
}

const MiniStat = ({ label, value, pct, color }: MiniStatProps) => (
  <View {...heardAs(`${label}: ${value}`)} style={styles.place}>
    <Card bordered={false} padding={12} style={styles.stat}>
      <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1} adjustsFontSizeToFit>
        {label.toUpperCase()}
      </Text>
      <Text size="figure" weight="extrabold" numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
      <ProgressBar pct={pct} color={color} track={colors.tintNeutral} height={4} />
    </Card>
  </View>
);

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: 10 },
  place: { flex: 1 },
  stat: { gap: 5 },
}));
