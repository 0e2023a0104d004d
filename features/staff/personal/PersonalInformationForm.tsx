import { countryName, countryOptions } from '@/core/countries/countryNames';
import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { useDayNow } from '@/core/dates/useToday';
import { isEmail } from '@/core/words/email';
import { useTranslation } from '@/i18n/useTranslation';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import {
  changesIn,
  DateField,
  FormEmailField,
  FormPhoneField,
  FormTextArea,
  isGiven,
  isKept,
  optionLabels,
  SearchSelect,
} from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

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
};

const EMPTY: Entries = {
  dateOfBirth: '',
  nationality: '',
  address: '',
  email: '',
  dial: DEFAULT_DIAL_CODE,
  number: '',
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
      mergedAsOne={[['dial', 'number']]}
      write={useUpdatePersonalInfo(owner)}
      inputOf={changesOf}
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
});

const inputOf = ({ dateOfBirth, nationality, address, email, dial, number }: Entries): PersonalInfo => ({
  dob: dateOfBirth.trim(),
  country: nationality,
  city: address.trim(),
  email: email.trim(),
  mobile: joinPhone(dial, number),
});

function changesOf(form: Form<Entries>): Partial<PersonalInfo> | undefined {
  const input = inputOf(form.values);
  const isComplete =
    isGiven(form, 'dateOfBirth', 'nationality') &&
    (isEmail(input.email) || isKept(form, 'email')) &&
    (input.mobile || isKept(form, 'dial', 'number'));
  return isComplete ? changesIn(inputOf(form.start), input, []) : undefined;
}
