import { useDeactivateSystemUser, useDeleteUser, useReactivateSystemUser } from '@/data/users/hooks';
import type { SystemUser } from '@/data/users/records';
import { useTranslation } from '@/i18n/useTranslation';
import { roleName } from '@/shell/useRoleName';

import { PersonMenu } from '../menus/PersonMenu';
import { askToDelete, askToSetActive } from '../menus/questions';

interface Props {
  /** The menu is open while there is one. */
  user: SystemUser | undefined;
  onEdit: (user: SystemUser) => void;
  onClose: () => void;
}

export function SystemUserActionsMenu({ user, onEdit, onClose }: Props) {
  const { t } = useTranslation();
  const activate = useReactivateSystemUser();
  const deactivate = useDeactivateSystemUser();
  const remove = useDeleteUser();
  if (!user) return <PersonMenu person={null} actions={[]} onClose={onClose} />;
  const { id, active } = user;
  return (
    <PersonMenu
      person={user}
      subtitle={user.phone}
      subtitleIcon="call"
      status={user.role ? { label: roleName(user.role, t), tone: 'neutral' } : undefined}
      onClose={onClose}
      actions={[
        { icon: 'edit', label: t('common.edit'), onPress: () => onEdit(user) },
        {
          icon: active ? 'block' : 'check_circle',
          label: t(active ? 'members.deactivate' : 'members.reactivate'),
          tone: active ? 'warning' : 'positive',
          onPress: () =>
            askToSetActive(user, active ? 'members.deactivateUser' : 'members.activateUser', () =>
              (active ? deactivate : activate).mutateAsync(id),
            ),
        },
      ]}
      destructive={{
        label: t('members.deleteUserAction'),
        onPress: () =>
          askToDelete(user, 'members.deleteUser', 'members.couldNotDeleteUser', () => remove.mutateAsync(id)),
      }}
    />
  );
}
