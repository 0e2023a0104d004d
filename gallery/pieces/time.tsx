/*
 * Shows date and time inputs and calendars in the gallery, each in several states. The fields are
 * controlled, so small wrappers hold their values in state and the samples can be edited. The
 * calendars draw on one list of events set around the current day and on one shown month, so a
 * change of month reaches them all.
 */
import { useState } from 'react';

import { todayIso } from '@/core/dates/dateValues';
import { useShownMonth } from '@/core/dates/useShown';
import { addDays } from '@/core/dates/weeks';
import type { GalleryPiece } from '@/gallery/registry';
import { colors } from '@/theme';
import { FormTimeField } from '@/ui/form/field/FormTimeField';
import { Card } from '@/ui/surface/Card';
import { DateField } from '@/ui/time/DateField';
import { MonthCalendar } from '@/ui/time/MonthCalendar';
import { MonthFields } from '@/ui/time/MonthFields';
import { PlannerCalendar } from '@/ui/time/PlannerCalendar';

type DateProps = Omit<Parameters<typeof DateField>[0], 'value' | 'onChange'>;
/**
 * The stored value only seeds the state: a later change of the prop wouldn't reach a field that is
 * already mounted.
 */
function Day({ stored = '', ...field }: DateProps & { stored?: string }) {
  const [date, setDate] = useState(stored);
  return <DateField {...field} value={date} onChange={setDate} />;
}

type TimeProps = Omit<Parameters<typeof FormTimeField>[0], 'value' | 'onChange'>;
function Time({ stored = '', ...field }: TimeProps & { stored?: string }) {
  const [time, setTime] = useState(stored);
  return <FormTimeField {...field} value={time} onChange={setTime} />;
}

/**
 * Read once when the module loads, so that the events and the day selected at first agree.
 */
const today = todayIso();
/**
 * The current day carries four events, the start of the cup and three trainings; the other
 * trainings lie 6 days before and 3 days after it. The cup ends 9 days on, so it can't fit into a
 * single week.
 */
const EVENTS = [
  { date: today, endDate: addDays(today, 9), kind: 'cup' },
  ...[-6, 0, 0, 0, 3].map((days) => ({ date: addDays(today, days), endDate: '', kind: 'training' })),
];
const colorForEvent = ({ kind }: (typeof EVENTS)[number]) => (kind === 'cup' ? colors.gold : colors.brandInk);

function Months() {
  // The planner gets the month less one: a shown 3 goes in as 2.
  const [shown, onShow] = useShownMonth();
  // Spread into each month calendar, so that they differ only in events and loading: filled, still
  // loading, and done without any events given.
  const calendar = { shown, onShow, hint: 'Days on which something happens', colorForEvent };
  const [day, setDay] = useState<string | null>(today);
  return (
    <>
      <MonthFields value={shown} onChange={(month) => onShow({ ...month, day: null })} />
      <MonthCalendar {...calendar} events={EVENTS} loading={false} />
      <Card>
        <PlannerCalendar
          view="week"
          year={shown.year}
          month={shown.month - 1}
          events={EVENTS}
          selectedDate={day}
          onSelectDate={setDay}
          colorForEvent={colorForEvent}
        />
      </Card>
      <MonthCalendar {...calendar} events={undefined} loading />
      <MonthCalendar {...calendar} events={undefined} loading={false} />
    </>
  );
}

export const pieces: GalleryPiece[] = [
  {
    name: 'DateField',
    render: () => (
      <>
        <Day label="Date of birth" stored="2012-08-05" maxDate="2026-12-31" />
        <Day label="Day of the match" minDate="2026-02-10" maxDate="2026-12-17" stored="2026-03-05" />
        <Day label="Until" required={false} compact />
        <Day label="Renewed until" stored="2026-01-01" error="Choose a day in the future." />
        <Day label="Joined" required={false} hint="Empty for the day of the first payment" />
        <Day accessibilityLabel="From" placeholder="Any day" stored="31.12.2026" />
      </>
    ),
  },
  {
    name: 'Time picker',
    // Among the samples are a stored 17:00 that lies before its limit of 18:30, and a stored 09:00
    // beside an empty list of allowed times.
    render: () => (
      <>
        <Time label="Begins at" stored="18:30" />
        <Time label="Ends at" after="18:30" />
        <Time label="Ends before it begins" after="18:30" stored="17:00" />
        <Time label="Any time" />
        <Time label="Free hours of the court" allowedTimes={['18:00', '18:10', '18:30', '19:00', '21:45']} />
        <Time label="No free hour" allowedTimes={[]} stored="09:00" />
      </>
    ),
  },
  { name: 'MonthCalendar', render: () => <Months /> },
];
