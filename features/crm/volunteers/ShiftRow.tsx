import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, statusTone } from '@/shell/uiKit';
import { colors } from '@/theme';

import { RecordCard } from '../desk/RecordCard';
import { whenText } from '../desk/words';
import type { VolunteerShift } from './records';

interface Props {
  shift: VolunteerShift;
  onComplete: () => void;
}

export function ShiftRow({ shift, onComplete }: Props) {
  const { t } = useTranslation();
  const { noId, status, hours } = shift;
  const isDone = status === 'completed';
  const mark = isDone
    ? ({ name: 'task_alt', color: colors.greenDeep, background: colors.tintGreen } as const)
    : ({ name: 'event_note', color: colors.blueDeep, background: colors.tintBlue } as const);
  return (
    <RecordCard
      mark={<IconChip size={42} {...mark} />}
      title={shift.title}
      standing={{ icon: 'person', text: shift.volunteerName }}
      status={{ label: t.code('crm.volunteers.shiftStatus', status), tone: statusTone(status) }}
      facts={[
        { icon: 'event', text: whenText(shift.date, shift.startTime, shift.endTime) },
        { icon: 'sports', text: shift.sportName },
        { icon: 'place', text: shift.location },
        {
          icon: 'timer',
          text:
            hours > 0
              ? t(isDone ? 'crm.volunteers.hoursValue' : 'crm.volunteers.hoursPlanned', { hours })
              : '',
        },
      ]}
      action={
        isDone || noId
          ? undefined
          : { icon: 'task_alt', label: t('crm.volunteers.completeCta'), onPress: onComplete }
      }
    />
  );
}
