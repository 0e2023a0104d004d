import { View } from 'react-native';

import { countryName } from '@/core/countries/countryNames';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, IconChip, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { FactRows } from '../parts/FactRows';
import { LinkChip } from '../parts/LinkChip';
import { Report } from '../parts/Report';
import { useReport } from '../reports';
import { mapUrl, toLocation } from './records';

/** Where the player was last. */
export function LocationTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = useReport('location', playerId, toLocation);
  return (
    <Report query={report}>
      {({ country, address, updated, point }) => (
        <>
          <Card lifted style={styles.card}>
            <View style={styles.head}>
              <IconChip name="location_on" size={44} color={colors.gold} background={colors.navy} />
              <View style={styles.words}>
                <Text size="heading" weight="extrabold">
                  {countryName(country) || '—'}
                </Text>
                <Text size="small" color={colors.muted}>
                  {t('player.location.current')}
                </Text>
              </View>
            </View>
            {address !== '' && <Text>{address}</Text>}
          </Card>
          {(country !== '' || updated !== '' || point) && (
            <Card padding={14}>
              <FactRows
                rows={[
                  { label: t('player.location.country'), value: countryName(country) },
                  {
                    label: t('player.location.coordinates'),
                    value: point?.map((degrees) => degrees.toFixed(5)).join(', '),
                  },
                  { label: t('player.location.lastUpdated'), value: longDate(updated) },
                ]}
              />
            </Card>
          )}
          {point && <LinkChip icon="map" label={t('player.location.openMaps')} url={mapUrl(point)} />}
        </>
      )}
    </Report>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 1 },
}));
