import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, statusTone } from '@/shell/uiKit';
import { colors } from '@/theme';

import { RecordCard } from '../desk/RecordCard';
import { whenText } from '../desk/words';
import { canCheckIn } from './records';
import type { FacilityBooking } from './records';

interface Props {
  booking: FacilityBooking;
  /** Absent where nothing can be done with it. */
  onOpen: (() => void) | undefined;
  onCheckIn: () => void;
}

export function BookingRow({ booking, onOpen, onCheckIn }: Props) {
  const { t } = useTranslation();
  const { facilityName, status, amount, checkedIn } = booking;
  return (
    <RecordCard
      mark={<IconChip name="event_seat" size={42} color={colors.blueDeep} background={colors.tintBlue} />}
      title={facilityName}
      detail={booking.memberName || '—'}
      status={{ label: t.code('crm.bookings.status', status), tone: statusTone(status) }}
      facts={[
        { icon: 'event', text: whenText(booking.date, booking.startTime, booking.endTime) },
        { icon: 'sports', text: booking.sportName },
        { icon: 'payments', text: amount > 0 ? t('crm.bookings.amountValue', { amount }) : '' },
        {
          icon: 'how_to_reg',
          text: checkedIn ? t('crm.bookings.checkedIn') : '',
          color: colors.greenDeep,
        },
      ]}
      onPress={onOpen}
      hint={t('crm.bookings.actionsFor', { name: facilityName })}
      action={
        canCheckIn(booking)
          ? { icon: 'how_to_reg', label: t('crm.bookings.checkInCta'), onPress: onCheckIn }
          : undefined
      }
    />
  );
}
