import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { isEmail } from '@/core/words/email';
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { joinPhone } from '@/shell/phone/splitPhone';
import {
  ChoiceSelect,
  FormEmailField,
  FormModal,
  FormPhoneField,
  FormSection,
  FormTextArea,
  FormTextInput,
  RecordsSelect,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { useCreateVolunteer, useVolunteerSkills } from './hooks';
import type { VolunteerEntries } from './hooks';

interface Props {
  open: boolean;
  onClose: () => void;
}

const NEW_VOLUNTEER: VolunteerEntries = {
  name: '',
  email: '',
  dial: DEFAULT_DIAL_CODE,
  number: '',
  sportId: '',
  skillIds: [],
  notes: '',
};

export function VolunteerFormModal({ open, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(open, NEW_VOLUNTEER, 'new');
  const sports = useSports();
  const { values, change } = form;
  const skills = useVolunteerSkills(open);
  const createVolunteer = useCreateVolunteer();
  const saving = useFormSave(form, t('crm.volunteers.couldNotCreate'), onClose);
  const phone = joinPhone(values.dial, values.number);
  const isComplete = values.name.trim() !== '' && isEmail(values.email) && phone !== '';
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(createVolunteer, values)}
      icon="volunteer_activism"
      eyebrow={t('crm.eyebrow')}
      title={t('crm.volunteers.createTitle')}
      subtitle={t('crm.volunteers.createSubtitle')}
      submitLabel={t('crm.volunteers.createCta')}
      canSubmit={isComplete}
    >
      <FormSection icon="person" title={t('crm.volunteers.identity')} />
      <FormTextInput
        label={t('crm.volunteers.fullName')}
        placeholder={t('crm.volunteers.fullNamePlaceholder')}
        autoCapitalize="words"
        value={values.name}
        onChangeText={(name) => change({ name })}
      />
      <FormEmailField
        label={t('crm.volunteers.email')}
        placeholder={t('crm.volunteers.emailPlaceholder')}
        value={values.email}
        onChangeText={(email) => change({ email })}
      />
      <FormPhoneField
        dialCode={values.dial}
        onDialCodeChange={(dial) => change({ dial })}
        value={values.number}
        onChangeText={(number) => change({ number })}
      />
      <FormSection icon="handyman" title={t('crm.volunteers.assignment')} />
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
      <RecordsSelect
        label={t('crm.volunteers.skills')}
        placeholder={t('crm.volunteers.selectSkills')}
        records={skills.data ?? []}
        query={skills}
        chosen={values.skillIds}
        onChange={(chosen) => change({ skillIds: chosen.map(({ id }) => id) })}
      />
      <FormTextArea
        required={false}
        label={t('crm.volunteers.notes')}
        placeholder={t('crm.volunteers.notesPlaceholder')}
        value={values.notes}
        onChangeText={(notes) => change({ notes })}
      />
    </FormModal>
  );
}
