import { View } from 'react-native';

import { medalNamed } from '@/core/words/medals';
import type { BioItem } from '@/data/player-profile/bioItems';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, MetaLine, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { medalColors, medalForPlace } from '../parts/medals';

interface Props {
  item: BioItem;
  /** Whether places count as medals. */
  medals: boolean;
}

export function HonourCard({ item, medals }: Props) {
  const { t } = useTranslation();
  const { subtitle, badge, place } = item;
  const medal = medals ? medalForPlace(place) : undefined;
  const look = medalColors(medal ?? medalIn(badge));
  const rank = medals && place > 0 ? t('athletes.place', { place }) : badge;
  const label = medal ? t(`athletes.achievements.${medal}`) : rank;
  const title = item.title || (medals ? t('athletes.achievements.fallback') : '');
  return (
    <Card accent={look.color} style={styles.card}>
      <View style={styles.words}>
        {title !== '' && <Text weight="extrabold">{title}</Text>}
        {subtitle !== '' && (
          <Text size="small" color={colors.muted}>
            {subtitle}
          </Text>
        )}
        {item.date !== '' && <MetaLine icon="calendar_today" text={daysOf(item, t)} />}
      </View>
      {label !== '' && <Pill {...look} icon={medal && 'military_tech'} label={label} />}
    </Card>
  );
}

/** The medal that the server's words speak of; only the place counts as one. */
const medalIn = (badge: string) => medalNamed(/gold|silver|bronze/i.exec(badge)?.[0] ?? '');

function daysOf({ date, endDate }: BioItem, t: Translate): string {
  const from = longDate(date);
  return endDate && endDate !== date ? t('athletes.dateRange', { from, to: longDate(endDate) }) : from;
}

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 3 },
}));
