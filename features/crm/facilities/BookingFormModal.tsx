import { useDayNow } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DateField,
  FieldLabel,
  FieldPair,
  FormModal,
  FormSection,
  FormTextArea,
  FormTimeField,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { useCreateBooking } from './hooks';
import type { Facility } from './records';
import { Slots } from './Slots';

interface Props {
  /** The form is open while there is one. */
  facility: Facility | undefined;
  onClose: () => void;
}

const NEW_BOOKING = { date: '', startTime: '', endTime: '', notes: '' };

export function BookingFormModal({ facility, onClose }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const form = useFormValues(facility !== undefined, NEW_BOOKING, 'new');
  const { values, change } = form;
  const { date, startTime, endTime } = values;
  const createBooking = useCreateBooking();
  const saving = useFormSave(form, t('crm.bookings.couldNotCreate'), onClose);
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => facility && saving.send(createBooking, { ...values, facilityId: facility.id })}
      icon="event_seat"
      eyebrow={t('crm.eyebrow')}
      title={t('crm.bookings.createTitle')}
      subtitle={facility?.name || t('crm.bookings.createSubtitle')}
      submitLabel={t('crm.bookings.createCta')}
      canSubmit={date !== '' && startTime !== '' && endTime !== ''}
    >
      <FormSection icon="date_range" title={t('crm.bookings.when')} />
      <DateField
        label={t('crm.bookings.date')}
        minDate={today}
        value={date}
        onChange={(day) => change({ date: day })}
      />
      <FieldLabel required={false}>{t('crm.bookings.slots')}</FieldLabel>
      <Slots facilityId={facility?.id ?? ''} date={date} chosen={{ startTime, endTime }} onChoose={change} />
      <FieldPair>
        <FormTimeField
          label={t('crm.bookings.startTime')}
          value={startTime}
          onChange={(time) => change({ startTime: time })}
        />
        <FormTimeField
          label={t('crm.bookings.endTime')}
          value={endTime}
          onChange={(time) => change({ endTime: time })}
        />
      </FieldPair>
      <FormTextArea
        required={false}
        label={t('crm.bookings.notes')}
        placeholder={t('crm.bookings.notesPlaceholder')}
        value={values.notes}
        onChangeText={(notes) => change({ notes })}
      />
    </FormModal>
  );
}
