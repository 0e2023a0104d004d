import { View } from 'react-native';

import type { Match } from '@/data/matches/match';
import { useTranslation } from '@/i18n/useTranslation';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { Pill, PrimaryAction, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  match: Match;
  upcoming: boolean;
  onScore?: () => void;
}

/** How a match ended, or what keeps it from having a result. */
export function Result({ match, upcoming, onScore }: Props) {
  const { t } = useTranslation();
  const { hasScore } = match;
  return (
    <View style={styles.block}>
      {hasScore ? (
        <View style={styles.words}>
          <Text size="micro" weight="extrabold" tracking={1} color={colors.mutedAlt}>
            {t('matches.finalScore')}
          </Text>
          <Text size="figure" weight="extrabold">
            {scoreOf(match)}
          </Text>
        </View>
      ) : (
        <Text size="small" weight="bold" color={colors.muted} style={styles.words}>
          {t(upcoming ? 'matches.notPlayedYet' : 'matches.noScoreRecorded')}
        </Text>
      )}
      {upcoming && (
        <Pill
          icon="event"
          label={t('matches.scheduled')}
          color={colors.brandInk}
          background={colors.tintNavy}
          style={styles.scheduled}
        />
      )}
      {!upcoming && onScore && (
        <PrimaryAction
          tone={hasScore ? 'ghost' : 'navy'}
          icon={hasScore ? 'edit' : 'add'}
          label={t(hasScore ? 'matches.editScore' : 'matches.addScore')}
          onPress={onScore}
        />
      )}
    </View>
  );
}

const [FROM_LEFT, FROM_RIGHT, END] = ['\u2066', '\u2067', '\u2069'];

/** In the order in which the title names the two sides: turned round, it would be another result. */
function scoreOf({ title, teamScore, opponentScore }: Match): string {
  const isArabic = /[\u0600-\u06ff]/.test(title);
  const isMixed = isArabic && /[a-z]/i.test(title);
  const fromRight = isMixed ? isLayoutRTL() : isArabic;
  return `${fromRight ? FROM_RIGHT : FROM_LEFT}${teamScore ?? 0}–${opponentScore ?? 0}${END}`;
}

const styles = themedStyleSheet((palette) => ({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  words: { flex: 1 },
  scheduled: { alignSelf: 'center' },
}));
