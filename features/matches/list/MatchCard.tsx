import { memo } from 'react';
import { View } from 'react-native';

import { matchTone, typeWord } from '@/features/matches/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, IconButton, IconChip, MetaLine, Pill, PrimaryAction, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { Match } from '../records/match';
import { Result } from './Result';

type Act = (match: Match) => void;

/** What the user may do with a match; absent is not allowed. */
export interface MatchActions {
  onScore?: Act;
  onLineup?: Act;
  onEdit?: Act;
  onDelete?: Act;
}

interface Props {
  match: Match;
  upcoming: boolean;
  actions?: MatchActions;
}

export const MatchCard = memo(function MatchCard({ match, upcoming, actions = {} }: Props) {
  const { t } = useTranslation();
  const { title, type, sport, date, shownTime, durationHours, location } = match;
  const { onScore, onLineup, onEdit, onDelete } = actions;
  return (
    <Card lifted padding={13} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text size="title" weight="extrabold" accessibilityRole="header">
            {title}
          </Text>
          <View style={styles.pills}>
            {type !== '' && <TonePill label={typeWord(type, t)} tone={matchTone(type)} />}
            {sport !== '' && <Pill label={sport} color={colors.muted} background={colors.tintNeutral} />}
          </View>
        </View>
        <IconChip name="emoji_events" size={38} background={colors.tintGold} color={colors.accentInk} />
      </View>
      <Result match={match} upcoming={upcoming} onScore={onScore && (() => onScore(match))} />
      <View style={styles.facts}>
        {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
        <MetaLine icon="schedule" text={shownTime || '00:00'} />
        {durationHours > 0 && (
          <MetaLine
            icon="hourglass_bottom"
            text={t('matches.hoursMeta', { hours: durationHours.toFixed(2) })}
          />
        )}
        {location !== '' && <MetaLine icon="location_on" text={location} />}
      </View>
      {(onLineup || onEdit || onDelete) && (
        <View style={styles.actions}>
          {onLineup && (
            <PrimaryAction
              tone="ghost"
              icon="groups"
              label={t('matches.lineup')}
              accessibilityLabel={t('matches.a11yViewLineup')}
              onPress={() => onLineup(match)}
              style={styles.wide}
            />
          )}
          {onEdit && (
            <IconButton
              icon="edit"
              label={t('matches.a11yEditMatch')}
              onPress={() => onEdit(match)}
              background={colors.tintNavy}
            />
          )}
          {onDelete && (
            <IconButton
              icon="delete"
              label={t('matches.a11yDeleteMatch')}
              onPress={() => onDelete(match)}
              color={colors.red}
              background={colors.tintRed}
            />
          )}
        </View>
      )}
    </Card>
  );
});

const styles = themedStyleSheet(() => ({
  card: { gap: 11 },
  head: { flexDirection: 'row', gap: 10 },
  words: { flex: 1, gap: 6 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 5 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  wide: { flexGrow: 1, paddingHorizontal: 12 },
}));
