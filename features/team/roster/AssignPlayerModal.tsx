import { usePlayersBySport } from '@/data/lookups/hooks';
import { byPerson } from '@/data/shared/options';
import { useAssignPlayersToTeam } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, MultiSelectSearch, optionLabels, useFormSave, useFormValues } from '@/shell/uiKit';

interface Props {
  visible: boolean;
  teamId: string;
  /** Empty while it isn't known. */
  sportId: string;
  /** Everybody who is on the team already. */
  assignedIds: readonly string[];
  onClose: () => void;
}

const NOBODY = { playerIds: [] as string[] };

export function AssignPlayerModal({ visible, teamId, sportId, assignedIds, onClose }: Props) {
  const { t } = useTranslation();
  const players = usePlayersBySport(visible ? sportId : '');
  const form = useFormValues(visible, NOBODY, 'new');
  const { playerIds } = form.values;
  const assignPlayersToTeam = useAssignPlayersToTeam();
  const saving = useFormSave(form, t('sports.teamDetail.assignError'), onClose);
  const count = playerIds.length;
  const candidates = players.data?.filter(({ id }) => !assignedIds.includes(id)) ?? [];
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(assignPlayersToTeam, { teamId, playerIds })}
      title={t('sports.teamDetail.assignPlayers')}
      subtitle={t('sports.teamDetail.assignPlayersSubtitle')}
      submitLabel={count > 1 ? t('sports.teamDetail.assignCount', { count }) : t('sports.teamDetail.assign')}
      submitAccessibilityLabel={t('sports.teamDetail.a11yAssignPlayers')}
      canSubmit={count > 0}
    >
      <MultiSelectSearch
        label={t('sports.stat.players')}
        placeholder={t('sports.teamDetail.selectPlayers')}
        options={optionLabels(candidates, byPerson).options}
        query={players}
        values={playerIds}
        onChange={(ids) => form.change({ playerIds: ids })}
        disabled={sportId === ''}
        disabledHint={t('sports.teamDetail.sportUnavailable')}
      />
    </FormModal>
  );
}
