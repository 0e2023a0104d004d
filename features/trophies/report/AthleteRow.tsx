import { memo } from 'react';
import { View } from 'react-native';

import { MEDAL_TYPES } from '@/core/words/medals';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Icon, RankBadge, RowCard, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { winnerInitials } from '../parts/initials';
import { MedalCount } from '../parts/MedalCount';
import type { TopAthlete } from './records';

interface Props {
  athlete: TopAthlete;
  onOpen: (athlete: TopAthlete) => void;
}

export const AthleteRow = memo(function AthleteRow({ athlete, onOpen }: Props) {
  const { t } = useTranslation();
  const { rank, name, iconUrl, code, primarySport, lastMedalDate, summary } = athlete;
  return (
    <RowCard
      onPress={() => onOpen(athlete)}
      accessibilityHint={t('trophyTrail.a11y.openAthlete', { name })}
      style={styles.row}
    >
      <RankBadge plain index={rank - 1} />
      <Avatar initials={winnerInitials(name)} uri={iconUrl} />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={2}>
          {name || '—'}
        </Text>
        <Text size="small" color={colors.muted} numberOfLines={2}>
          {inOneLine([primarySport, code && t('trophyTrail.detail.memberId', { id: code })])}
        </Text>
        <View style={styles.medals}>
          {MEDAL_TYPES.map((medal) => (
            <MedalCount key={medal} medal={medal} count={summary.counts[medal]} />
          ))}
          {lastMedalDate !== '' && (
            <Text size="caption" color={colors.muted} numberOfLines={1} style={styles.last}>
              {t('trophyTrail.athletes.lastMedal', { date: lastMedalDate })}
            </Text>
          )}
        </View>
      </View>
      <Text size="figure" weight="extrabold">
        {summary.total}
      </Text>
      <Icon name="chevron_right" size={20} color={colors.mutedAlt} />
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2 },
  medals: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 9 },
  last: { flexShrink: 1 },
}));
