import { StyleSheet, View } from 'react-native';

import type { AccountProfile } from '@/core/account/records';
import { countryName } from '@/core/countries/countryNames';
import { useTranslation } from '@/i18n/useTranslation';
import { writtenDate } from '@/i18n/writtenDate';
import { Card } from '@/shell/uiKit';

import { InfoRow } from './InfoRow';

/** What is known of the user; what isn't leaves no gap. */
export function PersonalInfo({ profile }: { profile: AccountProfile }) {
  const { t } = useTranslation();
  const born = writtenDate(profile.dateOfBirth, { day: '2-digit', month: 'short', year: 'numeric' });
  const names = (['firstName', 'lastName'] as const).filter((key) => profile[key] !== '');
  const rows = [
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
      <View style={styles.names}>
        {names.map((key) => (
          <InfoRow
            key={key}
            icon="badge"
            tint="tintNavy"
            ink="brandInk"
            label={t(`account.${key}`)}
            value={profile[key]}
            shares
          />
        ))}
      </View>
      {rows
        .filter(({ value }) => value !== '')
        .map(({ key, ...row }, index) => (
          <InfoRow key={key} {...row} label={t(`account.${key}`)} ruled={index > 0 || names.length > 0} />
        ))}
    </Card>
  );
}

const styles = StyleSheet.create({ names: { flexDirection: 'row' } });
