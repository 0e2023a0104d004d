import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, statusTone } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import type { FacilityBooking } from './records';

interface Props {
  /** The menu is open while there is one. */
  booking: FacilityBooking | undefined;
  actions: SheetAction[];
  onClose: () => void;
}

export function BookingMenu({ booking, actions, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <ActionMenu
      visible={booking !== undefined}
      onClose={onClose}
      icon="event_seat"
      title={booking?.facilityName || '—'}
      subtitle={booking?.memberName}
      subtitleIcon="person"
      status={
        booking && { label: t.code('crm.bookings.status', booking.status), tone: statusTone(booking.status) }
      }
      actions={actions}
    />
  );
}
