import type { AccountProfile } from '@/core/account/records';
import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { internationalNumber, validatePhone } from '@/core/countries/phoneNumbers';
import type { IsoDate } from '@/core/dates/dateValues';

/** What the user may change of the own profile. Empty where it isn't known. */
export type ProfileEntries = Pick<
  AccountProfile,
  'firstName' | 'lastName' | 'email' | 'phone' | 'nationality' | 'city'
> & { dob: string; storedPhone: string };

export const NO_ENTRIES: ProfileEntries = {
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  storedPhone: '',
  dob: '',
  nationality: '',
  city: '',
};

export const entriesOf = (profile: AccountProfile): ProfileEntries => ({
  firstName: profile.firstName,
  lastName: profile.lastName,
  email: profile.email,
  phone: profile.phone,
  storedPhone: profile.phone,
  dob: profile.dateOfBirth,
  nationality: profile.nationality,
  city: profile.city,
});

/** The number as it is sent, or null when it is no mobile. An untouched one stays as it is stored, whatever it is. */
export const phoneOf = ({
  phone,
  storedPhone,
}: Pick<ProfileEntries, 'phone' | 'storedPhone'>): string | null =>
  phone === storedPhone ? phone : validatePhone(internationalNumber(DEFAULT_DIAL_CODE, phone)).e164;

export const isWrongPhone = (entries: ProfileEntries) => entries.phone !== '' && phoneOf(entries) === null;

export const isFutureBirth = ({ dob }: ProfileEntries, today: IsoDate) => dob > today;

export const isComplete = (entries: ProfileEntries, today: IsoDate) =>
  entries.firstName.trim() !== '' &&
  entries.lastName.trim() !== '' &&
  !isWrongPhone(entries) &&
  !isFutureBirth(entries, today);
