import { useCanAccessFeature } from '@/core/access/hooks';
import { useTranslation } from '@/i18n/useTranslation';

import { PersonMenu } from '../menus/PersonMenu';
import { askToDelete } from '../menus/questions';
import { useDeleteBoardDirector } from './hooks';
import type { BoardDirector } from './records';

/** What the user may do with a director. */
export function useDirectorRights() {
  const edit = useCanAccessFeature('members.editBoardDirector');
  const remove = useCanAccessFeature('members.deleteBoardDirector');
  return { edit, remove, any: edit || remove };
}

interface Props {
  /** The menu is open while there is one. */
  director: BoardDirector | undefined;
  rights: ReturnType<typeof useDirectorRights>;
  onEdit: (director: BoardDirector) => void;
  onClose: () => void;
}

export function BoardDirectorActionsMenu({ director, rights, onEdit, onClose }: Props) {
  const { t } = useTranslation();
  const remove = useDeleteBoardDirector();
  if (!director) return <PersonMenu person={null} actions={[]} onClose={onClose} />;
  const askFirst = () =>
    askToDelete(director, 'members.deleteBoardDirector', 'members.couldNotDeleteBoardDirector', () =>
      remove.mutateAsync(director.id),
    );
  return (
    <PersonMenu
      person={director}
      subtitle={director.title}
      subtitleIcon="workspace_premium"
      onClose={onClose}
      actions={[rights.edit && { icon: 'edit', label: t('common.edit'), onPress: () => onEdit(director) }]}
      destructive={
        rights.remove ? { label: t('members.deleteBoardDirectorAction'), onPress: askFirst } : undefined
      }
    />
  );
}
