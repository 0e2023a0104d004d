import { useDeletePlayer, useSetPlayerActive } from '@/data/players/hooks';
import type { Player } from '@/data/players/records';
import type { TextKey } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, Alert, useApiErrorText } from '@/shell/uiKit';
import type { AlertButton } from '@/ui/alerts/queue';
import { dashInitials } from '@/ui/dashboard/avatars';
import type { SheetAction } from '@/ui/sheet/actions';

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

interface Question {
  title: TextKey;
  message: string;
  answer: AlertButton;
  write: () => Promise<unknown>;
  failTitle: TextKey;
}

function usePlayerQuestions() {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const setActive = useSetPlayerActive();
  const remove = useDeletePlayer();

  const ask = ({ title, message, answer, write, failTitle }: Question) => {
    const tell = (failure: unknown) => Alert.alert(t(failTitle), errorText(failure));
    Alert.alert(t(title), message, [
      { text: t('common.cancel'), style: 'cancel' },
      { ...answer, onPress: () => write().catch(tell) },
    ]);
  };
  return {
    askToSetActive: ({ id, name, active }: Player) =>
      ask({
        title: active ? 'athletes.deactivateTitle' : 'athletes.activateTitle',
        message: t(active ? 'athletes.deactivateMsg' : 'athletes.activateMsg', { name }),
        answer: { text: t(active ? 'athletes.deactivate' : 'athletes.activate') },
        write: () => setActive.mutateAsync({ playerId: id, isActive: !active }),
        failTitle: 'athletes.statusErrorTitle',
      }),
    askToDelete: ({ id, name }: Player) =>
      ask({
        title: 'athletes.deleteTitle',
        message: t('athletes.deleteMsg', { name }),
        answer: { text: t('common.delete'), style: 'destructive' },
        write: () => remove.mutateAsync(id),
        failTitle: 'athletes.deleteErrorTitle',
      }),
  };
}
