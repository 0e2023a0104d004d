import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { formatSpan12 } from '@/core/dates/timeValues';
import type { Court } from '@/data/courts/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, MetaLine, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { courtWindow, isClosed } from '../occupancy/courtWindow';
import { isShared, slotCapacity } from '../occupancy/freeGaps';
import type { FreeGap } from '../occupancy/freeGaps';
import { CourtHead } from '../parts/CourtHead';
import { ReservationRow } from '../parts/ReservationRow';
import { rangeText, spanLabel, typeName, windowText } from '../parts/words';
import { isBlocking } from '../records';
import type { Reservation } from '../records';

interface Props {
  court: Court;
  day: string;
  booked: readonly Reservation[];
  gaps: readonly FreeGap[];
  onOpen: (reservation: Reservation) => void;
}

/** Who is on a court on a day, and what is left of it. */
export function BookedCourtCard({ court, day, booked, gaps, onOpen }: Props) {
  const { t } = useTranslation();
  const capacity = slotCapacity(court);
  const window = courtWindow(court, day);
  return (
    <Card lifted padding={14} style={styles.card}>
      <CourtHead court={court} detail={isClosed(window) ? '' : windowText(window, t)}>
        {isShared(capacity) && (
          <View>
            <TonePill tone="warning" icon="groups" label={t('planner.perSlot', { count: capacity })} />
          </View>
        )}
      </CourtHead>
      {booked.map((reservation) => (
        <BookedRow key={reservation.id} reservation={reservation} onPress={onOpen} />
      ))}
      {gaps.map(({ startMin, endMin }) => (
        <View key={startMin} style={styles.gap}>
          <Icon name="schedule" size={15} color={colors.greenDeep} />
          <Text size="small" weight="bold" style={styles.range}>
            {rangeText(startMin, endMin)}
          </Text>
          <Text size="small" weight="semibold" color={colors.greenDeep}>
            {t('planner.freeFor', { span: spanLabel(endMin - startMin, t) })}
          </Text>
        </View>
      ))}
      {booked.length === 0 && gaps.length === 0 && (
        <MetaLine icon="event_busy" text={t('planner.closedAllDay')} />
      )}
    </Card>
  );
}

/** When somebody comes, and who. */
function BookedRow(row: Pick<ComponentProps<typeof ReservationRow>, 'reservation' | 'onPress'>) {
  const { t } = useTranslation();
  const { coach, user, team, reason, type, startTime, endTime } = row.reservation;
  return (
    <ReservationRow {...row}>
      <Text weight="extrabold" style={!isBlocking(row.reservation) && styles.struck}>
        {formatSpan12(startTime, endTime)}
      </Text>
      <Text size="small" color={colors.inkSoft} numberOfLines={2}>
        {inOneLine([coach || user || t('planner.reserved'), team, reason || typeName(type, t)])}
      </Text>
    </ReservationRow>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 8 },
  gap: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.greenDeep,
    borderRadius: radius.md,
    backgroundColor: palette.tintGreen,
  },
  range: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
}));
