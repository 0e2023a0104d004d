import { memo } from 'react';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { IconChip } from '@/shell/uiKit';
import { colors } from '@/theme';

import { RecordCard } from '../desk/RecordCard';
import { facilityIcon } from './records';
import type { Facility } from './records';

interface Props {
  facility: Facility;
  onOpen: (facility: Facility) => void;
}

export const FacilityRow = memo(function FacilityRow({ facility, onOpen }: Props) {
  const { t } = useTranslation();
  const { name, noId, type, available, capacity, hourlyRate } = facility;
  return (
    <RecordCard
      mark={
        <IconChip name={facilityIcon(type)} size={42} color={colors.orange} background={colors.tintOrange} />
      }
      title={name}
      detail={inOneLine([t.code('crm.facilities.typeLabel', type), facility.sportName])}
      status={
        available
          ? { label: t('crm.facilities.bookable'), tone: 'positive' }
          : { label: t('crm.facilities.closed'), tone: 'negative' }
      }
      facts={[
        { icon: 'place', text: facility.location },
        { icon: 'apartment', text: facility.branchName },
        {
          icon: 'group',
          text: capacity > 0 ? t('crm.facilities.capacityValue', { count: capacity }) : '',
        },
        {
          icon: 'payments',
          text:
            hourlyRate > 0
              ? t('crm.facilities.rateValue', { rate: hourlyRate })
              : t('crm.facilities.freeToBook'),
        },
      ]}
      onPress={noId ? undefined : () => onOpen(facility)}
      hint={t('crm.facilities.actionsFor', { name })}
    />
  );
});
