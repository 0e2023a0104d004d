import type { AccountProfile } from '@/core/account';
import { todayIso } from '@/core/dates/dateValues';
import { typedDigits } from '@/core/digits';
import { validatePhone } from '@/core/phoneCountries';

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

/** A mobile number in its international form, or null. Many write their country's code without the plus. */
export function internationalPhone(text: string): string | null {
  const digits = typedDigits(text, 20);
  return validatePhone(`+${digits}`).e164 ?? validatePhone(digits).e164;
}

export const isWrongPhone = ({ phone }: ProfileEntries) => phone !== '' && internationalPhone(phone) === null;

export const isFutureBirth = ({ dob }: ProfileEntries) => dob > todayIso();

export const isComplete = (entries: ProfileEntries) =>
  entries.firstName.trim() !== '' &&
  entries.lastName.trim() !== '' &&
  !isWrongPhone(entries) &&
  !isFutureBirth(entries);
