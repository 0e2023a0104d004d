import { countryName, countryOptions } from '@/core/countries/countryNames';
import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { useDayNow } from '@/core/dates/useToday';
import { isEmail } from '@/core/words/email';
import { useTranslation } from '@/i18n/useTranslation';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import {
  DateField,
  FormEmailField,
  FormPhoneField,
  FormTextArea,
  optionLabels,
  SearchSelect,
} from '@/shell/uiKit';

import { getStoredProfile } from '../calls';
import type { PersonalInfo } from '../calls';
import { useUpdatePersonalInfo } from '../hooks';
import { EditorPanel } from '../parts/EditorPanel';
import type { Owner, PersonaDetails } from '../records';

interface Props {
  owner: Owner;
  onClose: () => void;
}

type Entries = Pick<PersonaDetails, 'dateOfBirth' | 'nationality' | 'address' | 'email'> & {
  dial: string;
  number: string;
  storedPhone: string;
};

const EMPTY: Entries = {
  dateOfBirth: '',
  nationality: '',
  address: '',
  email: '',
  dial: DEFAULT_DIAL_CODE,
  number: '',
  storedPhone: '',
};
const LONGEST_ADDRESS = 200;

export function PersonalInformationForm({ owner, onClose }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const countries = optionLabels(countryOptions(), (country) => country);
  return (
    <EditorPanel
      empty={EMPTY}
      read={async () => entriesOf(await getStoredProfile(owner))}
      together={[['dial', 'number']]}
      write={useUpdatePersonalInfo(owner)}
      inputOf={inputOf}
      onClose={onClose}
    >
      {({ dateOfBirth, nationality, address, email, dial, number }, change) => (
        <>
          <DateField
            label={t('athletes.info.dateOfBirth')}
            maxDate={today}
            value={dateOfBirth}
            onChange={(date) => change({ dateOfBirth: date })}
          />
          <SearchSelect
            label={t('athletes.info.nationality')}
            placeholder={t('members.profile.selectCountry')}
            options={countries.labels}
            value={countryName(nationality)}
            onChange={(name) => change({ nationality: countries.recordOf(name)?.id ?? '' })}
          />
          <FormTextArea
            required={false}
            label={t('members.profile.address')}
            placeholder={t('members.profile.addressPlaceholder')}
            maxLength={LONGEST_ADDRESS}
            minHeight={72}
            value={address}
            onChangeText={(text) => change({ address: text })}
          />
          <FormEmailField value={email} onChangeText={(text) => change({ email: text })} />
          <FormPhoneField
            dialCode={dial}
            onDialCodeChange={(code) => change({ dial: code })}
            value={number}
            onChangeText={(text) => change({ number: text })}
          />
        </>
      )}
    </EditorPanel>
  );
}

const entriesOf = ({ dateOfBirth, nationality, address, email, phone }: PersonaDetails): Entries => ({
  dateOfBirth,
  nationality,
  address,
  email,
  ...splitPhone(phone),
  storedPhone: phone,
});

function inputOf({ storedPhone, dial, number, ...entries }: Entries): PersonalInfo | undefined {
  const { dateOfBirth, nationality, address, email } = entries;
  const mobile = joinPhone(dial, number, storedPhone);
  if (!dateOfBirth.trim() || !nationality || !isEmail(email) || !mobile) return undefined;
  return {
    dob: dateOfBirth.trim(),
    country: nationality,
    city: address.trim(),
    email: email.trim(),
    mobile,
  };
}
