import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { NoteLine } from '@/shell/uiKit';
import { spacing, themedStyleSheet } from '@/theme';

import { minutesToHhmm } from '../occupancy/clock';
import { isShared } from '../occupancy/freeGaps';
import { dateAt, priceText } from '../parts/words';
import type { BookFor, BookingFields } from './bookingFields';
import type { ReservationContext } from './slot';

interface Props {
  slot: ReservationContext;
  fields: Pick<BookingFields, 'startMin' | 'endMin'>;
  bookFor: BookFor;
}

/** What is about to be booked, in a sentence, and what should be known of it. */
export function SlotNotes({ slot: { court, date, taken, capacity }, fields, bookFor }: Props) {
  const { t } = useTranslation();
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
      {isShared(capacity) && (
        <NoteLine icon="groups">
          {t('reservations.sharedNote', { capacity, taken, left: Math.max(0, capacity - taken) })}
        </NoteLine>
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({ notes: { gap: 8, marginTop: spacing.lg } }));
