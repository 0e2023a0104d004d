import type { NamedOption } from '@/data/shared/options';
import { getPlayerStatus } from '@/data/teams/calls';
import { usePlayerStatusList, useUpdatePlayerStatus } from '@/data/teams/hooks';
import type { TeamPerson } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, MultiSelectSearch, optionLabels, useFormSave, useFormValues } from '@/shell/uiKit';

interface Props {
  teamId: string;
  /** The form is open while there is one. */
  player: TeamPerson | undefined;
  onClose: () => void;
}

const NONE = { statusIds: [] as readonly string[], isCaptain: false };

export function EditStatusModal({ teamId, player, onClose }: Props) {
  const { t } = useTranslation();
  const list = usePlayerStatusList();
  const form = useFormValues(
    player !== undefined,
    NONE,
    player ? () => getPlayerStatus(teamId, player.id) : 'new',
  );
  const { statusIds, isCaptain } = form.values;
  const updatePlayerStatus = useUpdatePlayerStatus(teamId);
  const saving = useFormSave(form, t('sports.teamDetail.statusError'), onClose);
  const named = ({ id, name }: NamedOption) => ({ id, name: t.code('athletes.playerStatus', name) });
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() =>
        player && saving.send(updatePlayerStatus, { playerId: player.id, teamId, statusIds, isCaptain })
      }
      title={t('sports.teamDetail.editStatus')}
      subtitle={player?.name ?? t('sports.teamDetail.editStatusSubtitle')}
      submitLabel={t('common.saveShort')}
      submitAccessibilityLabel={t('sports.teamDetail.a11ySaveStatus')}
      canSubmit
      needs={[list]}
    >
      <MultiSelectSearch
        label={t('sports.teamDetail.playerStatus')}
        placeholder={t('sports.teamDetail.selectStatuses')}
        options={optionLabels(list.data ?? [], named).options}
        values={statusIds}
        stored={player?.statusIds.map((id, place) => named({ id, name: player.statuses[place] ?? '' }))}
        onChange={(ids) => form.change({ statusIds: ids })}
      />
    </FormModal>
  );
}
