import type { PlayerKpiScore } from '@/data/scores/records';
import { nameOf } from '@/features/athletes/shared/people/useNamesakes';
import type { Namesake } from '@/features/athletes/shared/people/useNamesakes';
import { useTranslation } from '@/i18n/useTranslation';
import { useAskBeforeLeaving } from '@/shell/leaving';
import { Alert } from '@/shell/uiKit';

import { isUnsaved } from './useScoring';
import type { useScoring } from './useScoring';

/** Low ratings wait for a word, and must not be forgotten on the way out. */
export function useUnsavedScores(
  players: readonly (PlayerKpiScore & Namesake)[],
  { draftOf, isSaving, actions }: ReturnType<typeof useScoring>,
) {
  const { t } = useTranslation();
  const unsaved = players.filter((player) => isUnsaved(player, draftOf(player)) && !isSaving(player));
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
  useAskBeforeLeaving(unsaved.length > 0 ? ask : undefined);
}
