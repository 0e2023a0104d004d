import { memo } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, statusTone } from '@/shell/uiKit';
import { colors } from '@/theme';

import { RecordCard } from '../desk/RecordCard';
import { whenText } from '../desk/words';
import type { CrmEvent } from './records';
import { feeOf, seatsOf } from './words';

interface Props {
  event: CrmEvent;
  onOpen: (event: CrmEvent) => void;
}

export const EventRow = memo(function EventRow({ event, onOpen }: Props) {
  const { t } = useTranslation();
  const { status, isRegistered } = event;
  const green = colors.greenDeep;
  return (
    <RecordCard
      mark={<IconChip name="celebration" size={42} color={colors.accentInk} background={colors.tintGold} />}
      title={event.title}
      detail={event.typeName}
      status={{ label: t.code('crm.events.status', status), tone: statusTone(status) }}
      facts={[
        { icon: 'event', text: whenText(event.startDate, event.startTime) },
        { icon: 'place', text: event.location },
        { icon: 'group', text: seatsOf(event, t) },
        { icon: 'payments', text: feeOf(event, t), color: event.fee > 0 ? colors.inkSoft : green },
        { icon: 'how_to_reg', text: isRegistered ? t('crm.events.alreadyRegistered') : '', color: green },
      ]}
      onPress={() => onOpen(event)}
    />
  );
});
