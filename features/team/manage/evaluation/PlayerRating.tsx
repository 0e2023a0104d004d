import { memo, useRef } from 'react';
import { ActivityIndicator, View } from 'react-native';

import type { PlayerKpiScore } from '@/data/scores/records';
import { PlayerName } from '@/features/athletes/shared/people/PlayerName';
import { nameOf } from '@/features/athletes/shared/people/useNamesakes';
import type { Namesake } from '@/features/athletes/shared/people/useNamesakes';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Avatar, Card, InSight, pickPhoto } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { LowScoreBox } from './LowScoreBox';
import { StarRow } from './StarRow';
import { isLow, isRatedAnew, isUnsaved, ratingOf } from './useScoring';
import type { Draft, ScoringActions } from './useScoring';
import type { Microphone } from './VoiceNoteRecorder';

export interface RatedPlayer extends PlayerKpiScore, Namesake {
  /** A colleague has taken the player out of the team. */
  hasLeft?: boolean;
}

interface Props {
  player: RatedPlayer;
  color: string | undefined;
  draft: Draft;
  saving: boolean;
  microphone: Microphone;
  actions: ScoringActions;
}

/** A second tap within this time belongs to the first. */
const DOUBLE_TAP = 800;

/** A tap changes one player; the others keep what they have drawn. */
export const PlayerRating = memo(function PlayerRating({
  player,
  color,
  draft,
  saving,
  microphone,
  actions,
}: Props) {
  const { t } = useTranslation();
  const { name, imageUrl, hasLeft } = player;
  const score = ratingOf(player, draft);

  const lastAt = useRef(0);
  const isSecondTap = () => Date.now() - lastAt.current <= DOUBLE_TAP;
  const rate = (value: number) => {
    if (value !== score) {
      lastAt.current = Date.now();
      actions.rate(player, value);
    } else if (!isSecondTap()) {
      actions.askToRemove(player);
    }
  };
  // A slow phone shows only later that it is being saved.
  const lastSent = useRef<Draft>(undefined);
  const save = async () => {
    // It would leave the same note twice.
    if ((draft.saved || draft === lastSent.current) && isSecondTap()) return;
    lastSent.current = draft;
    lastAt.current = Date.now();
    await actions.saveLow(player, draft);
    lastAt.current = Date.now();
  };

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
        <Avatar name={name} uri={imageUrl} color={color} />
        <PlayerName
          player={hasLeft ? { name, detail: t('sports.teamDetail.hasLeft') } : player}
          weight="extrabold"
        />
        {saving && <ActivityIndicator size="small" color={colors.brandInk} />}
      </View>
      <InSight open={isRatedAnew(player, draft)} style={styles.rating}>
        <StarRow
          name={nameOf(player)}
          score={score}
          disabled={hasLeft || microphone === 'here'}
          onRate={rate}
        />
        {isLow(score) && (
          <LowScoreBox
            playerName={nameOf(player)}
            score={score}
            draft={draft}
            saved={draft.saved}
            unsaved={isUnsaved(player, draft)}
            saving={saving}
            microphone={microphone}
            onChangeNote={(note) => actions.writeNote(player, { note })}
            onPickPhoto={() => void pickImage()}
            onRemovePhoto={() => actions.writeNote(player, { image: null })}
            onChangeVoice={(voice) => actions.writeNote(player, { voice })}
            onRecording={(recording) => actions.record(player, recording)}
            onSave={() => void save()}
          />
        )}
      </InSight>
    </Card>
  );
});

const styles = themedStyleSheet(() => ({
  card: { gap: 10 },
  rating: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
}));
