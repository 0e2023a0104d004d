import type { PlayerKpiScore } from '@/data/scores/records';
import { nameOf } from '@/features/athletes/shared/people/useNamesakes';
import type { Namesake } from '@/features/athletes/shared/people/useNamesakes';
import { useTranslation } from '@/i18n/useTranslation';
import { useAskBeforeLeaving } from '@/shell/leaving';
import { Alert, useAskToDiscard } from '@/shell/uiKit';

import { isExplained, isUnsaved } from './useScoring';
import type { useScoring } from './useScoring';

/** Low ratings wait for a word, and must not be forgotten on the way out. */
export function useUnsavedScores(
  players: readonly (PlayerKpiScore & Namesake)[],
  { draftOf, isSaving, actions }: ReturnType<typeof useScoring>,
) {
  const { t } = useTranslation();
  const open = players.filter((player) => isUnsaved(player, draftOf(player)));
  const unsaved = open.filter((player) => !isSaving(player));
  // Refused once its screen has gone, a note would be lost; the stars alone are quickly given again.
  const isWordUnderway = open.some((player) => isSaving(player) && isExplained(draftOf(player)));
  const ask = (leave: () => void) => {
    const save = async () => {
      const saved = await Promise.all(unsaved.map((player) => actions.saveLow(player, draftOf(player))));
      if (saved.every(Boolean)) leave();
    };
    const drop = () => {
      unsaved.forEach(actions.forget);
      leave();
    };
    const names = unsaved.map(nameOf).join('\n');
    Alert.alert(t('teams.notSaved'), t('teams.notSavedScores', { names }), [
      { text: t('common.saveShort'), onPress: () => void save() },
      { text: t('form.discard'), style: 'destructive', onPress: drop },
      { text: t('form.keepEditing'), style: 'cancel' },
    ]);
  };
  const askToWait = useAskToDiscard(isWordUnderway, open.length > 0);
  useAskBeforeLeaving(unsaved.length > 0 ? ask : isWordUnderway ? askToWait : undefined);
}
