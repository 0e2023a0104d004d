import { useDayNow } from '@/core/dates/useToday';
import type { NamedOption } from '@/data/shared/options';
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  DateField,
  FieldPair,
  FormModal,
  FormSection,
  FormTextInput,
  FormTimeField,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { useCreateShift } from './hooks';
import { VolunteerField } from './VolunteerField';

interface Props {
  open: boolean;
  onClose: () => void;
}

const NEW_SHIFT = {
  title: '',
  volunteer: null as NamedOption | null,
  sportId: '',
  date: '',
  startTime: '',
  endTime: '',
  location: '',
};

export function ShiftFormModal({ open, onClose }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const form = useFormValues(open, NEW_SHIFT, 'new');
  const sports = useSports();
  const { values, change } = form;
  const { title, volunteer, date, startTime, endTime } = values;
  const createShift = useCreateShift();
  const saving = useFormSave(form, t('crm.volunteers.couldNotCreateShift'), onClose);
  const isComplete = [title.trim(), volunteer, date, startTime, endTime].every(Boolean);
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => volunteer && saving.send(createShift, { ...values, volunteerId: volunteer.id })}
      icon="event_note"
      eyebrow={t('crm.eyebrow')}
      title={t('crm.volunteers.shiftCreateTitle')}
      subtitle={t('crm.volunteers.shiftCreateSubtitle')}
      submitLabel={t('crm.volunteers.shiftCreateCta')}
      canSubmit={isComplete}
    >
      <FormSection icon="checklist" title={t('crm.volunteers.shiftDetails')} />
      <FormTextInput
        label={t('crm.volunteers.shiftTitle')}
        placeholder={t('crm.volunteers.shiftTitlePlaceholder')}
        autoCapitalize="sentences"
        value={title}
        onChangeText={(text) => change({ title: text })}
      />
      <VolunteerField value={volunteer} onChange={(picked) => change({ volunteer: picked })} />
      <ChoiceSelect
        long
        required={false}
        label={t('crm.volunteers.sport')}
        placeholder={t('crm.volunteers.selectSport')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={values.sportId}
        onChange={(sportId) => change({ sportId })}
      />
      <FormSection icon="schedule" title={t('crm.volunteers.shiftWhen')} />
      <DateField
        label={t('crm.volunteers.shiftDate')}
        minDate={today}
        value={date}
        onChange={(day) => change({ date: day })}
      />
      <FieldPair>
        <FormTimeField
          label={t('crm.volunteers.startTime')}
          value={startTime}
          onChange={(time) => change({ startTime: time })}
        />
        <FormTimeField
          label={t('crm.volunteers.endTime')}
          value={endTime}
          onChange={(time) => change({ endTime: time })}
        />
      </FieldPair>
      <FormTextInput
        required={false}
        label={t('crm.volunteers.location')}
        placeholder={t('crm.volunteers.locationPlaceholder')}
        value={values.location}
        onChangeText={(location) => change({ location })}
      />
    </FormModal>
  );
}
