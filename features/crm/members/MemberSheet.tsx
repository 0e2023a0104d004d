import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailGrid, DetailSheet, OverlayNote, statusTone } from '@/shell/uiKit';

import type { CrmMember } from './records';

interface Props {
  /** The sheet is open while there is one. */
  member: CrmMember | undefined;
  onClose: () => void;
  onEdit: (member: CrmMember) => void;
}

export function MemberSheet({ member, onClose, onEdit }: Props) {
  const { t } = useTranslation();
  return (
    <DetailSheet
      visible={member !== undefined}
      onClose={onClose}
      eyebrow={t('crm.eyebrow')}
      icon="card_membership"
      title={member?.name || '—'}
      subtitle={member?.memberNo}
      status={
        member && { label: t.code('crm.members.status', member.status), tone: statusTone(member.status) }
      }
      actions={
        member && !member.noId
          ? [{ label: t('common.edit'), icon: 'edit', tone: 'navy', onPress: () => onEdit(member) }]
          : []
      }
    >
      {member && <Facts {...member} />}
    </DetailSheet>
  );
}

function Facts({ email, phone, membershipType, memberNo, joinDate, renewalDate, notes }: CrmMember) {
  const { t } = useTranslation();
  const type = membershipType && t.code('crm.members.type', membershipType);
  return (
    <>
      <DetailGrid
        items={[
          { icon: 'alternate_email', label: t('crm.members.email'), value: email || '—', wide: true },
          { icon: 'call', label: t('crm.members.phone'), value: phone || '—' },
          { icon: 'workspace_premium', label: t('crm.members.membershipType'), value: type || '—' },
          { icon: 'badge', label: t('crm.members.memberNo'), value: memberNo || '—' },
          { icon: 'login', label: t('crm.members.joinDate'), value: longDate(joinDate) || '—' },
          {
            icon: 'event_available',
            label: t('crm.members.renewalDate'),
            value: longDate(renewalDate) || '—',
          },
        ]}
      />
      {notes !== '' && <OverlayNote icon="notes">{notes}</OverlayNote>}
    </>
  );
}
