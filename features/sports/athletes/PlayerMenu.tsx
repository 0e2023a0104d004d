import { useDeletePlayer, useSetPlayerActive } from '@/data/players/hooks';
import type { Player } from '@/data/players/records';
import type { TextKey } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/ui/alerts/queue';
import type { AlertButton } from '@/ui/alerts/queue';
import { dashInitials } from '@/ui/dashboard/avatars';
import { ActionMenu } from '@/ui/sheet/ActionMenu';
import type { SheetAction } from '@/ui/sheet/actions';
import { useApiErrorText } from '@/ui/state/apiErrorText';

import type { PlayerRights } from './usePlayerRights';

interface Props {
  /** Null while the menu is closed. */
  player: Player | null;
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
      visible={player !== null}
      onClose={onClose}
      title={player?.name ?? ''}
      subtitle={player?.sport}
      avatar={player ? { initials: dashInitials(player.name), uri: player.imageUrl } : undefined}
      status={player ? { label: t(player.active ? 'common.active' : 'common.inactive') } : undefined}
      actions={actions}
      destructive={
        player && rights.remove
          ? { label: t('common.delete'), icon: 'delete', onPress: () => askToDelete(player) }
          : undefined
      }
    />
  );
}

/** Both change what a player can do, so both ask first. */
function usePlayerQuestions() {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const setActive = useSetPlayerActive();
  const remove = useDeletePlayer();

  const ask = (title: TextKey, message: string, confirm: AlertButton) =>
    Alert.alert(t(title), message, [{ text: t('common.cancel'), style: 'cancel' }, confirm]);
  const tell = (title: TextKey) => ({
    onError: (failure: unknown) => Alert.alert(t(title), errorText(failure)),
  });

  return {
    askToSetActive: ({ id, name, active }: Player) => {
      const change = { playerId: id, isActive: !active };
      const press = () => setActive.mutate(change, tell('athletes.statusErrorTitle'));
      if (active) {
        ask('athletes.deactivateTitle', t('athletes.deactivateMsg', { name }), {
          text: t('athletes.deactivate'),
          onPress: press,
        });
      } else {
        ask('athletes.activateTitle', t('athletes.activateMsg', { name }), {
          text: t('athletes.activate'),
          onPress: press,
        });
      }
    },
    askToDelete: ({ id, name }: Player) =>
      ask('athletes.deleteTitle', t('athletes.deleteMsg', { name }), {
        text: t('common.delete'),
        style: 'destructive',
        onPress: () => remove.mutate(id, tell('athletes.deleteErrorTitle')),
      }),
  };
}
