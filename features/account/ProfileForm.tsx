import { readOwnProfile } from '@/core/account/hooks';
import type { useUpdateProfile } from '@/core/account/hooks';
import { countryName, countryOptions } from '@/core/countries/countryNames';
import { todayIso } from '@/core/dates/dateValues';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DateField, FormTextInput, SearchSelect, tellFailure } from '@/shell/uiKit';
import { useUnsaved } from '@/shell/unsaved';
import { useAnnouncement } from '@/ui/base/useAnnouncement';
import { FieldPair } from '@/ui/form/field/FieldPair';
import { FormCard } from '@/ui/form/FormCard';
import { optionLabels } from '@/ui/form/select/optionLabels';
import { useFormValues } from '@/ui/form/useFormValues';

import { entriesOf, isComplete, isFutureBirth, isWrongPhone, NO_ENTRIES, phoneOf } from './entries';
import type { ProfileEntries } from './entries';
import type { useOwnPhoto } from './useOwnPhoto';

interface Props {
  update: ReturnType<typeof useUpdateProfile>;
  /** A new one goes along with the entries. */
  photo: ReturnType<typeof useOwnPhoto>;
  onClose: () => void;
}

export function ProfileForm({ update, photo, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(true, NO_ENTRIES, async () => entriesOf(await readOwnProfile()));
  const { values, start, change } = form;
  useUnsaved(form.isChanged() || photo.waiting !== null, onClose);
  const countries = optionLabels(countryOptions(), (country) => country);
  // An empty field isn't sent: nobody may hear "Saved" and take it for gone.
  const stays = (key: keyof ProfileEntries, written?: string) =>
    start[key] && !values[key]?.trim() ? t('account.stays', { value: written ?? start[key] }) : undefined;
  useAnnouncement([stays('email'), stays('phone'), stays('city')].filter(Boolean).join(' '));
  const save = () => {
    const phone = phoneOf(values) ?? undefined;
    update
      .mutateAsync({ ...values, phone, avatar: photo.waiting ?? undefined })
      .then(onClose, (failure) => tellFailure(t('account.saveError'), failure));
  };
  return (
    <FormCard
      needs={[form.stored]}
      onSubmit={save}
      canSubmit={isComplete(values)}
      submitting={update.isPending}
      submitLabel={t('account.save')}
    >
      <FieldPair>
        <FormTextInput
          label={t('account.firstName')}
          autoCapitalize="words"
          value={values.firstName}
          onChangeText={(firstName) => change({ firstName })}
        />
        <FormTextInput
          label={t('account.lastName')}
          autoCapitalize="words"
          value={values.lastName}
          onChangeText={(lastName) => change({ lastName })}
        />
      </FieldPair>
      <FormTextInput
        required={false}
        label={t('account.email')}
        keyboardType="email-address"
        autoCapitalize="none"
        value={values.email}
        hint={stays('email')}
        onChangeText={(email) => change({ email })}
      />
      <FormTextInput
        required={false}
        label={t('account.phone')}
        keyboardType="phone-pad"
        placeholder="+20 120 000 0000"
        value={values.phone}
        hint={stays('phone')}
        onChangeText={(phone) => change({ phone })}
        error={isWrongPhone(values) ? t('account.invalidPhone') : undefined}
      />
      <DateField
        required={false}
        label={t('account.dateOfBirth')}
        maxDate={todayIso()}
        value={values.dob}
        hint={stays('dob', longDate(start.dob))}
        onChange={(dob) => change({ dob })}
        error={isFutureBirth(values) ? t('account.futureDob') : undefined}
      />
      <SearchSelect
        required={false}
        label={t('account.nationality')}
        placeholder={t('account.chooseNationality')}
        options={countries.labels}
        value={countries.labelOf(values.nationality) ?? values.nationality}
        hint={stays('nationality', countryName(start.nationality))}
        onChange={(label) => change({ nationality: countries.recordOf(label)?.id })}
      />
      <FormTextInput
        required={false}
        label={t('account.city')}
        autoCapitalize="words"
        value={values.city}
        hint={stays('city')}
        onChangeText={(city) => change({ city })}
      />
    </FormCard>
  );
}
