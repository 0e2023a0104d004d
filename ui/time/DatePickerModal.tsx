/*
 * Shows a calendar in a card and reports the day that is tapped. The month in view and the choice
 * between days and years are local state, so moving about reports nothing; `onSelect` is called by
 * a day, by Clear or by Today. Choosing a year leads back to the days of that year. The modal does
 * not close itself after a pick: its owner does that in `onSelect`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isIsoWithin, isValidIsoDate } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { monthKey, monthOf, stepMonth } from '@/core/dates/months';
import { YEARS_PER_PAGE, yearPage } from '@/core/dates/years';
import { useToday } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import { ignoreDouble } from '@/ui/base/strayTap';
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
  const today = useToday();
  const bounds = { min: onlyValid(minDate), max: onlyValid(maxDate) };
  // Fixed for the life of the component. A valid value is used even outside the bounds; only
  // without one does the calendar open at today, moved into the bounds.
  const [start] = useState(isValidIsoDate(value) ? value : nearest(today, bounds));
  const [{ year, month }, show] = useState(monthOf(start));
  const [choosingYear, setChoosingYear] = useState(false);

  const monthName = (shown: number) => t(`dates.months.${monthKey(shown)}`);
  // In year mode a step is 12 × YEARS_PER_PAGE months, so the year moves on by one page's worth
  // while the month stays the same.
  const years = yearPage(year);
  // Worked out for an empty value too, but read only in the branch below that has checked the
  // value.
  const chosen = monthOf(value);
  // For "2024-05-07" `slice(8)` gives "07", and `Number` turns it into 7 for the headline.
  const headline = isValidIsoDate(value)
    ? t('dates.headline', {
        day: Number(value.slice(8)),
        month: monthName(chosen.month),
        year: chosen.year,
      })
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
      {/* A low window shows a part of the month. */}
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.month}>
        <CalendarNav
          label={choosingYear ? `${years[0]} – ${years.at(-1)}` : `${monthName(month)} ${year}`}
          choosingYear={choosingYear}
          onToggle={() => setChoosingYear(!choosingYear)}
          onStep={(delta) => show(stepMonth(month, year, choosingYear ? delta * 12 * YEARS_PER_PAGE : delta))}
        />
        <View style={styles.cells}>
          {choosingYear ? (
            <YearCells
              years={years}
              shown={year}
              {...bounds}
              onChoose={(chosenYear) => {
                // Its days come to where the years were.
                ignoreDouble();
                // Keeps the month: choosing 2022 while March 2025 is in view leads to March 2022.
                show({ year: chosenYear, month });
                setChoosingYear(false);
              }}
            />
          ) : (
            <MonthDays
              year={year}
              month={month}
              value={value}
              start={start}
              today={today}
              {...bounds}
              onChoose={onSelect}
            />
          )}
        </View>
      </ScrollView>
      <PickerFooter
        buttons={[
          { label: t('dates.clear'), onPress: () => onSelect(''), disabled: !value },
          {
            label: t('dates.today'),
            // Picks today outright instead of only bringing its month into view.
            onPress: () => onSelect(today),
            disabled: !isIsoWithin(today, bounds.min, bounds.max),
          },
        ]}
      />
    </PickerCard>
  );
}

interface Bounds {
  min?: IsoDate;
  max?: IsoDate;
}

/**
 * Turns an empty or malformed bound into undefined, because the defaults in `nearest` stand in for
 * undefined alone. An empty `max` would otherwise sort before every date and become the start
 * itself.
 */
const onlyValid = (date?: IsoDate): IsoDate | undefined => (date && isValidIsoDate(date) ? date : undefined);

/** Of the days that may be chosen: a month without any would have to be left first. */
function nearest(day: IsoDate, { min = day, max = day }: Bounds): IsoDate {
  // ISO dates sort as text in calendar order. With a `max` of 2024-04-30, the day 2024-05-20
  // becomes 2024-04-30. A bound that is absent defaults to the day itself, so its test fails and
  // the day stays.
  if (day < min) return min;
  return day > max ? max : day;
}

const styles = StyleSheet.create({
  month: { flexGrow: 0, flexShrink: 1 },
  // Room for six weeks at any width, so that no button moves from under the finger when the month changes.
  cells: { aspectRatio: 1.06 },
});
