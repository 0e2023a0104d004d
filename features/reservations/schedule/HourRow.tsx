import { Pressable, View } from 'react-native';

import { formatSpan, periodText, to12Hour } from '@/core/dates/timeValues';
import type { Court } from '@/data/courts/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Pill, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { minutesToHhmm } from '../occupancy/clock';
import type { CourtHour } from '../occupancy/courtHours';
import { isShared } from '../occupancy/freeGaps';
import { CapacityDots } from '../parts/CapacityDots';
import { reservationTone } from '../parts/looks';
import { ReservationRow } from '../parts/ReservationRow';
import { clockText, typeName } from '../parts/words';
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
  const time = to12Hour(minutesToHhmm(hourMin));
  return (
    <View style={styles.row}>
      <View style={styles.time}>
        <Text size="title" weight="extrabold" align="center">
          {time?.hour}
        </Text>
        <Text size="micro" weight="bold" align="center" color={colors.muted}>
          {time && periodText(time.period)}
        </Text>
      </View>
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
        {reservations.map((reservation, place) => (
          <ReservationRow key={reservation.id} reservation={reservation} onPress={onOpen}>
            <Entry reservation={reservation} place={count > 1 ? place + 1 : undefined} />
          </ReservationRow>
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

interface EntryProps {
  reservation: Reservation;
  /** In its hour, where it isn't alone. */
  place?: number;
}

/** Who comes, and what for. */
function Entry({ reservation, place }: EntryProps) {
  const { t } = useTranslation();
  const { user, coach, team, type, reason, startTime, endTime } = reservation;
  const who = user || coach || team || t('planner.reserved');
  const about = inOneLine([team === who ? '' : team, reason]);
  return (
    <>
      <View style={styles.line}>
        {place && <Pill label={place} color={colors.onBrand} background={colors.navy} />}
        <Text weight="extrabold" style={styles.words}>
          {who}
        </Text>
      </View>
      <View style={styles.line}>
        <Pill
          label={(typeName(type, t) || t('planner.reserved')).toUpperCase()}
          color={reservationTone(reservation).accent}
          background={colors.surface}
        />
        <Text size="small" weight="bold" color={colors.inkSoft}>
          {formatSpan(startTime, endTime)}
        </Text>
      </View>
      {about !== '' && (
        <Text size="caption" color={colors.inkSoft} numberOfLines={2}>
          {about}
        </Text>
      )}
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: 10, minHeight: 52 },
  time: { width: 30, paddingTop: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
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
