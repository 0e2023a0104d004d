import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MONTH_ABBR } from '@/core/dates/dashboardValues';
import { isIsoWithin, isValidIsoDate, parseIsoDate, shiftMonth, todayIso } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { YEARS_PER_PAGE, yearPage } from '@/core/dates/monthGrid';
import { useTranslation } from '@/i18n/useTranslation';
import { OverlayHeader } from '@/ui/sheet/OverlayHeader';

import { CalendarNav } from './CalendarNav';
import { MonthDays } from './MonthDays';
import { PickerCard } from './PickerCard';
import { PickerFooter } from './PickerFooter';
import { YearCells } from './YearCells';

export interface DatePickerModalProps {
  visible: boolean;
  value: IsoDate;
  title?: string;
  minDate?: IsoDate;
  maxDate?: IsoDate;
  onClose: () => void;
  /** Receives "" when the user clears the date. */
  onSelect: (date: IsoDate) => void;
}

/** Chooses a day. Show it only while it is open: it begins at its value once. */
export function DatePickerModal({
  visible,
  value,
  title,
  minDate,
  maxDate,
  onClose,
  onSelect,
}: DatePickerModalProps) {
  const { t } = useTranslation();
  const [today] = useState(todayIso);
  const [{ year, month }, show] = useState(() => parseIsoDate(value) ?? thisMonth());
  const [choosingYear, setChoosingYear] = useState(false);

  const chosen = parseIsoDate(value);
  const bounds = { min: onlyValid(minDate), max: onlyValid(maxDate) };
  const monthName = (index: number) => t(`dates.months.${MONTH_ABBR[index] ?? 'jan'}`);
  const years = yearPage(year);
  const headline = chosen
    ? t('dates.headline', { day: chosen.day, month: monthName(chosen.month), year: chosen.year })
    : t('dates.noDate');

  return (
    <PickerCard
      visible={visible}
      onClose={onClose}
      label={title ?? t('dates.eyebrow')}
      closeLabel={t('dates.close')}
    >
      <OverlayHeader
        eyebrow={title ?? t('dates.eyebrow')}
        title={headline}
        onClose={onClose}
        closeLabel={t('dates.close')}
      />
      <CalendarNav
        label={choosingYear ? `${years[0]} – ${years.at(-1)}` : `${monthName(month)} ${year}`}
        choosingYear={choosingYear}
        onToggle={() => setChoosingYear(!choosingYear)}
        onStep={(delta) => show(shiftMonth(year, month, choosingYear ? delta * 12 * YEARS_PER_PAGE : delta))}
      />
      <View style={styles.cells}>
        {choosingYear ? (
          <YearCells
            years={years}
            shown={year}
            {...bounds}
            onChoose={(chosenYear) => {
              show({ year: chosenYear, month });
              setChoosingYear(false);
            }}
          />
        ) : (
          <MonthDays year={year} month={month} value={value} today={today} {...bounds} onChoose={onSelect} />
        )}
      </View>
      <PickerFooter
        buttons={[
          { label: t('dates.clear'), onPress: () => onSelect(''), disabled: !value },
          {
            label: t('dates.today'),
            onPress: () => onSelect(today),
            disabled: !isIsoWithin(today, bounds.min, bounds.max),
          },
        ]}
      />
    </PickerCard>
  );
}

function thisMonth(): { year: number; month: number } {
  const now = new Date();
  return { year: now.getFullYear(), month: now.getMonth() };
}

const onlyValid = (date?: IsoDate): IsoDate | undefined => (date && isValidIsoDate(date) ? date : undefined);

const styles = StyleSheet.create({
  // Room for six weeks at any width, so that no button moves from under the finger when the month changes.
  cells: { aspectRatio: 1.06 },
});
