import { useOpened } from '@/data/shared/useOpened';
import { useTranslation } from '@/i18n/useTranslation';

import { DateRange } from '../desk/DateRange';
import { DeskFilter } from '../desk/DeskFilter';
import { DeskRows } from '../desk/DeskRows';
import type { DeskList } from '../desk/useDeskList';
import { BookingMenu } from './BookingMenu';
import { BookingRow } from './BookingRow';
import { BOOKING_STATUSES } from './records';
import type { FacilityBooking } from './records';
import { useBookingActions } from './useBookingActions';

export const NO_BOOKING_FILTERS = { search: '', status: '', from_date: '', to_date: '' };

interface Props {
  list: DeskList<FacilityBooking, typeof NO_BOOKING_FILTERS>;
}

export function BookingsTab({ list }: Props) {
  const { t } = useTranslation();
  const { actionsFor, checkIn } = useBookingActions();
  const [opened, open] = useOpened(list.rows);
  return (
    <>
      <DeskRows
        list={list}
        search={t('crm.bookings.searchPlaceholder')}
        filters={
          <>
            <DeskFilter
              list={list}
              by="status"
              allLabel={t('common.all')}
              options={BOOKING_STATUSES.map((value) => ({ value, label: t(`crm.bookings.status.${value}`) }))}
            />
            <DateRange
              fromLabel={t('crm.bookings.fromDate')}
              toLabel={t('crm.bookings.toDate')}
              range={list.filters}
              onChange={list.filter}
            />
          </>
        }
        title={t('crm.bookings.listTitle')}
        loadingLabel={t('crm.bookings.loading')}
        empty={{ icon: 'event_seat', title: t('crm.bookings.emptyTitle'), hint: t('crm.bookings.emptyHint') }}
      >
        {(booking) => (
          <BookingRow
            booking={booking}
            onOpen={actionsFor(booking).length > 0 ? () => open(booking) : undefined}
            onCheckIn={() => checkIn(booking)}
          />
        )}
      </DeskRows>
      <BookingMenu
        booking={opened}
        actions={opened ? actionsFor(opened) : []}
        onClose={() => open(undefined)}
      />
    </>
  );
}
