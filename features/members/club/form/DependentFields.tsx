import { useDayNow } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, DateField, FormEmailField, FormPhoneField, FormTextInput } from '@/shell/uiKit';

import { AccountFields } from '../../form/AccountFields';
import { GenderField } from '../../form/GenderField';
import { ProfilePhotoField } from '../../form/ProfilePhotoField';
import { DEPENDENT_RELATIONS } from '../dependents';
import type { ChangeDependent, DependentEntries } from './dependentEntries';
import { AddressField, NationalIdField, PhoneField, ProfessionField, SportsField } from './fields';

interface Props {
  entries: DependentEntries;
  change: ChangeDependent;
}

/** None is marked as required: the form can be saved without anybody new. */
export function DependentFields(props: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const { entries, change } = props;
  return (
    <>
      <ProfilePhotoField label={t('members.dependentPhoto')} {...props} />
      <FormTextInput
        required={false}
        label={t('members.dependentName')}
        placeholder={t('members.dependentNamePlaceholder')}
        autoCapitalize="words"
        value={entries.name}
        onChangeText={(name) => change({ name })}
      />
      <FormTextInput
        required={false}
        label={t('members.nameArabic')}
        placeholder={t('members.nameArabicPlaceholder')}
        value={entries.nameAr}
        onChangeText={(nameAr) => change({ nameAr })}
      />
      <ChoiceSelect
        required={false}
        label={t('members.relation')}
        placeholder={t('members.selectRelation')}
        choices={DEPENDENT_RELATIONS.map((id) => ({ id, name: t(`members.relations.${id}`) }))}
        value={entries.relation}
        onChange={(relation) => change({ relation })}
      />
      <DateField
        required={false}
        label={t('members.birthdate')}
        maxDate={today}
        value={entries.birthdate}
        onChange={(birthdate) => change({ birthdate })}
      />
      <SportsField {...props} />
      <AccountFields {...props} />
      <GenderField value={entries.gender} onChange={(gender) => change({ gender })} />
      <NationalIdField {...props} />
      <FormEmailField
        required={false}
        placeholder={t('members.enterEmail')}
        value={entries.email}
        onChangeText={(email) => change({ email })}
      />
      <PhoneField {...props} />
      <ProfessionField {...props} />
      <FormTextInput
        required={false}
        label={t('members.emergencyContact')}
        placeholder={t('members.enterEmergencyContact')}
        autoCapitalize="words"
        value={entries.emergencyContact}
        onChangeText={(emergencyContact) => change({ emergencyContact })}
      />
      <FormPhoneField
        required={false}
        label={t('members.emergencyPhone')}
        dialCode={entries.emergencyDialCode}
        onDialCodeChange={(emergencyDialCode) => change({ emergencyDialCode })}
        value={entries.emergencyNumber}
        onChangeText={(emergencyNumber) => change({ emergencyNumber })}
      />
      <AddressField {...props} />
    </>
  );
}
