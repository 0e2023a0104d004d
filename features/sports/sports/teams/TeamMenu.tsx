import type { SportTeam } from '@/data/sports/records';
import { useDeleteTeam, useTeamDetail } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/ui/alerts/queue';
import { ActionMenu } from '@/ui/sheet/ActionMenu';

import { useLastShown } from '../../team/parts/useLastShown';
import { confirmDeletion } from '../confirmDeletion';
import { teamInitials } from './TeamRow';

interface Props {
  /** The one whose menu is open. */
  team: SportTeam | undefined;
  onClose: () => void;
  onEdit?: (team: SportTeam) => void;
  mayDelete: boolean;
}

export function TeamMenu({ team, onClose, onEdit, mayDelete }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useDeleteTeam();
  // The form will need it: with a little luck it is there when the menu has closed.
  useTeamDetail(onEdit && team ? team.id : '');
  const shown = useLastShown(team);
  if (!shown) return null;
  const { id, name, players, imageUrl } = shown;
  const askToDelete = () =>
    confirmDeletion(t('sports.deleteTeamTitle'), t('sports.deleteTeamMsg', { name }), () => {
      remove(id).catch(({ message }) => Alert.alert(t('sports.deleteTeamError'), message));
    });
  return (
    <ActionMenu
      visible={team !== undefined}
      onClose={onClose}
      title={name}
      subtitle={t('sports.playersCount', { count: players })}
      avatar={imageUrl ? { initials: teamInitials(name), uri: imageUrl } : undefined}
      icon="groups"
      actions={onEdit ? [{ label: t('sports.editTeam'), icon: 'edit', onPress: () => onEdit(shown) }] : []}
      destructive={mayDelete ? { label: t('sports.deleteTeam'), onPress: askToDelete } : undefined}
    />
  );
}
