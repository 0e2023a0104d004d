import { memo } from 'react';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, statusTone } from '@/shell/uiKit';
import { colors } from '@/theme';

import { RecordCard } from '../desk/RecordCard';
import type { Volunteer } from './records';

interface Props {
  volunteer: Volunteer;
  onOpen: (volunteer: Volunteer) => void;
}

export const VolunteerRow = memo(function VolunteerRow({ volunteer, onOpen }: Props) {
  const { t } = useTranslation();
  const { name, noId, status, cleared, hours } = volunteer;
  return (
    <RecordCard
      mark={<Avatar name={name} uri={volunteer.avatarUrl} color={colors.green} />}
      title={name}
      standing={{
        icon: 'verified_user',
        text: t(cleared ? 'crm.volunteers.cleared' : 'crm.volunteers.notCleared'),
        color: cleared ? colors.greenDeep : undefined,
      }}
      status={{ label: t.code('crm.volunteers.status', status), tone: statusTone(status) }}
      facts={[
        { icon: 'sports', text: volunteer.sportName },
        { icon: 'handyman', text: inOneLine(volunteer.skills) },
        { icon: 'timer', text: t('crm.volunteers.hoursValue', { hours }) },
        { icon: 'call', text: volunteer.phone },
      ]}
      onPress={noId ? undefined : () => onOpen(volunteer)}
      hint={t('crm.volunteers.actionsFor', { name })}
    />
  );
});
