import { useDeferredValue } from 'react';

import type { MonthOfYear } from '@/core/dates/months';

import { Achievements } from './Achievements';
import { AiPlans } from './AiPlans';
import { Injuries } from './Injuries';
import { PriorityAlerts } from './PriorityAlerts';
import type { CoachLanding } from './records';
import { SessionCalendar } from './SessionCalendar';
import { TeamPerformances } from './TeamPerformances';
import { TrainingReview } from './TrainingReview';

interface Props extends MonthOfYear {
  landing: CoachLanding;
}

export function CoachMonth({ landing, ...month }: Props) {
  // What a phone shows at first is drawn first.
  const showsAll = useDeferredValue(true, false);
  return (
    <>
      <SessionCalendar landing={landing} {...month} />
      {showsAll && (
        <>
          {landing.priorityAlerts.length > 0 && <PriorityAlerts alerts={landing.priorityAlerts} />}
          <TrainingReview review={landing.trainingReview} />
          <AiPlans plans={landing.aiPlans} />
          <Achievements medals={landing.achievements} />
          <Injuries count={landing.injuryRecordsCount} />
          {landing.teamPerformance.length > 0 && <TeamPerformances teams={landing.teamPerformance} />}
        </>
      )}
    </>
  );
}
