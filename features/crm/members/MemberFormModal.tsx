import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { isEmail } from '@/core/words/email';
import { useTranslation } from '@/i18n/useTranslation';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import {
  ChoiceSelect,
  DateField,
  FieldPair,
  FormEmailField,
  FormModal,
  FormPhoneField,
  FormPhotoField,
  FormSection,
  FormTextArea,
  FormTextInput,
  isGiven,
  isKept,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { getCrmRecord } from '../desk/pages';
import { sentOf } from '../desk/sent';
import { CRM_MEMBERS, MEMBER_STATUSES, MEMBERSHIP_TYPES } from './records';
import type { CrmMember } from './records';
import { memberFields, useSaveMember } from './save';
import type { MemberEntries } from './save';

interface Props {
  /** The form is open while there is one; it adds a member unless it is given one to edit. */
  form: { member?: CrmMember } | undefined;
  onClose: () => void;
}

const NEW_MEMBER: MemberEntries = {
  name: '',
  memberNo: '',
  membershipType: '',
  status: '',
  email: '',
  dial: DEFAULT_DIAL_CODE,
  number: '',
  joinDate: '',
  renewalDate: '',
  notes: '',
  photo: null,
};

export function MemberFormModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const member = form?.member;
  const entries = useFormValues(
    form !== undefined,
    NEW_MEMBER,
    member ? async () => entriesOf(await getCrmRecord(CRM_MEMBERS, member.id)) : 'new',
    [['dial', 'number']],
  );
  const { values, change } = entries;
  const saveMember = useSaveMember();
  const saving = useFormSave(entries, t('crm.members.couldNotSave'), onClose);
  const phone = joinPhone(values.dial, values.number, values.stored?.phone);
  const isComplete =
    isGiven(entries, 'name') &&
    (isEmail(values.email) || isKept(entries, 'email')) &&
    (phone !== '' || isKept(entries, 'dial', 'number'));
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={() => saving.send(saveMember, { ...sentOf(entries, memberFields, []), photo: values.photo })}
      icon="card_membership"
      eyebrow={t('crm.eyebrow')}
      title={t(member ? 'crm.members.editTitle' : 'crm.members.createTitle')}
      subtitle={t(member ? 'crm.members.editSubtitle' : 'crm.members.createSubtitle')}
      submitLabel={t(member ? 'common.saveShort' : 'crm.members.createCta')}
      canSubmit={isComplete}
    >
      <FormSection icon="person" title={t('crm.members.identity')} />
      <FormPhotoField
        label={t('crm.members.photo')}
        title={t('crm.uploadPhoto')}
        hint={t('crm.photoHint')}
        round
        value={values.photo}
        onChange={(photo) => change({ photo })}
        fallbackUri={values.stored?.avatarUrl}
        permissionTitle={t('crm.permissionNeeded')}
        permissionMessage={t('crm.allowPhotoAccess')}
      />
      <FormTextInput
        label={t('crm.members.fullName')}
        placeholder={t('crm.members.fullNamePlaceholder')}
        autoCapitalize="words"
        value={values.name}
        onChangeText={(name) => change({ name })}
      />
      <FormTextInput
        required={false}
        label={t('crm.members.memberNo')}
        placeholder={t('crm.members.memberNoPlaceholder')}
        value={values.memberNo}
        onChangeText={(memberNo) => change({ memberNo })}
      />
      <ChoiceSelect
        required={false}
        label={t('crm.members.membershipType')}
        placeholder={t('crm.members.selectMembershipType')}
        choices={MEMBERSHIP_TYPES.map((id) => ({ id, name: t(`crm.members.type.${id}`) }))}
        value={values.membershipType}
        storedName={values.membershipType}
        onChange={(membershipType) => change({ membershipType })}
      />
      <ChoiceSelect
        required={false}
        label={t('common.status')}
        placeholder={t('crm.members.selectStatus')}
        choices={MEMBER_STATUSES.map((id) => ({ id, name: t(`crm.members.status.${id}`) }))}
        value={values.status}
        storedName={values.status}
        onChange={(status) => change({ status })}
      />
      <FormSection icon="contact_page" title={t('crm.members.contact')} />
      <FormEmailField
        label={t('crm.members.email')}
        placeholder={t('crm.members.emailPlaceholder')}
        value={values.email}
        onChangeText={(email) => change({ email })}
      />
      <FormPhoneField
        dialCode={values.dial}
        onDialCodeChange={(dial) => change({ dial })}
        value={values.number}
        onChangeText={(number) => change({ number })}
      />
      <FormSection icon="event_available" title={t('crm.members.membershipDates')} />
      <FieldPair>
        <DateField
          required={false}
          label={t('crm.members.joinDate')}
          value={values.joinDate}
          onChange={(joinDate) => change({ joinDate })}
        />
        <DateField
          required={false}
          label={t('crm.members.renewalDate')}
          value={values.renewalDate}
          onChange={(renewalDate) => change({ renewalDate })}
        />
      </FieldPair>
      <FormTextArea
        required={false}
        label={t('crm.members.notes')}
        placeholder={t('crm.members.notesPlaceholder')}
        value={values.notes}
        onChangeText={(notes) => change({ notes })}
      />
    </FormModal>
  );
}

const entriesOf = (stored: CrmMember): MemberEntries => ({
  ...stored,
  ...splitPhone(stored.phone),
  stored,
  photo: null,
});
