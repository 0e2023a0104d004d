import { memo } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Avatar, statusTone } from '@/shell/uiKit';

import { RecordCard } from '../desk/RecordCard';
import type { CrmMember } from './records';

interface Props {
  member: CrmMember;
  onOpen: (member: CrmMember) => void;
}

export const MemberRow = memo(function MemberRow({ member, onOpen }: Props) {
  const { t } = useTranslation();
  const { name, status, membershipType, renewalDate } = member;
  return (
    <RecordCard
      mark={<Avatar name={name} uri={member.avatarUrl} />}
      title={name}
      standing={{ icon: 'badge', text: member.memberNo }}
      status={{ label: t.code('crm.members.status', status), tone: statusTone(status) }}
      facts={[
        { icon: 'alternate_email', text: member.email },
        { icon: 'call', text: member.phone },
        { icon: 'workspace_premium', text: membershipType && t.code('crm.members.type', membershipType) },
        {
          icon: 'event_available',
          text: renewalDate && t('crm.members.renewsOn', { date: longDate(renewalDate) }),
        },
      ]}
      onPress={() => onOpen(member)}
    />
  );
});
