import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { inOrderOf, Pill, PrimaryAction, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { Match } from '../records/match';

interface Props {
  match: Match;
  upcoming: boolean;
  onScore?: () => void;
}

/** How a match ended, or what keeps it from having a result. */
export function Result({ match, upcoming, onScore }: Props) {
  const { t } = useTranslation();
  const { title, hasScore, teamScore, opponentScore } = match;
  return (
    <View style={styles.block}>
      {hasScore ? (
        <View style={styles.words}>
          <Text size="micro" weight="extrabold" tracking={1} color={colors.muted}>
            {t('matches.finalScore')}
          </Text>
          <Text size="figure" weight="extrabold">
            {inOrderOf(title, `${teamScore ?? 0}–${opponentScore ?? 0}`)}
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
          accessibilityLabel={t(hasScore ? 'matches.a11yEditScore' : 'matches.a11yAddScore')}
          onPress={onScore}
        />
      )}
    </View>
  );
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
