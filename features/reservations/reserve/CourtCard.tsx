import { memo } from 'react';
import { ScrollView, View } from 'react-native';

import type { IsoDate } from '@/core/dates/dateValues';
import type { Court } from '@/data/courts/records';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, MetaLine, Pill, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { openingsOf } from '../occupancy/courtHours';
import type { CourtHour } from '../occupancy/courtHours';
import { courtWindow, isClosed } from '../occupancy/courtWindow';
import { isShared, slotCapacity } from '../occupancy/freeGaps';
import { CourtHead } from '../parts/CourtHead';
import { clockText, priceText } from '../parts/words';
import { ConfirmBar } from './ConfirmBar';
import { HourSlot } from './HourSlot';

type Choose = (court: Court, hour: CourtHour) => void;

interface Props {
  court: Court;
  day: string;
  today: IsoDate;
  /** Those that can still be had, or are taken. */
  hours: readonly CourtHour[];
  pickedMin?: number;
  onPick: Choose;
  onReserve?: Choose;
}

/** A court's day, hour by hour. */
export const CourtCard = memo(function CourtCard(props: Props) {
  const { court, day, today, hours, pickedMin, onPick, onReserve } = props;
  const { t } = useTranslation();
  const capacity = slotCapacity(court);
  const firstFree = hours.find(({ left }) => left > 0);
  const picked = hours.find(({ hourMin, left }) => hourMin === pickedMin && left > 0);
  return (
    <Card lifted padding={EDGE} style={styles.card}>
      <CourtHead court={court} />
      <View style={styles.facts}>
        {hours.length > 0 && <TonePill {...statusOf(openingsOf(hours), capacity, t)} />}
        {isShared(capacity) && (
          <Pill
            icon="call_split"
            label={t('planner.perSlot', { count: capacity })}
            color={colors.inkSoft}
            background={colors.tintNeutral}
          />
        )}
        {court.memberPrice !== '' && (
          <Pill
            icon="payments"
            label={priceText(court, t)}
            color={colors.inkSoft}
            background={colors.tintNeutral}
          />
        )}
        <MetaLine
          icon="schedule"
          text={
            firstFree
              ? t('reservations.nextFree', { time: clockText(firstFree.startMin) })
              : t(whyNone(court, day, hours, today))
          }
        />
      </View>
      {hours.length > 0 && (
        <ScrollView
          key={day}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.rail}
          contentContainerStyle={styles.hours}
        >
          {hours.map((hour) => (
            <HourSlot
              key={hour.hourMin}
              court={court}
              hour={hour}
              capacity={capacity}
              picked={hour.hourMin === pickedMin}
              onPress={() => onPick(court, hour)}
            />
          ))}
        </ScrollView>
      )}
      {picked && onReserve && (
        <ConfirmBar
          court={court}
          day={day}
          hour={picked}
          capacity={capacity}
          onConfirm={() => onReserve(court, picked)}
        />
      )}
    </Card>
  );
});

function whyNone(court: Court, day: string, hours: readonly CourtHour[], today: string) {
  if (isClosed(courtWindow(court, day))) return 'planner.closedAllDay';
  if (day === today) return 'reservations.nothingLeft';
  return hours.length > 0 ? 'planner.noOpenSlots' : 'reservations.over';
}

const statusOf = (openings: number, capacity: number, t: Translate) => {
  if (openings === 0) return { tone: 'negative', label: t('planner.fullyBooked') } as const;
  const label = t(capacity > 1 ? 'reservations.openings' : 'reservations.slotsOpen', { count: openings });
  return { tone: openings <= 3 ? 'warning' : 'positive', label } as const;
};

const EDGE = 14;

const styles = themedStyleSheet(() => ({
  card: { gap: 9 },
  // The hours run up to the edges of the card.
  rail: { marginHorizontal: -EDGE },
  hours: { gap: 7, paddingHorizontal: EDGE },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
}));
