import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { askFirst, failureMessage, tellFailure } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import { whenText } from '../desk/words';
import { useCheckIn, useSetBookingStatus } from './hooks';
import type { FacilityBooking } from './records';

/** What can be done with a booking as it stands. Whoever comes after all is let in, though it was cancelled. */
export function useBookingActions() {
  const { t } = useTranslation();
  const { mutateAsync: markIn } = useCheckIn();
  const { mutateAsync: setStatus } = useSetBookingStatus();
  const tell = (title: string) => (failure: Error) => tellFailure(title, failure);
  const checkIn = ({ id }: FacilityBooking) => markIn(id).catch(tell(t('crm.bookings.couldNotCheckIn')));

  const actionsFor = (booking: FacilityBooking): SheetAction[] => {
    const { id, noId, status, checkedIn } = booking;
    if (noId) return [];
    const arrive: SheetAction = {
      label: t('crm.bookings.checkInCta'),
      icon: 'how_to_reg',
      tone: 'positive',
      onPress: () => checkIn(booking),
    };
    const confirm: SheetAction = {
      label: t('crm.bookings.confirmCta'),
      icon: 'check_circle',
      tone: 'positive',
      onPress: () => setStatus({ id, status: 'confirmed' }).catch(tell(t('crm.bookings.couldNotUpdate'))),
    };
    const cancel: SheetAction = {
      label: t('crm.bookings.cancelCta'),
      icon: 'cancel',
      tone: 'negative',
      onPress: () =>
        askFirst({
          title: t('crm.bookings.cancelCta'),
          message: t('crm.bookings.cancelBody', {
            booking: inOneLine([
              booking.facilityName,
              booking.memberName,
              whenText(booking.date, booking.startTime),
            ]),
          }),
          answer: t('crm.bookings.cancelCta'),
          stay: t('reservations.keepIt'),
          act: () => setStatus({ id, status: 'cancelled' }),
          failTitle: t('crm.bookings.couldNotUpdate'),
          failText: failureMessage,
        }),
    };
    return [
      ...(checkedIn ? [] : [arrive]),
      ...(status === 'pending' ? [confirm] : []),
      ...(status === 'cancelled' ? [] : [cancel]),
    ];
  };
  return { actionsFor, checkIn };
}
