import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  FormModal,
  NoteLine,
  toggled,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { useAssignPlayers, useCompetitionRoster } from '../../hooks';
import { listed } from '../listed';
import { playerMeta } from '../playerMeta';
import { PickList } from './PickList';

interface Props {
  visible: boolean;
  at: CompetitionRef;
  /** Of the competition. */
  name: string;
  onClose: () => void;
}

const NOBODY = { ids: [] as string[] };

/** Brings players into a competition. The club may refuse some of them, and says why. */
export function AddPlayersModal({ visible, at, name, onClose }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const roster = useCompetitionRoster(at, visible);
  const form = useFormValues(visible, NOBODY, 'new');
  const { ids } = form.values;
  const assignPlayers = useAssignPlayers(at);
  const saving = useFormSave(form, t('competitions.roster.addError'), onClose, {
    textOf: errorText,
    tellsWhenClosed: true,
  });
  const add = () =>
    saving.send(assignPlayers, ids, (skipped, isHere) => {
      if (skipped.length === 0) return;
      const reasons = skipped.map((player) => player.reason || player.name);
      Alert.alert(t('competitions.roster.skippedTitle'), listed(isHere ? '' : name, reasons));
    });
  const eligible = roster.data?.eligible ?? [];
  return (
    <FormModal
      form={form}
      needs={[roster]}
      saving={saving}
      onSubmit={add}
      icon="group_add"
      eyebrow={t('competitions.roster.title')}
      title={t('competitions.roster.addPlayers')}
      subtitle={t('competitions.roster.eligibleHint')}
      submitLabel={t('competitions.roster.addCount', { count: ids.length })}
      canSubmit={ids.length > 0}
    >
      {eligible.length === 0 ? (
        <NoteLine>{t('competitions.roster.noEligible')}</NoteLine>
      ) : (
        <PickList
          rows={eligible}
          metaOf={(player) => playerMeta(player, t)}
          searchPlaceholder={t('competitions.roster.searchPlayers')}
          isChosen={(id) => ids.includes(id)}
          onPress={(id) => form.change({ ids: toggled(ids, id) })}
        />
      )}
    </FormModal>
  );
}
