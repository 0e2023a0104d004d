import { useTranslation } from '@/i18n/useTranslation';
import { FigureLine } from '@/shell/uiKit';

import type { DayLoad } from '../occupancy/courtHours';

interface Props {
  load: DayLoad;
  /** Cancelled ones included. */
  bookings: number;
}

/** How busy the courts are on a day. */
export function DayFigures({ load: { pct, free }, bookings }: Props) {
  const { t } = useTranslation();
  return (
    <FigureLine
      figures={[
        { label: t('reservations.utilisation'), value: `${pct}%` },
        { label: t('reservations.bookings'), value: bookings },
        { label: t('reservations.freeSlots'), value: free },
      ]}
    />
  );
}
