import { useDeletePlayer, useSetPlayerActive } from '@/data/players/hooks';
import type { Player } from '@/data/players/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import type { PlayerRights } from './usePlayerRights';

interface Props {
  /** The menu is open while there is one. */
  player: Player | undefined;
  rights: PlayerRights;
  onEdit: (player: Player) => void;
  onClose: () => void;
}

export function PlayerMenu({ player, rights, onEdit, onClose }: Props) {
  const { t } = useTranslation();
  const { askToSetActive, askToDelete } = usePlayerQuestions();
  const actions: SheetAction[] = [];
  if (player && rights.edit) {
    actions.push({ label: t('common.edit'), icon: 'edit', onPress: () => onEdit(player) });
  }
  if (player && rights.setActive) {
    actions.push({
      label: t(player.active ? 'athletes.deactivate' : 'athletes.activate'),
      icon: player.active ? 'block' : 'check_circle',
      onPress: () => askToSetActive(player),
    });
  }
  return (
    <ActionMenu
      visible={player !== undefined}
      onClose={onClose}
      title={player?.name ?? ''}
      subtitle={player?.sport}
      avatar={player ? { name: player.name, uri: player.imageUrl } : undefined}
      status={
        player?.active
          ? { label: t('common.active'), tone: 'positive' }
          : { label: t('common.inactive'), tone: 'negative' }
      }
      actions={actions}
      destructive={
        player && rights.remove
          ? { label: t('common.delete'), icon: 'delete', onPress: () => askToDelete(player) }
          : undefined
      }
    />
  );
}

function usePlayerQuestions() {
  const { t } = useTranslation();
  const setActive = useSetPlayerActive();
  const remove = useDeletePlayer();
  return {
    askToSetActive: ({ id, name, active }: Player) =>
      askFirst({
        title: t(active ? 'athletes.deactivateTitle' : 'athletes.activateTitle'),
        message: t(active ? 'athletes.deactivateMsg' : 'athletes.activateMsg', { name }),
        answer: t(active ? 'athletes.deactivate' : 'athletes.activate'),
        destructive: false,
        act: () => setActive.mutateAsync({ playerId: id, isActive: !active }),
        failTitle: t('athletes.statusErrorTitle'),
      }),
    askToDelete: ({ id, name }: Player) =>
      askFirst({
        title: t('athletes.deleteTitle'),
        message: t('athletes.deleteMsg', { name }),
        act: () => remove.mutateAsync(id),
        failTitle: t('athletes.deleteErrorTitle'),
      }),
  };
}
