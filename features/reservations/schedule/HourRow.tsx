import { Pressable, View } from 'react-native';

import type { Court } from '@/data/courts/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { CourtHour } from '../occupancy/courtHours';
import { isShared } from '../occupancy/freeGaps';
import { CapacityDots } from '../parts/CapacityDots';
import { reservationTone } from '../parts/looks';
import { ReservationRow } from '../parts/ReservationRow';
import { clockText } from '../parts/words';
import type { Reservation } from '../records';

interface Props {
  court: Court;
  hour: CourtHour;
  capacity: number;
  onOpen: (reservation: Reservation) => void;
  /** Absent for those who may not. */
  onAssign?: () => void;
}

/** Who comes in an hour, and what is left of it. */
export function HourRow({ court, hour, capacity, onOpen, onAssign }: Props) {
  const { t } = useTranslation();
  const { hourMin, startMin, reservations, taken } = hour;
  const [first] = reservations;
  const count = reservations.length;
  const left = capacity - count;
  return (
    <View style={styles.row}>
      <Text size="small" weight="bold" color={colors.muted} style={styles.time}>
        {clockText(hourMin)}
      </Text>
      <View
        style={[styles.rail, { backgroundColor: first ? reservationTone(first).accent : colors.borderSoft }]}
      />
      <View style={styles.body}>
        {isShared(capacity) && count > 0 && (
          <View style={styles.places}>
            <TonePill
              tone={left > 0 ? 'positive' : 'neutral'}
              label={t('planner.slotBookedCount', { count, capacity })}
            />
            <CapacityDots
              capacity={capacity}
              taken={taken}
              freeColor={colors.green}
              takenColor={colors.accentInk}
              textColor={colors.muted}
            />
          </View>
        )}
        {reservations.map((reservation) => (
          <ReservationRow key={reservation.id} reservation={reservation} onPress={onOpen} />
        ))}
        {left > 0 && onAssign && (
          <Pressable
            onPress={onAssign}
            accessibilityRole="button"
            accessibilityLabel={t('reservations.assignSlot', {
              court: court.name,
              time: clockText(startMin),
            })}
            style={({ pressed }) => [styles.open, pressed && styles.pressed]}
          >
            <Text size="small" color={colors.muted} style={styles.words}>
              {isShared(capacity) && count > 0
                ? t('reservations.placesLeft', { count: left })
                : t('reservations.openSlot')}
            </Text>
            <Icon name="add" size={16} color={colors.greenDeep} />
            <Text size="small" weight="extrabold" color={colors.greenDeep}>
              {t('reservations.assign')}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: 10, minHeight: 52 },
  time: { width: 62, paddingTop: 12 },
  rail: { width: 3, borderRadius: 2 },
  body: { flex: 1, justifyContent: 'center', gap: 6, paddingVertical: 4 },
  places: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  open: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.border,
    borderRadius: radius.md,
  },
  words: { flex: 1 },
  pressed: { opacity: 0.6 },
}));
