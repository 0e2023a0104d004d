import { memo } from 'react';
import { View } from 'react-native';

import { countryName } from '@/core/countries/countryNames';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Icon, MetaLine, RowCard, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { medalLabel, medalPalette } from '../medals';
import { winnerInitials } from '../parts/initials';
import { MedalBadge } from '../parts/MedalBadge';
import { placeOf } from './places';
import type { TrophyEntry } from './records';
import { dateOf, winnerName } from './words';

interface Props {
  entry: TrophyEntry;
  onOpen: (entry: TrophyEntry) => void;
}

export const TrophyEntryRow = memo(function TrophyEntryRow({ entry, onOpen }: Props) {
  const { t } = useTranslation();
  const { player, event, sport, medal } = entry;
  const name = winnerName(entry, t);
  return (
    <RowCard
      onPress={() => onOpen(entry)}
      accessibilityHint={t('trophyTrail.a11y.openAchievement', { name, event })}
      accent={medalPalette(medal).color}
      style={styles.row}
    >
      <Avatar initials={winnerInitials(player.name)} uri={player.iconUrl} size={38} />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={2}>
          {name}
        </Text>
        <Text size="small" color={colors.muted} numberOfLines={2}>
          {inOneLine([event, sport?.name ?? ''])}
        </Text>
        <MetaLine icon="place" text={inOneLine([countryName(placeOf(entry)), dateOf(entry)])} />
      </View>
      <View accessibilityRole="image" accessibilityLabel={medalLabel(medal, t)}>
        <MedalBadge medal={medal} size={26} />
      </View>
      <Icon name="chevron_right" size={20} color={colors.mutedAlt} />
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2 },
}));
