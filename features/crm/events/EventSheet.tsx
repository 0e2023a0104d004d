import { formatTime } from '@/core/dates/timeValues';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { askFirst, DetailGrid, DetailSheet, failureMessage, OverlayNote, statusTone } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import { useRegisterForEvent } from './hooks';
import type { CrmEvent } from './records';
import { feeOf, seatsOf } from './words';

interface Props {
  /** The sheet is open while there is one. */
  event: CrmEvent | undefined;
  onClose: () => void;
  onEdit: (event: CrmEvent) => void;
}

export function EventSheet({ event, onClose, onEdit }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: register } = useRegisterForEvent();
  const actionsFor = (open: CrmEvent): SheetAction[] => {
    const join: SheetAction = {
      label: t('crm.events.registerCta'),
      icon: 'how_to_reg',
      tone: 'gold',
      onPress: () =>
        askFirst({
          title: t('crm.events.registerTitle'),
          message: t('crm.events.registerBody', { name: open.title || '—' }),
          answer: t('crm.events.registerCta'),
          destructive: false,
          act: () => register(open.id),
          failTitle: t('crm.events.couldNotRegister'),
          failText: failureMessage,
        }),
    };
    const edit: SheetAction = {
      label: t('common.edit'),
      icon: 'edit',
      tone: 'navy',
      onPress: () => onEdit(open),
    };
    return open.isRegistered ? [edit] : [join, edit];
  };
  return (
    <DetailSheet
      visible={event !== undefined}
      onClose={onClose}
      eyebrow={t('crm.eyebrow')}
      icon="celebration"
      title={event?.title || '—'}
      subtitle={event?.typeName}
      status={event && { label: t.code('crm.events.status', event.status), tone: statusTone(event.status) }}
      actions={event && !event.noId ? actionsFor(event) : []}
    >
      {event && <Facts {...event} />}
    </DetailSheet>
  );
}

function Facts(event: CrmEvent) {
  const { t } = useTranslation();
  const { startDate, endDate, startTime, endTime, location, description } = event;
  return (
    <>
      <DetailGrid
        items={[
          { icon: 'event', label: t('crm.events.startDate'), value: longDate(startDate) || '—' },
          { icon: 'event_available', label: t('crm.events.endDate'), value: longDate(endDate) || '—' },
          { icon: 'schedule', label: t('crm.events.startTime'), value: formatTime(startTime) || '—' },
          { icon: 'timer', label: t('crm.events.endTime'), value: formatTime(endTime) || '—' },
          { icon: 'place', label: t('crm.events.location'), value: location || '—' },
          { icon: 'group', label: t('crm.events.seats'), value: seatsOf(event, t) },
          { icon: 'payments', label: t('crm.events.fee'), value: feeOf(event, t) },
        ]}
      />
      {description !== '' && <OverlayNote icon="notes">{description}</OverlayNote>}
    </>
  );
}
