import type { SportTeam } from '@/data/sports/records';
import { useDeleteTeam } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst, failureMessage } from '@/shell/uiKit';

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
    askFirst({
      title: t('sports.deleteTeamTitle'),
      message: t('sports.deleteTeamMsg', { name }),
      act: () => remove(id),
      failTitle: t('sports.deleteTeamError'),
      failText: failureMessage,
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
