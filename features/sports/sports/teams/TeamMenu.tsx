import type { SportTeam } from '@/data/sports/records';
import { useDeleteTeam } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, Alert, failureMessage } from '@/shell/uiKit';
import { confirmDeletion } from '@/ui/alerts/confirmDeletion';

import { teamInitials } from './TeamRow';

interface Props {
  /** The menu is open while there is one. */
  team: SportTeam | undefined;
  onClose: () => void;
  onEdit?: (team: SportTeam) => void;
  mayDelete: boolean;
}

export function TeamMenu({ team, onClose, onEdit, mayDelete }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useDeleteTeam();
  const { id = '', name = '', players = 0, imageUrl } = team ?? {};
  const askToDelete = () =>
    confirmDeletion(t('sports.deleteTeamTitle'), t('sports.deleteTeamMsg', { name }), () => {
      remove(id).catch((failure) => Alert.alert(t('sports.deleteTeamError'), failureMessage(failure, t)));
    });
  return (
    <ActionMenu
      visible={team !== undefined}
      onClose={onClose}
      title={name}
      subtitle={t('sports.playersCount', { count: players })}
      avatar={imageUrl ? { initials: teamInitials(name), uri: imageUrl } : undefined}
      icon="groups"
      actions={
        onEdit ? [{ label: t('sports.editTeam'), icon: 'edit', onPress: () => team && onEdit(team) }] : []
      }
      destructive={mayDelete ? { label: t('sports.deleteTeam'), onPress: askToDelete } : undefined}
    />
  );
}
