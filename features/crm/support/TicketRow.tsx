import { memo } from 'react';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { IconChip, statusTone } from '@/shell/uiKit';

import { RecordCard } from '../desk/RecordCard';
import { priorityLook } from './look';
import type { SupportTicket } from './records';

interface Props {
  ticket: SupportTicket;
  onOpen: (ticket: SupportTicket) => void;
}

export const TicketRow = memo(function TicketRow({ ticket, onOpen }: Props) {
  const { t } = useTranslation();
  const { status, assigneeName } = ticket;
  const { icon, color, background } = priorityLook(ticket.priority);
  const priority = t.code('crm.support.priorityLevel', ticket.priority);
  return (
    <RecordCard
      mark={<IconChip name={icon} size={42} color={color} background={background} />}
      title={ticket.subject}
      standing={{ icon: 'confirmation_number', text: inOneLine([ticket.reference, ticket.categoryName]) }}
      status={{ label: t.code('crm.support.status', status), tone: statusTone(status) }}
      facts={[
        { icon: 'flag', text: t('crm.support.priorityValue', { priority }), color },
        { icon: 'person', text: ticket.memberName },
        {
          icon: 'manage_accounts',
          text: assigneeName && t('crm.support.assignedTo', { name: assigneeName }),
        },
        { icon: 'schedule', text: longDate(ticket.createdAt) },
      ]}
      onPress={() => onOpen(ticket)}
    />
  );
});
