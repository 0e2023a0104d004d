import { useCanAccessFeature } from '@/core/access/hooks';
import { useNow } from '@/core/dates/useNow';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, Legend, ModuleHero, PagedList } from '@/shell/uiKit';
import { colors } from '@/theme';

import { slotOfGap } from '../booking/slot';
import type { ReservationContext } from '../booking/slot';
import { passedMinutes } from '../occupancy/clock';
import { dayLoad } from '../occupancy/courtHours';
import { freeGaps } from '../occupancy/freeGaps';
import { DayStrip } from '../parts/DayStrip';
import { SportChips } from '../parts/SportChips';
import type { CourtBook } from '../parts/useCourtBook';
import type { Week } from '../parts/useWeek';
import { WeekHead } from '../parts/WeekHead';
import { dayText } from '../parts/words';
import { isBlocking } from '../records';
import { FreeCourtCard } from './FreeCourtCard';

interface Props {
  book: CourtBook;
  week: Week;
  /** Empty for all. */
  sport: string;
  onSport: (sport: string) => void;
  /** Absent for those who may not. */
  onReserve?: (slot: ReservationContext) => void;
}

/** Every stretch of time that the courts are still free on a day. */
export function FreeTimes({
  book: { courts, reservations, bookings },
  week,
  sport,
  onSport,
  onReserve,
}: Props) {
  const { t } = useTranslation();
  const mayAdd = useCanAccessFeature('reservations.addCourt');
  const { day } = week;
  const passed = passedMinutes(day, useNow());
  const shown = sport ? courts.filter(({ sports }) => sports.includes(sport)) : courts;
  const rows = shown.map((court) => ({
    id: court.id,
    noId: court.noId,
    court,
    gaps: freeGaps(court, bookings, day, passed),
  }));
  const ids = new Set(shown.map(({ id }) => id));
  const booked = reservations.filter((one) => one.date === day && ids.has(one.courtId) && isBlocking(one));
  return (
    <>
      <WeekHead {...week} />
      <DayStrip {...week} loadOf={(date) => dayLoad(shown, bookings, date).pct} />
      {courts.length === 0 ? (
        <EmptyState
          icon="stadium"
          title={t('planner.noCourtsYet')}
          hint={mayAdd ? t('planner.noCourtsReserveHint') : undefined}
        />
      ) : (
        <>
          <SportChips
            courts={courts}
            all={{ label: t('planner.allSports') }}
            value={sport}
            onChange={onSport}
          />
          <ModuleHero
            icon="bolt"
            eyebrow={t('planner.availabilityEyebrow')}
            title={dayText(day)}
            stats={[
              { key: 'courts', label: t('planner.heroCourts'), value: shown.length },
              { key: 'reservations', label: t('planner.heroReservations'), value: booked.length },
            ]}
          />
          <PagedList
            list={{ rows, query: { isLoading: false, isError: false } }}
            icon="schedule"
            title={t('planner.openSlots')}
            subtitle={t('planner.openSlotsHint')}
            loadingLabel={t('planner.allocations')}
            empty={<EmptyState icon="stadium" title={t('reservations.noCourtsToBook')} />}
          >
            {({ court, gaps }) => (
              <FreeCourtCard
                court={court}
                day={day}
                gaps={gaps}
                passed={passed}
                onReserve={
                  onReserve && !court.noId ? (gap) => onReserve(slotOfGap(court, day, gap)) : undefined
                }
              />
            )}
          </PagedList>
          {rows.some(({ gaps }) => gaps.length > 0) && (
            <Legend
              entries={[
                { label: t('planner.legendWholeRun'), color: colors.greenDeep },
                { label: t('planner.legendShared'), color: colors.accentInk },
              ]}
            />
          )}
        </>
      )}
    </>
  );
}
