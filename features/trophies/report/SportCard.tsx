import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, ProgressBar, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { MedalTally } from '../parts/MedalTally';
import { MedalTotal } from '../parts/MedalTotal';
import type { SportMedals } from './records';

export function SportCard({ sport }: { sport: SportMedals }) {
  const { t } = useTranslation();
  const { name, total, counts, percentage, athletesCount, countriesCount } = sport;
  return (
    <Card padding={14} style={styles.card}>
      <View style={styles.row}>
        <IconChip name="sports" color={colors.brandInk} background={colors.tintNavy} />
        <View style={styles.words}>
          <Text weight="extrabold" numberOfLines={1}>
            {name}
          </Text>
          <Text size="small" color={colors.muted}>
            {t('trophyTrail.overview.sportMeta', {
              athletes: t('trophyTrail.overview.playerCount', { count: athletesCount }),
              countries: t('trophyTrail.overview.countryCount', { count: countriesCount }),
            })}
          </Text>
        </View>
        <MedalTotal total={total} />
      </View>
      <View style={styles.row}>
        <ProgressBar pct={percentage} style={styles.bar} />
        <Text size="small" weight="bold" color={colors.muted}>
          {`${Math.round(percentage)}%`}
        </Text>
      </View>
      <MedalTally compact counts={counts} />
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  words: { flex: 1, gap: 1 },
  bar: { flex: 1 },
}));
