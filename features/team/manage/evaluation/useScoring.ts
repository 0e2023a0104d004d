import { useState } from 'react';

import { isAborted } from '@/core/abort';
import { mayPass } from '@/core/server/api';
import { useScoresUnderway, useUpdatePlayerPkmScore } from '@/data/scores/hooks';
import { PKM_LOW_SCORE, ratedIn } from '@/data/scores/records';
import type { PlayerKpiScore } from '@/data/scores/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, failureMessage, failureTitle, tellOnce } from '@/shell/uiKit';

import { EMPTY_SCORE_NOTE } from '../../constants';
import type { ScoreNoteDraft } from '../../constants';
import type { Microphone } from './VoiceNoteRecorder';

/** What the user is doing about a player's rating. */
export interface Draft extends ScoreNoteDraft {
  /** The low rating that waits for its note, or that is being explained, whatever a colleague gives; 0 for none. */
  low: number;
  /** The server has the note as it stands here. */
  saved: boolean;
}

const NO_DRAFT: Draft = { ...EMPTY_SCORE_NOTE, low: 0, saved: false };

export const isLow = (score: number): boolean => score > 0 && score <= PKM_LOW_SCORE;

/** Whether something has been said about the rating. */
export const isExplained = ({ note, image, voice }: Draft): boolean => Boolean(note.trim() || image || voice);

/** The rating as its user sees it. */
export const ratingOf = ({ score }: PlayerKpiScore, { low }: Draft): number => low || score;

/** A low rating that the club doesn't have. */
export const isRatedAnew = ({ score }: PlayerKpiScore, { low }: Draft): boolean => low > 0 && low !== score;

/** A low rating, or what explains it, that nobody but this phone knows. */
export const isUnsaved = (player: PlayerKpiScore, draft: Draft): boolean =>
  isRatedAnew(player, draft) || (isLow(ratingOf(player, draft)) && !draft.saved && isExplained(draft));

interface Metric {
  teamId: string;
  kpiId: string;
  metricId: string;
}

/** Ratings on one metric. The drafts of other metrics wait for their return. */
export function useScoring({ teamId, kpiId, metricId }: Metric) {
  const { t } = useTranslation();
  const { mutateAsync, isLatest } = useUpdatePlayerPkmScore();
  const underway = useScoresUnderway();
  const [drafts, setDrafts] = useState<Readonly<Record<string, Draft>>>({});
  /** Whose voice note is being spoken. */
  const [recorded, setRecorded] = useState<string | null>(null);

  const keyOf = (player: PlayerKpiScore) => `${metricId} ${ratedIn(player)}`;
  const change = (player: PlayerKpiScore, changesOf: (draft: Draft) => Partial<Draft>) => {
    const key = keyOf(player);
    setDrafts((all) => {
      const draft = all[key] ?? NO_DRAFT;
      return { ...all, [key]: { ...draft, ...changesOf(draft) } };
    });
  };

  /** Tells whether it went well, and the user if it didn't. */
  const write = (player: PlayerKpiScore, score: number, note?: ScoreNoteDraft): Promise<boolean> => {
    const { playerId, noId } = player;
    const id = noId ? '' : player.id;
    const written = { id, teamId, kpiId, metricId, playerId, score, ...note };
    return mutateAsync(written).then(
      () => {
        if (score === 0) change(player, ({ low }) => (low === 0 ? NO_DRAFT : {}));
        return true;
      },
      (failure) => {
        if (isAborted(failure) || (!note && !isLatest(written))) return false;
        // What has a note stays on the screen, where it can be saved again.
        const again = !note && mayPass(failure) ? () => void write(player, score) : undefined;
        tellOnce(failureTitle(t('sports.teamDetail.scoreError'), failure), failureMessage(failure, t), again);
        return false;
      },
    );
  };

  const rate = (player: PlayerKpiScore, score: number) => {
    change(player, () => ({ low: isLow(score) ? score : 0, saved: false }));
    if (!isLow(score)) void write(player, score);
  };

  const writeNote = (player: PlayerKpiScore, note: Partial<ScoreNoteDraft>) =>
    change(player, (draft) => ({ ...note, low: ratingOf(player, draft), saved: false }));

  const record = (player: PlayerKpiScore, recording: boolean) => {
    setRecorded(recording ? keyOf(player) : null);
    if (recording) change(player, (draft) => ({ low: ratingOf(player, draft) }));
  };

  const saveLow = async (player: PlayerKpiScore, draft: Draft) => {
    const { note, image, voice } = draft;
    const score = ratingOf(player, draft);
    const done = await write(player, score, { note, image, voice });
    if (done) {
      change(player, (now) => {
        // Who has gone on rating or writing meanwhile has something new to save.
        if (now.low !== 0 && now.low !== score) return {};
        const saved = now.note === note && now.image === image && now.voice === voice;
        return { low: saved ? 0 : now.low, saved };
      });
    }
    return done;
  };

  const forget = (player: PlayerKpiScore) => change(player, () => NO_DRAFT);

  const remove = (player: PlayerKpiScore) => {
    change(player, () => ({ low: 0 }));
    void write(player, 0);
  };

  const askToRemove = (player: PlayerKpiScore) =>
    Alert.alert(
      t('sports.teamDetail.removeEvaluation'),
      t('sports.teamDetail.removeEvaluationBody', { name: player.name }),
      [
        { text: t('common.cancel'), style: 'cancel' },
        { text: t('common.remove'), style: 'destructive', onPress: () => remove(player) },
      ],
    );

  return {
    draftOf: (player: PlayerKpiScore) => drafts[keyOf(player)] ?? NO_DRAFT,
    isSaving: (player: PlayerKpiScore) =>
      underway.some((score) => score.metricId === metricId && ratedIn(score) === ratedIn(player)),
    microphoneOf: (player: PlayerKpiScore): Microphone =>
      recorded === null ? 'free' : recorded === keyOf(player) ? 'here' : 'elsewhere',
    actions: { rate, writeNote, record, saveLow, forget, askToRemove },
  };
}

export type ScoringActions = ReturnType<typeof useScoring>['actions'];
