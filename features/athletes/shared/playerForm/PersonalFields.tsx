import { useDayNow } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DateField,
  FormEmailField,
  FormPhotoField,
  FormSection,
  FormSelect,
  FormTextInput,
} from '@/shell/uiKit';

import type { ChangeEntries, EmptiedFields, PlayerEntries } from './entries';
import { ParentField } from './ParentField';
import { SportsFields } from './SportsFields';
import type { SportsAndTeams } from './useSportsAndTeams';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
  choice: SportsAndTeams;
  stays: EmptiedFields;
}

export function PersonalFields({ entries, change, choice, stays }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const { name, photo, storedPhoto, gender, weight, height, email, isClubMember } = entries;
  const genders = { M: t('athletes.form.male'), F: t('athletes.form.female') };
  return (
    <>
      <FormPhotoField
        round
        label={t('athletes.form.profileImage')}
        title={t('athletes.form.uploadPhoto')}
        hint={t('athletes.form.photoHint')}
        value={photo}
        onChange={(picked) => change({ photo: picked })}
        fallbackUri={storedPhoto}
        onRemoveExisting={() => change({ storedPhoto: '' })}
        permissionTitle={t('athletes.form.permissionNeeded')}
        permissionMessage={t('athletes.form.photoPermission')}
      />
      <FormSection icon="badge" title={t('athletes.form.personalSection')} />
      <FormTextInput
        label={t('common.name')}
        placeholder={t('common.name')}
        autoCapitalize="words"
        value={name}
        onChangeText={(text) => change({ name: text })}
      />
      <DateField
        label={t('athletes.info.dateOfBirth')}
        maxDate={today}
        value={entries.dateOfBirth}
        onChange={(date) => change({ dateOfBirth: date })}
      />
      <ParentField value={entries.parent} onChange={(parent) => change({ parent })} />
      <SportsFields entries={entries} change={change} choice={choice} />
      <FormSelect
        label={t('athletes.form.gender')}
        placeholder={t('athletes.form.selectGender')}
        options={Object.values(genders)}
        value={gender && genders[gender]}
        onChange={(label) => change({ gender: label === genders.F ? 'F' : 'M' })}
      />
      <FormTextInput
        label={t('athletes.form.weightKg')}
        placeholder={t('athletes.form.weightPlaceholder')}
        keyboardType="decimal-pad"
        required={false}
        value={weight}
        hint={stays.weight}
        onChangeText={(text) => change({ weight: text })}
      />
      <FormTextInput
        label={t('athletes.form.heightCm')}
        placeholder={t('athletes.form.heightPlaceholder')}
        keyboardType="decimal-pad"
        required={false}
        value={height}
        hint={stays.height}
        onChangeText={(text) => change({ height: text })}
      />
      <FormEmailField
        required={isClubMember}
        value={email}
        onChangeText={(text) => change({ email: text })}
        hint={isClubMember ? t('athletes.form.emailMemberHint') : stays.email}
      />
    </>
  );
}
