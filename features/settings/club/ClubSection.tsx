import { isPhoneBegun, isPhoneNumber } from '@/core/words/digits';
import { useAvailableTimezones, useClubConfiguration, useClubSettings } from '@/data/club/hooks';
import type { ClubSettingsInput } from '@/data/club/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  apiErrorText,
  FormCard,
  FormPhotoField,
  FormTextInput,
  Screen,
  SearchSelect,
  SectionIntro,
  tellFailure,
} from '@/shell/uiKit';
import type { PickedPhoto } from '@/shell/uiKit';

import { useDraft } from '../useDraft';
import { completed, useUpdateClubSettings } from './profile';

interface Entries extends ClubSettingsInput {
  timezone: string;
  logo?: PickedPhoto | null;
}

const NOTHING_YET: Entries = { name: '', email: '', phone: '', description: '', timezone: '' };

/** What the club says about itself. */
export function ClubSection() {
  const { t } = useTranslation();
  const settings = useClubSettings();
  const configuration = useClubConfiguration();
  const timezones = useAvailableTimezones();
  const saving = useUpdateClubSettings();
  const reads = [settings, configuration];
  const known = settings.data ?? configuration.data;
  const stored = known && completed(known, configuration.data);
  const { draft, values, change, drop } = useDraft<Entries>(stored ?? NOTHING_YET, saving);
  const { phone: newPhone = '' } = draft;
  const phoneFits = !newPhone.trim() || isPhoneNumber(newPhone);
  const save = () =>
    saving.mutateAsync(draft).then(
      () => {
        drop(draft);
        Alert.alert(t('settings.savedTitle'), t('settings.clubSettingsUpdated'));
      },
      (failure) => tellFailure(t('errors.saveFailedTitle'), failure, apiErrorText),
    );
  return (
    <Screen>
      <SectionIntro
        icon="tune"
        title={t('settings.general.heading')}
        subtitle={t('settings.general.subtitle')}
      />
      <FormCard
        // One of them is enough when the other has failed.
        needs={known ? reads.filter(({ isFetched }) => !isFetched) : reads}
        onSubmit={() => void save()}
        canSubmit={phoneFits}
        submitting={saving.isPending}
        submitLabel={t('common.save')}
        submitAccessibilityLabel={t('settings.a11y.saveClub')}
      >
        <FormPhotoField
          label={t('settings.general.clubLogo')}
          title={t('settings.general.uploadLogo')}
          hint={t('settings.general.logoHint')}
          icon="upload"
          value={values.logo ?? null}
          onChange={(logo) => change({ logo: logo ?? undefined })}
          fallbackUri={values.logo === null ? null : stored?.logoUrl}
          onRemoveExisting={() => change({ logo: null })}
          permissionTitle={t('settings.permissionNeeded')}
          permissionMessage={t('settings.logoPermissionMsg')}
        />
        <FormTextInput
          required={false}
          label={t('settings.general.clubName')}
          placeholder={t('settings.general.clubNamePlaceholder')}
          value={values.name}
          onChangeText={(name) => change({ name })}
        />
        <FormTextInput
          required={false}
          label={t('settings.general.clubEmail')}
          placeholder="info@club.example"
          keyboardType="email-address"
          autoCapitalize="none"
          value={values.email}
          onChangeText={(email) => change({ email })}
        />
        <FormTextInput
          required={false}
          label={t('settings.general.clubPhone')}
          placeholder="+20 123 456 7890"
          keyboardType="phone-pad"
          value={values.phone}
          onChangeText={(phone) => change({ phone })}
          error={phoneFits || isPhoneBegun(newPhone) ? undefined : t('form.phoneInvalid')}
        />
        <FormTextInput
          required={false}
          label={t('settings.general.description')}
          placeholder={t('settings.general.descriptionPlaceholder')}
          value={values.description}
          onChangeText={(description) => change({ description })}
        />
        <SearchSelect
          required={false}
          label={t('settings.general.timezone')}
          placeholder={t('settings.general.timezonePlaceholder')}
          options={timezones.data ?? []}
          query={timezones}
          value={values.timezone}
          onChange={(timezone) => change({ timezone })}
        />
      </FormCard>
    </Screen>
  );
}
