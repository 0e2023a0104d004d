import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormHint, FormTimeField } from '@/shell/uiKit';

import { minutesToHhmm } from '../occupancy/clock';
import { courtWindow } from '../occupancy/courtWindow';
import { clockText, durationLabel, spanLabel } from '../parts/words';
import { DURATIONS, endTimes, spanFrom, startTimes } from './bookingFields';
import type { BookingFields } from './bookingFields';
import type { ReservationContext } from './slot';

interface Props {
  slot: ReservationContext;
  fields: BookingFields;
  change: (changes: Partial<BookingFields>) => void;
}

/** Some time from the chosen hour on. */
export function DurationField({ slot: { gap }, fields: { startMin, endMin }, change }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSelect
      label={t('reservations.duration')}
      placeholder={t('reservations.selectDuration')}
      choices={DURATIONS.map((hours) => ({ id: String(hours), name: durationLabel(hours, t) }))}
      value={String((endMin - startMin) / 60)}
      onChange={(hours) => change(spanFrom(startMin, gap, Number(hours) * 60))}
    />
  );
}

/** From when to when: any part of a free stretch. */
export function TimeFields({ slot, fields: { startMin, endMin, usualLength }, change }: Props) {
  const { t } = useTranslation();
  const { gap, startMin: own } = slot;
  if (!gap) return null;
  const length = endMin - startMin;
  const starts = startTimes(gap, own, courtWindow(slot.court, slot.date).end);
  const ends = endTimes(gap, startMin);
  /** After midnight the clock begins anew, and the court's day doesn't. */
  const named = (times: number[], time: string) => times.find((minutes) => minutesToHhmm(minutes) === time);
  return (
    <>
      <FieldPair>
        <FormTimeField
          label={t('reservations.startTime')}
          value={minutesToHhmm(startMin)}
          allowedTimes={starts.map(minutesToHhmm)}
          onChange={(time) => {
            const start = named(starts, time);
            // A start that is only cleared leaves the end where it is, unless it would come before it.
            const keepsEnd = start === undefined && endMin > own;
            change(keepsEnd ? { startMin: own } : spanFrom(start ?? own, gap, usualLength));
          }}
        />
        <FormTimeField
          label={t('reservations.endTime')}
          value={minutesToHhmm(endMin)}
          allowedTimes={ends.map(minutesToHhmm)}
          onChange={(time) => change({ endMin: named(ends, time) ?? spanFrom(startMin, gap).endMin })}
        />
      </FieldPair>
      <FormHint>
        {t('reservations.freeUntil', { time: clockText(gap.endMin), length: spanLabel(length, t) })}
      </FormHint>
    </>
  );
}
