import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import {
  Avatar,
  avatarColor,
  dashRowStyle,
  EmptyNote,
  ListCard,
  PressableRow,
  RadialProgress,
  RankBadge,
  scale,
  Text,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useSportTopTeams } from './hooks';

interface Props {
  sportId: string;
  onOpenTeam: ((id: string, name: string) => void) | undefined;
  onViewAllTeams: (() => void) | undefined;
}

export function TopTeams({ sportId, onOpenTeam, onViewAllTeams }: Props) {
  const { t } = useTranslation();
  return (
    <ListCard
      icon="groups"
      title={t('sports.overview.topTeams')}
      onPress={onViewAllTeams}
      a11yLabel={t('sports.overview.a11y.openTeams')}
      query={useSportTopTeams(sportId)}
      empty={<EmptyNote>{t('sports.overview.noTeams')}</EmptyNote>}
    >
      {({ id, noId, name, iconUrl, winRate, matches, score }, index) => (
        <PressableRow
          key={id}
          onPress={onOpenTeam && !noId ? () => onOpenTeam(id, name) : undefined}
          a11yLabel={t('sports.overview.a11y.openTeam', { name })}
          style={dashRowStyle()}
        >
          <RankBadge index={index} />
          <Avatar name={name} uri={iconUrl} color={avatarColor(index)} size={scale(38)} />
          <View style={styles.words}>
            <Text size="small" weight="bold" numberOfLines={1}>
              {name}
            </Text>
            <Text size="caption" color={colors.muted} numberOfLines={2}>
              {t('sports.overview.teamMeta', { rate: Math.round(winRate), count: matches })}
            </Text>
          </View>
          <RadialProgress
            value={score}
            suffix=""
            label={t('sports.overview.score')}
            color={scoreColor(score)}
            size={scale(54)}
            strokeWidth={scale(5)}
            valueSize={scale(14)}
          />
        </PressableRow>
      )}
    </ListCard>
  );
}

function scoreColor(score: number): string {
  if (score >= 80) return colors.green;
  if (score >= 60) return colors.blueDeep;
  return score >= 40 ? colors.orange : colors.red;
}

const styles = themedStyleSheet(() => ({ words: { flex: 1, gap: 2 } }));
