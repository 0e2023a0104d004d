import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { NoteLine } from '@/shell/uiKit';
import { spacing, themedStyleSheet } from '@/theme';

import { useReservations } from '../hooks';
import { bookingsOf } from '../occupancy/bookings';
import { minutesToHhmm } from '../occupancy/clock';
import { isShared } from '../occupancy/freeGaps';
import { dateAt, priceText } from '../parts/words';
import type { Reservation } from '../records';
import type { BookFor, BookingFields } from './bookingFields';
import { takenIn } from './slot';
import type { ReservationContext } from './slot';

interface Props {
  slot: ReservationContext;
  fields: Pick<BookingFields, 'startMin' | 'endMin'>;
  bookFor: BookFor;
  /** The reservation that is changed, which takes no place beside itself. */
  editing?: Reservation;
}

/** What is about to be booked, in a sentence, and what should be known of it. */
export function SlotNotes({ slot, fields, bookFor, editing }: Props) {
  const { t } = useTranslation();
  const { court, date, capacity } = slot;
  const { startMin, endMin } = fields;
  const place = {
    court: court.name,
    date: longDate(dateAt(date, startMin)),
    time: minutesToHhmm(startMin),
  };
  return (
    <View style={styles.notes}>
      <NoteLine>{t('reservations.reserving', place)}</NoteLine>
      {bookFor === 'self' && court.memberPrice !== '' && (
        <NoteLine icon="payments">
          {t('reservations.priceNote', { price: priceText(court, t, endMin - startMin) })}
        </NoteLine>
      )}
      {isShared(capacity) && <PlacesNote slot={{ ...slot, startMin }} editing={editing} />}
    </View>
  );
}

function PlacesNote({ slot, editing }: Pick<Props, 'slot' | 'editing'>) {
  const { t } = useTranslation();
  const { data: reservations = [] } = useReservations();
  const { capacity } = slot;
  const taken = takenIn(slot, bookingsOf(reservations.filter(({ id }) => id !== editing?.id)));
  return (
    <NoteLine icon="groups">
      {t('reservations.sharedNote', { capacity, taken, left: Math.max(0, capacity - taken) })}
    </NoteLine>
  );
}

const styles = themedStyleSheet(() => ({ notes: { gap: 8, marginTop: spacing.lg } }));
