import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { inOrderOf, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { Match } from '../records/match';

interface Props {
  match: Match;
  upcoming: boolean;
}

/** How a match ended, or what keeps it from having a result. */
export function Result({ match, upcoming }: Props) {
  const { t } = useTranslation();
  const { title, hasScore, teamScore, opponentScore } = match;
  if (hasScore) {
    return (
      <View accessible style={styles.score}>
        <Text size="figure" weight="extrabold" align="end" style={styles.figures}>
          {inOrderOf(title, `${teamScore ?? 0}–${opponentScore ?? 0}`)}
        </Text>
        <Text size="micro" weight="bold" align="end" color={colors.muted}>
          {t('matches.finalScore')}
        </Text>
      </View>
    );
  }
  return upcoming ? (
    <Pill
      icon="event"
      label={t('matches.scheduled')}
      color={colors.brandInk}
      background={colors.tintNavy}
      style={styles.state}
    />
  ) : (
    <Pill
      label={t('matches.noScoreRecorded')}
      color={colors.accentInk}
      background={colors.tintGold}
      style={styles.state}
    />
  );
}

const styles = themedStyleSheet(() => ({
  score: { marginTop: -3 },
  figures: { lineHeight: 24 },
  state: { alignSelf: 'flex-start' },
}));
