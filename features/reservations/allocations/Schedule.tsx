import { StyleSheet, View } from 'react-native';

import { useCanAccessFeature } from '@/core/access/hooks';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  EmptyState,
  FilterChips,
  FilterPicker,
  ModuleHero,
  optionLabels,
  PagedList,
  PrimaryAction,
  SectionHead,
} from '@/shell/uiKit';

import { startIn } from '../occupancy/bookings';
import { toMinutes } from '../occupancy/clock';
import { courtWindow } from '../occupancy/courtWindow';
import { freeGaps } from '../occupancy/freeGaps';
import { allBranches } from '../parts/courtLists';
import { DayStrip } from '../parts/DayStrip';
import type { CourtBook } from '../parts/useCourtBook';
import type { Week } from '../parts/useWeek';
import { WeekSteps } from '../parts/WeekHead';
import { usualHoursShort } from '../parts/words';
import type { Reservation } from '../records';
import { BookedCourtCard } from './BookedCourtCard';

/** Each is empty for all. */
interface Place {
  branch: string;
  courtId: string;
}

interface Props {
  book: CourtBook;
  week: Week;
  place: Place;
  onPlace: (place: Place) => void;
  onOpen: (reservation: Reservation) => void;
  onAddCourt: () => void;
}

/** All that is booked on a day, court by court. */
export function Schedule({ book, week, place: { branch, courtId }, onPlace, onOpen, onAddCourt }: Props) {
  const { t } = useTranslation();
  const mayAdd = useCanAccessFeature('reservations.addCourt');
  const { courts, reservations, bookings } = book;
  const { day } = week;
  const listed = branch ? courts.filter((court) => court.branch === branch) : courts;
  const chosen = courtId ? (listed.find(({ id }) => id === courtId) ?? listed[0]) : undefined;
  const shown = chosen ? [chosen] : listed;

  const ofDay = reservations.filter(({ date }) => date === day);
  const rows = shown.map((court) => {
    const window = courtWindow(court, day);
    const startOf = ({ startTime }: Reservation) => startIn(window, toMinutes(startTime) ?? 0);
    return {
      id: court.id,
      noId: court.noId,
      court,
      booked: ofDay
        .filter((reservation) => reservation.courtId === court.id)
        .sort((one, other) => startOf(one) - startOf(other)),
      gaps: freeGaps(court, bookings, day),
    };
  });
  const count = rows.reduce((sum, { booked }) => sum + booked.length, 0);
  const branches = allBranches(courts).map((name) => ({ id: name, label: name }));
  return (
    <>
      <SectionHead title={t('planner.courtReservations')} subtitle={t('planner.manageCourtSchedules')}>
        {mayAdd && <PrimaryAction icon="add" label={t('planner.addCourt')} onPress={onAddCourt} />}
      </SectionHead>
      <View style={styles.filters}>
        <FilterPicker
          saysAll
          icon="location_on"
          label={t('reservations.branch')}
          allLabel={t('planner.allBranches')}
          value={branch || null}
          options={branches}
          onChange={(name) => onPlace({ branch: name ?? '', courtId: '' })}
        />
        <WeekSteps {...week} />
      </View>
      {listed.length === 0 ? (
        <EmptyState
          icon="stadium"
          title={t('planner.noCourtsYet')}
          hint={mayAdd ? t('planner.noCourtsScheduleHint') : undefined}
        />
      ) : (
        <>
          <FilterChips
            options={[
              { value: '', label: t('planner.allCourts') },
              ...optionLabels(listed, (court) => ({ ...court, detail: court.branch })).options.map(
                ({ id, name }) => ({ value: id, label: name }),
              ),
            ]}
            value={chosen?.id ?? ''}
            onChange={(id) => onPlace({ branch, courtId: id })}
          />
          <DayStrip {...week} />
          <ModuleHero
            icon="event_available"
            eyebrow={
              chosen
                ? (chosen.sports[0] ?? t('planner.court'))
                : t('planner.courtsCount', { count: shown.length })
            }
            title={chosen?.name ?? t('planner.allCourts')}
            subtitle={inOneLine([chosen && usualHoursShort(chosen, t), t('planner.bookedCount', { count })])}
          />
          <PagedList
            list={{ rows, query: { isLoading: false, isError: false } }}
            loadingLabel={t('planner.allocations')}
            empty={null}
          >
            {({ court, booked, gaps }) => (
              <BookedCourtCard court={court} day={day} booked={booked} gaps={gaps} onOpen={onOpen} />
            )}
          </PagedList>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
