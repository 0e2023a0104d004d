import { View } from 'react-native';

import { formatTime } from '@/core/dates/timeValues';
import { matchTone } from '@/features/matches/shared/words';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { inOrderOf, Pill, Text, toneColors } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { Competition, CompetitionMatch, WinLossRecord } from '../../records/competition';
import { FactRow } from './FactRow';
import { TabCard } from './TabCard';

/** What has been played and what is to come. Matches are planned in their own area. */
export function MatchesTab({ competition: { record, matches } }: { competition: Competition }) {
  const { t } = useTranslation();
  return (
    <TabCard
      icon="sports_score"
      title={t('competitions.tab.matches')}
      trailing={t('competitions.matches.hint')}
      before={record && <RecordStrip record={record} />}
      query={{ data: matches, error: null, refetch: () => undefined }}
      empty={t('competitions.matches.empty')}
    >
      {(match, index) => <MatchRow key={index} match={match} />}
    </TabCard>
  );
}

function MatchRow({ match }: { match: CompetitionMatch }) {
  const { t } = useTranslation();
  const { teamName, playerName, opponentName, date, time, venue, type } = match;
  const { teamScore, opponentScore } = match;
  const title = match.title || inOneLine([teamName || playerName, opponentName], ' — ');
  return (
    <FactRow
      icon="sports_score"
      {...toneColors(matchTone(type))}
      title={title}
      facts={[longDate(date), formatTime(time), venue, type && t.code('fixtures.type', type)]}
    >
      {teamScore === null || opponentScore === null ? (
        <Text size="caption" weight="bold" color={colors.muted}>
          {t('competitions.matches.pending')}
        </Text>
      ) : (
        <Pill
          label={inOrderOf(title, `${teamScore} – ${opponentScore}`)}
          color={colors.brandInk}
          background={colors.tintNavy}
        />
      )}
    </FactRow>
  );
}

function RecordStrip({ record: { wins, draws, losses, pending } }: { record: WinLossRecord }) {
  const { t } = useTranslation();
  const cells = [
    [wins, t('competitions.matches.wins'), colors.greenDeep],
    [draws, t('competitions.matches.draws'), colors.muted],
    [losses, t('competitions.matches.losses'), colors.red],
    [pending, t('competitions.matches.pendingShort'), colors.brandInk],
  ] as const;
  return (
    <View style={styles.strip}>
      {cells.map(([count, label, color]) => (
        <View key={label} accessible style={styles.cell}>
          <Text size="heading" weight="extrabold" color={color}>
            {count}
          </Text>
          <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1}>
            {label.toUpperCase()}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  strip: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
}));
