import { useDeferredValue } from 'react';

import { monthOf } from '@/core/dates/months';
import { useToday } from '@/core/dates/useToday';

import { ClubHero } from './ClubHero';
import { CoachImpact } from './CoachImpact';
import { Injuries } from './Injuries';
import { SeasonPerformance } from './SeasonPerformance';
import { TopPerformers } from './TopPerformers';
import { TrainingAttendance } from './TrainingAttendance';
import { UnderTarget } from './UnderTarget';

/** The year of the club in figures. */
export function AdminDashboard() {
  const { year } = monthOf(useToday());
  // What a phone shows at first is drawn first.
  const showsAll = useDeferredValue(true, false);
  return (
    <>
      <ClubHero year={year} />
      <SeasonPerformance year={year} />
      {showsAll && (
        <>
          <TrainingAttendance year={year} />
          <Injuries />
          <CoachImpact year={year} />
          <UnderTarget year={year} />
          <TopPerformers year={year} />
        </>
      )}
    </>
  );
}
