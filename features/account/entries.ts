import type { AccountProfile } from '@/core/account/records';
import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { internationalNumber, validatePhone } from '@/core/countries/phoneNumbers';
import type { IsoDate } from '@/core/dates/dateValues';
import { isGiven, isKept } from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

/** What the user may change of the own profile. Empty where it isn't known. */
export type ProfileEntries = Pick<
  AccountProfile,
  'firstName' | 'lastName' | 'email' | 'phone' | 'nationality' | 'city'
> & { dob: string };

export const NO_ENTRIES: ProfileEntries = {
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  dob: '',
  nationality: '',
  city: '',
};

export const entriesOf = (profile: AccountProfile): ProfileEntries => ({
  firstName: profile.firstName,
  lastName: profile.lastName,
  email: profile.email,
  phone: profile.phone,
  dob: profile.dateOfBirth,
  nationality: profile.nationality,
  city: profile.city,
});

/** The number as it is sent, or null when it is no mobile. */
export const phoneOf = (text: string): string | null =>
  validatePhone(internationalNumber(DEFAULT_DIAL_CODE, text)).e164;

export const isWrongPhone = (form: Form<ProfileEntries>) =>
  form.values.phone !== '' && !isKept(form, 'phone') && phoneOf(form.values.phone) === null;

export const isFutureBirth = ({ dob }: ProfileEntries, today: IsoDate) => dob > today;

export const isComplete = (form: Form<ProfileEntries>, today: IsoDate) =>
  isGiven(form, 'firstName', 'lastName') && !isWrongPhone(form) && !isFutureBirth(form.values, today);
