import { StyleSheet, View } from 'react-native';

import { useStarCategories, useUpdatePlayerStar } from '@/data/players/hooks';
import type { Player } from '@/data/players/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  FormChoice,
  FormHint,
  FormModal,
  optionLabels,
  RetryButton,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

interface Props {
  visible: boolean;
  player: Player | null;
  onClose: () => void;
}

const NONE = 'none';

/** A category's id, or that the player has none; null until the user chooses. */
const UNTOUCHED = { choice: null as string | null };

export function PlayerStarCategoryModal({ visible, player, onClose }: Props) {
  const { t } = useTranslation();
  const categories = useStarCategories();
  const update = useUpdatePlayerStar();
  const list = categories.data ?? [];
  // Without the categories a player can still lose the star.
  const settled = categories.data !== undefined || categories.isError;
  const own =
    list.find(({ id }) => id === player?.categoryId) ?? list.find(({ name }) => name === player?.category);
  const form = useFormValues(visible && player !== null, UNTOUCHED, 'new');
  const { choice } = form.values;
  const chosen = choice ?? own?.id ?? null;

  const saving = useFormSave(form, t('athletes.starCategory.saveError'), onClose, { tellsInForm: true });
  const save = () => {
    if (!player) return;
    // What the list shows may be old, and isn't written back.
    if (choice === null) return saving.close();
    const starCategoryId = choice === NONE ? null : choice;
    saving.send(update, { playerId: player.id, isStarred: starCategoryId !== null, starCategoryId });
  };
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={save}
      canSubmit={chosen !== null}
      needs={settled ? [] : [categories]}
      icon="workspace_premium"
      eyebrow={t('athletes.eyebrow')}
      title={t('athletes.starCategory.title')}
      subtitle={player?.name ?? t('athletes.starCategory.subtitle')}
      submitLabel={t('common.saveShort')}
      submitAccessibilityLabel={t('athletes.starCategory.saveA11y')}
    >
      <View style={styles.choice}>
        <FormChoice
          layout="stack"
          value={chosen}
          onChange={(value) => form.change({ choice: value })}
          options={[
            ...optionLabels(list, (category) => category).options.map(
              ({ id, name }) => ({ value: id, label: name, icon: 'workspace_premium' }) as const,
            ),
            { value: NONE, label: t('athletes.starCategory.noCategory'), icon: 'star_border' },
          ]}
        />
      </View>
      <FormHint>
        {t(
          categories.isLoadingError
            ? 'athletes.starCategory.loadErrorHint'
            : 'athletes.starCategory.clearHint',
        )}
      </FormHint>
      {categories.isLoadingError && <RetryButton onPress={categories.refetch} />}
    </FormModal>
  );
}

const styles = StyleSheet.create({ choice: { marginTop: 14 } });
