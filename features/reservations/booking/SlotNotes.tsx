import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { NoteLine } from '@/shell/uiKit';
import { spacing, themedStyleSheet } from '@/theme';

import { isShared } from '../occupancy/freeGaps';
import { clockText, dateAt, dayText, priceText } from '../parts/words';
import type { BookFor } from './bookingFields';
import type { ReservationContext } from './slot';

interface Props {
  slot: ReservationContext;
  /** As it is chosen. */
  startMin: number;
  bookFor: BookFor;
}

/** What is about to be booked, in a sentence, and what should be known of it. */
export function SlotNotes({ slot: { court, date, taken, capacity }, startMin, bookFor }: Props) {
  const { t } = useTranslation();
  const place = { court: court.name, date: dayText(dateAt(date, startMin)), time: clockText(startMin) };
  return (
    <View style={styles.notes}>
      <NoteLine>{t('reservations.reserving', place)}</NoteLine>
      {bookFor === 'self' && court.memberPrice !== '' && (
        <NoteLine icon="payments">{t('reservations.priceNote', { price: priceText(court, t) })}</NoteLine>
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
