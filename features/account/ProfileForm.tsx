import { readProfileToEdit } from '@/core/account/hooks';
import type { useUpdateProfile } from '@/core/account/hooks';
import { countryName, countryOptions } from '@/core/countries/countryNames';
import { COUNTRIES } from '@/core/countries/phoneCountries';
import { useDayNow } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import {
  changesIn,
  DateField,
  FieldPair,
  FormCard,
  FormTextInput,
  optionLabels,
  SearchSelect,
  tellFailure,
  useFormValues,
  useStays,
} from '@/shell/uiKit';
import { useUnsaved } from '@/shell/unsaved';

import { entriesOf, isComplete, isFutureBirth, isWrongPhone, NO_ENTRIES, phoneOf } from './entries';
import type { useOwnPhoto } from './useOwnPhoto';

interface Props {
  update: ReturnType<typeof useUpdateProfile>;
  /** A new one goes along with the entries. */
  photo: ReturnType<typeof useOwnPhoto>;
  onClose: () => void;
}

export function ProfileForm({ update, photo, onClose }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const form = useFormValues(true, NO_ENTRIES, async () => entriesOf(await readProfileToEdit()));
  const { values, change } = form;
  useUnsaved(form.isChanged() || photo.waiting !== null, update.isPending, onClose);
  const regions = countryOptions(COUNTRIES.map(({ name }) => name));
  const countries = optionLabels(regions, (country) => country);
  const stays = useStays(form, {
    email: String,
    phone: String,
    dob: longDate,
    nationality: countryName,
    city: String,
  });
  const save = () => {
    const changes = changesIn(form.start, values, []);
    const phone = changes.phone && (phoneOf(changes.phone) ?? undefined);
    update.mutateAsync({ ...changes, phone, avatar: photo.waiting ?? undefined }).then(onClose, (failure) => {
      form.stored.refetch();
      tellFailure(t('account.saveError'), failure);
    });
  };
  return (
    <FormCard
      needs={[form.stored]}
      onSubmit={save}
      canSubmit={isComplete(form, today)}
      submitting={update.isPending}
      submitLabel={t('account.save')}
      edits={form.start}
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
        hint={stays.email}
        onChangeText={(email) => change({ email })}
      />
      <FormTextInput
        required={false}
        label={t('account.phone')}
        keyboardType="phone-pad"
        placeholder="+20 120 000 0000"
        value={values.phone}
        hint={stays.phone}
        onChangeText={(phone) => change({ phone })}
        error={isWrongPhone(form) ? t('account.invalidPhone') : undefined}
      />
      <DateField
        required={false}
        label={t('account.dateOfBirth')}
        maxDate={today}
        value={values.dob}
        hint={stays.dob}
        onChange={(dob) => change({ dob })}
        error={isFutureBirth(values, today) ? t('account.futureDob') : undefined}
      />
      <SearchSelect
        required={false}
        label={t('account.nationality')}
        placeholder={t('account.chooseNationality')}
        options={countries.labels}
        value={countries.labelOf(values.nationality) ?? countryName(values.nationality)}
        hint={stays.nationality}
        onChange={(label) => change({ nationality: countries.recordOf(label)?.id })}
      />
      <FormTextInput
        required={false}
        label={t('account.city')}
        autoCapitalize="words"
        value={values.city}
        hint={stays.city}
        onChangeText={(city) => change({ city })}
      />
    </FormCard>
  );
}
