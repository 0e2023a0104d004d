import { memo } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { PKM_LOW_SCORE } from '@/data/scores/records';
import type { PlayerKpiScore } from '@/data/scores/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Avatar, Card, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import { dashInitials } from '@/ui/dashboard/avatars';
import { pickPhoto } from '@/ui/form/pickPhoto';

import { LowScoreBox } from './LowScoreBox';
import { StarRow } from './StarRow';
import type { Draft, ScoringActions } from './useScoring';

interface Props {
  player: PlayerKpiScore;
  color: string | undefined;
  draft: Draft;
  saving: boolean;
  actions: ScoringActions;
}

/** A tap changes one player; the others keep what they have drawn. */
export const PlayerRating = memo(function PlayerRating({ player, color, draft, saving, actions }: Props) {
  const { t } = useTranslation();
  const { name, imageUrl } = player;
  const score = draft.unsaved || player.score;

  const pickImage = async () => {
    try {
      const image = await pickPhoto({
        permissionTitle: t('sports.permissionNeeded'),
        permissionMessage: t('sports.teamDetail.evalPhotoPermission'),
        quality: 0.85,
        unnamed: 'evaluation.jpg',
      });
      if (image) actions.writeNote(player, { image });
    } catch {
      Alert.alert(t('common.error'), t('common.tryAgain'));
    }
  };
  return (
    <Card padding={12} style={styles.card}>
      <View style={styles.head}>
        <Avatar initials={dashInitials(name)} uri={imageUrl} color={color} />
        <Text weight="extrabold" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {saving && <ActivityIndicator size="small" color={colors.brandInk} />}
      </View>
      <StarRow
        name={name}
        score={score}
        onRate={(value) => (value === score ? actions.askToRemove(player) : actions.rate(player, value))}
      />
      {score > 0 && score <= PKM_LOW_SCORE && (
        <LowScoreBox
          playerName={name}
          score={score}
          draft={draft}
          saved={draft.saved}
          saving={saving}
          onChangeNote={(note) => actions.writeNote(player, { note })}
          onPickPhoto={() => void pickImage()}
          onRemovePhoto={() => actions.writeNote(player, { image: null })}
          onChangeVoice={(voice) => actions.writeNote(player, { voice })}
          onSave={() => void actions.saveLow(player, score, draft)}
        />
      )}
    </Card>
  );
});

const styles = themedStyleSheet(() => ({
  card: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
}));
