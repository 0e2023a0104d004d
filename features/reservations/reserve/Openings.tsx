import { parseIsoDate } from '@/core/dates/dateValues';
import type { Court } from '@/data/courts/records';
import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { writtenDate } from '@/i18n/writtenDate';
import { Pill, SectionHead } from '@/shell/uiKit';
import { colors } from '@/theme';

import { openingsOf } from '../occupancy/courtHours';
import type { CourtHour } from '../occupancy/courtHours';
import { courtWindow, isAroundTheClock, isClosed } from '../occupancy/courtWindow';
import { rangeText } from '../parts/words';

interface Props {
  day: string;
  rows: readonly { court: Court; hours: readonly CourtHour[] }[];
}

/** How much there is to have on a day. */
export function Openings({ day, rows }: Props) {
  const { t } = useTranslation();
  const openings = rows.reduce((sum, { hours }) => sum + openingsOf(hours), 0);
  const weekday = writtenDate(day, { weekday: 'short' }).toUpperCase();
  const shortDay = `${weekday} ${parseIsoDate(day)?.day}`;
  return (
    <SectionHead
      title={t('reservations.openingsOn', { count: openings, day: shortDay })}
      subtitle={inOneLine([t('reservations.courtCount', { count: rows.length }), hoursOf(rows, day, t)])}
    >
      <Pill
        label={t('reservations.live')}
        color={colors.greenDeep}
        background={colors.tintGreen}
        dotColor={colors.green}
      />
    </SectionHead>
  );
}

/** From when the first court is open until when the last one is. */
function hoursOf(rows: Props['rows'], day: string, t: Translate): string {
  const windows = rows.map(({ court }) => courtWindow(court, day)).filter((window) => !isClosed(window));
  if (windows.length === 0) return '';
  if (windows.some(isAroundTheClock)) return t('reservations.aroundTheClock');
  const [starts, ends] = [windows.map(({ start }) => start), windows.map(({ end }) => end)];
  return rangeText(Math.min(...starts), Math.max(...ends));
}
