import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import type { ProfileTeam } from '@/data/player-profile/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, ProgressBar, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Section } from '../parts/Section';

/** Where the player trains, and how far each team's programme has come. */
export function Teams({ teams }: { teams: readonly ProfileTeam[] }) {
  const { t } = useTranslation();
  if (teams.length === 0) return null;
  return (
    <Section icon="groups" title={t('athletes.section.teams')} count={teams.length}>
      {teams.map((team) => (
        <Card key={team.id} style={styles.card}>
          <View style={styles.head}>
            <IconChip name="shield" color={colors.brandInk} background={colors.tintNavy} />
            <View style={styles.words}>
              <Text weight="extrabold" numberOfLines={1}>
                {team.name}
              </Text>
              {team.sport !== '' && (
                <Text size="small" color={colors.muted} numberOfLines={1}>
                  {team.sport}
                </Text>
              )}
            </View>
            <Text weight="extrabold">{`${figure(team.progress)}%`}</Text>
          </View>
          <ProgressBar pct={team.progress} />
        </Card>
      ))}
    </Section>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 1 },
}));
