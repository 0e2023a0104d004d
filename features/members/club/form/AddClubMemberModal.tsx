import { useDayNow } from '@/core/dates/useToday';
import { useProfessions } from '@/data/lookups/hooks';
import { namedBy } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import {
  changesIn,
  DateField,
  FieldPair,
  FormEmailField,
  FormModal,
  FormSection,
  FormTextInput,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { AccountFields } from '../../form/AccountFields';
import { GenderField } from '../../form/GenderField';
import { ProfilePhotoField } from '../../form/ProfilePhotoField';
import { getMemberToEdit } from '../calls';
import { useAddClubMember } from '../hooks';
import { entriesOf, inputOf, isComplete, NEW_MEMBER } from './entries';
import type { ChangeMember, MemberEntries } from './entries';
import { FamilySection } from './FamilySection';
import { AddressField, NationalIdField, PhoneField, ProfessionField, SportsField } from './fields';

interface Props {
  visible: boolean;
  /** Empty for a new member. */
  memberId: string;
  onClose: () => void;
}

export function AddClubMemberModal({ visible, memberId, onClose }: Props) {
  const { t } = useTranslation();
  const editing = memberId !== '';
  const read = async () => entriesOf(await getMemberToEdit(memberId));
  const form = useFormValues(visible, NEW_MEMBER, editing ? read : 'new', [['dialCode', 'number']]);
  const { values: entries, change } = form;
  const professions = useProfessions(visible);
  const failTitle = t(editing ? 'members.couldNotSaveMember' : 'members.couldNotAddClubMember');
  const addClubMember = useAddClubMember();
  const saving = useFormSave(form, failTitle, onClose);
  const submit = () => {
    const inputFrom = (from: MemberEntries) => inputOf(from, professions.data ?? []);
    const input = inputFrom(entries);
    const changes = changesIn(inputFrom(form.start), input, []);
    saving.send(addClubMember, editing ? { ...changes, id: memberId } : input);
  };
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={submit}
      canSubmit={isComplete(form)}
      icon="card_membership"
      eyebrow={t('members.membershipEyebrow')}
      title={t(editing ? 'members.editClubMember' : 'members.addNewClubMember')}
      subtitle={t(editing ? 'members.updateClubMemberInfo' : 'members.enterClubMemberInfo')}
      submitLabel={t(editing ? 'common.save' : 'members.addClubMember')}
      submitAccessibilityLabel={t(editing ? 'members.saveClubMember' : 'members.addClubMember')}
    >
      <ProfilePhotoField entries={entries} change={change} />
      <MemberFields entries={entries} change={change} />
      <FamilySection entries={entries} change={change} />
    </FormModal>
  );
}

function MemberFields(props: { entries: MemberEntries; change: ChangeMember }) {
  const { t } = useTranslation();
  const today = useDayNow();
  const { entries, change } = props;
  const { stored } = entries;
  return (
    <>
      <FormSection icon="person" title={t('members.personalInformation')} />
      <FormTextInput
        label={t('members.fullName')}
        placeholder={t('members.enterFullName')}
        autoCapitalize="words"
        value={entries.name}
        onChangeText={(name) => change({ name })}
      />
      <FormTextInput
        label={t('members.membershipNumber')}
        placeholder={t('members.enterMembershipNumber')}
        value={entries.memberNo}
        onChangeText={(memberNo) => change({ memberNo })}
      />
      <ProfessionField {...props} stored={stored?.profession} />
      <SportsField {...props} stored={stored?.sportIds && namedBy(stored.sportIds, stored.sports)} />
      <AccountFields {...props} locked={!!stored?.linkedAccount} />
      <PhoneField {...props} />
      <FormEmailField
        placeholder={t('members.enterEmail')}
        value={entries.email}
        onChangeText={(email) => change({ email })}
      />
      <FieldPair>
        <DateField
          label={t('members.joinDate')}
          value={entries.joinDate}
          onChange={(joinDate) => change({ joinDate })}
        />
        <DateField
          label={t('members.renewalDate')}
          value={entries.renewalDate}
          onChange={(renewalDate) => change({ renewalDate })}
        />
      </FieldPair>
      <DateField
        required={false}
        label={t('members.dateOfBirth')}
        maxDate={today}
        value={entries.dob}
        onChange={(dob) => change({ dob })}
      />
      <GenderField value={entries.gender} onChange={(gender) => change({ gender })} />
      <NationalIdField {...props} />
      <AddressField {...props} />
    </>
  );
}
