import { countryName, countryOptions } from '@/core/countries/countryNames';
import { useTranslation } from '@/i18n/useTranslation';
import { DateField, FormSection, FormTextInput, optionLabels, SearchSelect } from '@/shell/uiKit';

import { isNationalId, NATIONAL_ID_LENGTH } from './checks';
import type { ChangeEntries, EmptiedFields, PlayerEntries } from './entries';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
  stays: EmptiedFields;
}

export function IdentityFields({ entries, change, stays }: Props) {
  const { t } = useTranslation();
  const { nationality, nationalId, nationalIdExpiry, passportNumber, passportExpiry } = entries;
  const countries = optionLabels(countryOptions(), (country) => country);
  return (
    <>
      <FormSection
        icon="fingerprint"
        title={t('athletes.form.identitySection')}
        subtitle={t('athletes.form.identitySubtitle')}
      />
      <SearchSelect
        label={t('athletes.info.nationality')}
        placeholder={t('athletes.form.selectNationality')}
        options={countries.labels}
        value={countryName(nationality)}
        onChange={(name) => change({ nationality: countries.recordOf(name)?.id ?? '' })}
      />
      <FormTextInput
        label={t('athletes.form.nationalId')}
        placeholder={t('athletes.form.nationalIdPlaceholder')}
        keyboardType="number-pad"
        required={false}
        value={nationalId}
        hint={stays.nationalId}
        onChangeText={(text) => change({ nationalId: text })}
        error={
          isNationalId(nationalId)
            ? undefined
            : t('athletes.form.nationalIdLength', { count: NATIONAL_ID_LENGTH })
        }
      />
      <DateField
        label={t('athletes.form.nationalIdExpiry')}
        required={false}
        value={nationalIdExpiry}
        hint={stays.nationalIdExpiry}
        onChange={(date) => change({ nationalIdExpiry: date })}
      />
      <FormTextInput
        label={t('athletes.form.passportNumber')}
        placeholder={t('athletes.form.passportNumber')}
        required={false}
        value={passportNumber}
        hint={stays.passportNumber}
        onChangeText={(text) => change({ passportNumber: text })}
      />
      <DateField
        label={t('athletes.form.passportExpiry')}
        required={false}
        value={passportExpiry}
        hint={stays.passportExpiry}
        onChange={(date) => change({ passportExpiry: date })}
      />
    </>
  );
}
