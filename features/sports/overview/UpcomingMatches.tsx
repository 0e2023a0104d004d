import { View } from 'react-native';

import { matchTone } from '@/features/matches/shared/words';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import {
  Avatar,
  dashRowStyle,
  EmptyNote,
  Icon,
  ListCard,
  PressableRow,
  scale,
  Text,
  toneColors,
} from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, radius, themedStyleSheet } from '@/theme';

import { useSportUpcomingMatches } from './hooks';

export function UpcomingMatches({ sportId }: { sportId: string }) {
  const { t } = useTranslation();
  const openMatches = useWayTo()('/matches');
  return (
    <ListCard
      icon="sports_score"
      title={t('sports.overview.upcomingMatches')}
      onPress={openMatches}
      a11yLabel={t('sports.overview.a11y.openMatches')}
      query={useSportUpcomingMatches(sportId)}
      empty={<EmptyNote>{t('sports.overview.noMatches')}</EmptyNote>}
    >
      {({ id, title, teamName, opponent, kind, date, time }) => {
        const name = title || inOneLine([teamName, opponent]);
        const type = kind && t.code('fixtures.type', kind);
        const look = toneColors(matchTone(kind));
        return (
          <PressableRow key={id} onPress={openMatches} a11yLabel={name} style={dashRowStyle()}>
            <Avatar
              name={type || title}
              color={look.background}
              fg={look.color}
              size={scale(38)}
              rounded={radius.sm}
            />
            <View style={styles.words}>
              <Text size="small" weight="bold" numberOfLines={2}>
                {name}
              </Text>
              <Text size="caption" color={colors.muted} numberOfLines={2}>
                {inOneLine([type, longDate(date), time])}
              </Text>
            </View>
            {openMatches && <Icon name="chevron_right" size={scale(18)} color={colors.faint} />}
          </PressableRow>
        );
      }}
    </ListCard>
  );
}

const styles = themedStyleSheet(() => ({ words: { flex: 1, gap: 2 } }));
