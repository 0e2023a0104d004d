import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst, failureMessage } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import { useDeleteFacility } from './hooks';
import { facilityIcon } from './records';
import type { Facility } from './records';

interface Props {
  /** The menu is open while there is one. */
  facility: Facility | undefined;
  onClose: () => void;
  onBook: (facility: Facility) => void;
  onEdit: (facility: Facility) => void;
}

export function FacilityMenu({ facility, onClose, onBook, onEdit }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useDeleteFacility();
  if (!facility) return <ActionMenu visible={false} onClose={onClose} title="" actions={[]} />;
  const { id, type, available } = facility;
  const name = facility.name || '—';
  const book: SheetAction = {
    label: t('crm.bookings.createCta'),
    icon: 'event_seat',
    tone: 'positive',
    onPress: () => onBook(facility),
  };
  const edit: SheetAction = { label: t('common.edit'), icon: 'edit', onPress: () => onEdit(facility) };
  const askToDelete = () =>
    askFirst({
      title: t('crm.facilities.deleteTitle'),
      message: t('crm.facilities.deleteBody', { name }),
      act: () => remove(id),
      failTitle: t('crm.facilities.couldNotDelete'),
      failText: failureMessage,
    });
  return (
    <ActionMenu
      visible
      onClose={onClose}
      icon="stadium"
      title={name}
      subtitle={t.code('crm.facilities.typeLabel', type)}
      subtitleIcon={facilityIcon(type)}
      status={
        available
          ? { label: t('crm.facilities.bookable'), tone: 'positive' }
          : { label: t('crm.facilities.closed'), tone: 'negative' }
      }
      actions={available ? [book, edit] : [edit]}
      destructive={{ label: t('crm.facilities.deleteAction'), onPress: askToDelete }}
    />
  );
}
