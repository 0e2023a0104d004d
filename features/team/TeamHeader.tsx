import { View } from 'react-native';

import type { TeamDetail } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Card, Icon, IconChip, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  team: TeamDetail | undefined;
  /** The name that the way here brought along: it stands in while the team is being read. */
  knownName: string;
}

export function TeamHeader({ team, knownName }: Props) {
  const { t } = useTranslation();
  const name = (team ? team.name : knownName) || t('sports.teamDetail.team');
  return (
    <Card bordered={false} padding={10} style={styles.card}>
      {team?.imageUrl ? (
        <Avatar initials="" uri={team.imageUrl} size={44} />
      ) : (
        <IconChip name="groups" size={44} color={colors.gold} background={colors.navy} />
      )}
      <View style={styles.words}>
        <Text size="heading" weight="extrabold" numberOfLines={2} accessibilityRole="header">
          {name}
        </Text>
        <View style={styles.count}>
          <Icon name="group" size={15} color={colors.mutedAlt} />
          <Text size="small" weight="semibold" color={colors.muted}>
            {team
              ? t('sports.playersCount', { count: team.playersCount })
              : t('sports.teamDetail.playersUnknown')}
          </Text>
        </View>
      </View>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 5 },
}));
