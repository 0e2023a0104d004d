import { memo } from 'react';
import { View } from 'react-native';

import { formatTime12 } from '@/core/dates/timeValues';
import { matchTone, typeWord } from '@/features/matches/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, IconButton, MetaLine, Pill, PrimaryAction, Text, TonePill } from '@/shell/uiKit';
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
  const { title, type, sport, date, time, startTime, durationHours, location, hasScore } = match;
  const { onScore, onLineup, onEdit, onDelete } = actions;
  const canScore = onScore && !upcoming;
  return (
    <Card lifted padding={13} style={styles.card}>
      <View style={styles.head}>
        <Text size="title" weight="extrabold" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Result match={match} upcoming={upcoming} />
      </View>
      <View style={styles.facts}>
        {type !== '' && <TonePill label={typeWord(type, t)} tone={matchTone(type)} />}
        {sport !== '' && <Pill label={sport} color={colors.muted} background={colors.tintNeutral} />}
        {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
        <MetaLine icon="schedule" text={formatTime12(startTime) || time || '00:00'} />
        {durationHours > 0 && (
          <MetaLine
            icon="hourglass_bottom"
            text={t('matches.hoursMeta', { hours: durationHours.toFixed(2) })}
          />
        )}
        {location !== '' && <MetaLine icon="location_on" text={location} />}
      </View>
      {(canScore || onLineup || onEdit || onDelete) && (
        <View style={styles.actions}>
          {canScore && (
            <PrimaryAction
              tone={hasScore ? 'ghost' : 'navy'}
              icon={hasScore ? 'edit' : 'add'}
              label={t(hasScore ? 'matches.editScore' : 'matches.addScore')}
              onPress={() => onScore(match)}
              style={styles.wide}
            />
          )}
          {onLineup && (
            <PrimaryAction
              tone="ghost"
              icon="groups"
              label={t('matches.lineup')}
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
  card: { gap: 9 },
  head: { flexDirection: 'row', gap: 10 },
  title: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 5 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8 },
  wide: { flexGrow: 1, paddingHorizontal: 12 },
}));
