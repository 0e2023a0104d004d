import { useCanAccessFeature } from '@/core/access/hooks';
import { useTranslation } from '@/i18n/useTranslation';

import { PersonMenu } from '../menus/PersonMenu';
import { askToDelete, askToSetActive } from '../menus/questions';
import { useDeactivateClubMember, useDeleteClubMember, useReactivateClubMember } from './hooks';
import type { ClubMember } from './records';

/** What the user may do with a member. */
export function useMemberRights() {
  const rights = {
    edit: useCanAccessFeature('members.editClubMember'),
    setActive: useCanAccessFeature('members.deactivateClubMember'),
    report: useCanAccessFeature('members.addClubMemberViolation'),
    violations: useCanAccessFeature('members.viewClubMemberViolations'),
    renew: useCanAccessFeature('members.renewClubMember'),
    remove: useCanAccessFeature('members.deleteClubMember'),
  };
  return { ...rights, any: Object.values(rights).some(Boolean) };
}

/** What opens a dialog of its own. */
export type MemberTask = 'edit' | 'report' | 'violations' | 'renew';

interface Props {
  /** The menu is open while there is one. */
  member: ClubMember | undefined;
  rights: ReturnType<typeof useMemberRights>;
  onTask: (task: MemberTask, member: ClubMember) => void;
  onClose: () => void;
}

export function ClubMemberActionsMenu({ member, rights, onTask, onClose }: Props) {
  const { t } = useTranslation();
  const activate = useReactivateClubMember();
  const deactivate = useDeactivateClubMember();
  const remove = useDeleteClubMember();
  if (!member) return <PersonMenu person={null} actions={[]} onClose={onClose} />;
  const { id, active } = member;
  return (
    <PersonMenu
      person={member}
      subtitle={member.memberNo}
      subtitleIcon="badge"
      status={{
        label: t(active ? 'common.active' : 'common.inactive'),
        tone: active ? 'positive' : 'negative',
      }}
      onClose={onClose}
      actions={[
        rights.edit && { icon: 'edit', label: t('common.edit'), onPress: () => onTask('edit', member) },
        rights.setActive && {
          icon: active ? 'block' : 'check_circle',
          label: t(active ? 'members.deactivate' : 'members.reactivate'),
          tone: active ? 'warning' : 'positive',
          onPress: () =>
            askToSetActive(member, active ? 'members.deactivateMember' : 'members.activateMember', () =>
              (active ? deactivate : activate).mutateAsync(id),
            ),
        },
        rights.report && {
          icon: 'gavel',
          label: t('members.addViolation'),
          tone: 'negative',
          onPress: () => onTask('report', member),
        },
        rights.violations && {
          icon: 'list_alt',
          label: t('members.viewViolations'),
          tone: 'info',
          onPress: () => onTask('violations', member),
        },
        rights.renew &&
          (!active || member.expired) && {
            icon: 'event_available',
            label: t('members.renewMembership'),
            tone: 'warning',
            onPress: () => onTask('renew', member),
          },
      ]}
      destructive={
        rights.remove
          ? {
              label: t('members.deleteMemberAction'),
              onPress: () =>
                askToDelete(member, 'members.deleteMember', 'members.couldNotDelete', () =>
                  remove.mutateAsync(id),
                ),
            }
          : undefined
      }
    />
  );
}
