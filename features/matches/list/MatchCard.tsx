import { memo } from 'react';
import { View } from 'react-native';

import type { Match } from '@/data/matches/match';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, IconChip, MetaLine, Pill, PrimaryAction, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';

import { typeWord } from '@/features/matches/shared/words';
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
  const { title, type, sport, date, time, durationHours, location } = match;
  const { onScore, onLineup, onEdit, onDelete } = actions;
  const isHome = /home/i.test(type);
  return (
    <Card lifted padding={14} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text size="title" weight="extrabold" accessibilityRole="header">
            {title}
          </Text>
          <View style={styles.line}>
            {type !== '' && (
              <Pill
                label={typeWord(type, t)}
                color={isHome ? colors.greenDeep : colors.blueDeep}
                background={isHome ? colors.tintGreen : colors.tintBlue}
              />
            )}
            {sport !== '' && <Pill label={sport} color={colors.muted} background={colors.tintNeutral} />}
          </View>
        </View>
        <IconChip name="emoji_events" size={38} background={colors.tintGold} color={colors.accentInk} />
      </View>
      <Result match={match} upcoming={upcoming} onScore={onScore && (() => onScore(match))} />
      <View style={styles.facts}>
        {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
        <MetaLine icon="schedule" text={time || '00:00'} />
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
              shares
              tone="ghost"
              icon="groups"
              label={t('matches.lineup')}
              onPress={() => onLineup(match)}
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
  card: { gap: 12 },
  head: { flexDirection: 'row', gap: 10 },
  words: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 5 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
}));
