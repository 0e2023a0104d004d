import type { AccountProfile } from '@/core/account';
import { countryName } from '@/core/countryNames';
import { useTranslation } from '@/i18n/useTranslation';
import { writtenDate } from '@/i18n/writtenDate';
import { Card } from '@/shell/uiKit';

import { InfoRow } from './InfoRow';

const navy = { tint: 'tintNavy', ink: 'brandInk' } as const;

/** What is known of the user; what isn't leaves no gap. */
export function PersonalInfo({ profile }: { profile: AccountProfile }) {
  const { t } = useTranslation();
  const born = writtenDate(profile.dateOfBirth, { day: '2-digit', month: 'short', year: 'numeric' });
  const rows = [
    { icon: 'badge', ...navy, key: 'firstName', value: profile.firstName },
    { icon: 'badge', ...navy, key: 'lastName', value: profile.lastName },
    { icon: 'mail', tint: 'tintBlue', ink: 'blueDeep', key: 'email', value: profile.email },
    { icon: 'phone', tint: 'tintGreen', ink: 'greenDeep', key: 'phone', value: profile.phone },
    { icon: 'cake', tint: 'tintPurple', ink: 'purple', key: 'dateOfBirth', value: born },
    {
      icon: 'public',
      tint: 'tintGold',
      ink: 'accentInk',
      key: 'nationality',
      value: countryName(profile.nationality),
    },
    { icon: 'location_city', tint: 'tintOrange', ink: 'orange', key: 'city', value: profile.city },
  ] as const;
  return (
    <Card padding={0}>
      {rows
        .filter(({ value }) => value !== '')
        .map(({ key, ...row }, index) => (
          <InfoRow key={key} {...row} label={t(`account.${key}`)} ruled={index > 0} />
        ))}
    </Card>
  );
}
