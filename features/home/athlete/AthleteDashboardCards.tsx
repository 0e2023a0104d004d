import { useDeferredValue } from 'react';

import { Achievements } from './Achievements';
import { AiPlans } from './AiPlans';
import { AttendanceCard } from './AttendanceCard';
import { CoachInsight } from './CoachInsight';
import { ComingUp } from './ComingUp';
import { Injuries } from './Injuries';
import { NeedsFocus } from './NeedsFocus';
import type { AthleteLanding } from './records';
import { Teams } from './Teams';

export function AthleteDashboardCards({ data }: { data: AthleteLanding }) {
  // What a phone shows at first is drawn first.
  const showsAll = useDeferredValue(true, false);
  return (
    <>
      {data.aiInsight && <CoachInsight insight={data.aiInsight} player={data.profile} />}
      <AttendanceCard data={data} />
      {showsAll && (
        <>
          {data.needsFocus.length > 0 && <NeedsFocus data={data} />}
          <AiPlans data={data} />
          <Injuries injuries={data.injuries} player={data.profile} />
          <ComingUp items={data.comingUp} />
          <Achievements achievements={data.achievements} player={data.profile} />
          {data.teams.length > 0 && <Teams teams={data.teams} />}
        </>
      )}
    </>
  );
}
