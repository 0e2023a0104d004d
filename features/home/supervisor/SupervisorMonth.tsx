import { useDeferredValue } from 'react';

import { AiPlans } from './AiPlans';
import { Achievements } from './Achievements';
import { Comparison } from './Comparison';
import { InjuryOverviews } from './InjuryOverviews';
import { PriorityAlerts } from './PriorityAlerts';
import type { SupervisorLanding } from './records';
import { SessionCompletions } from './SessionCompletions';
import { Sessions } from './Sessions';
import { TeamPerformances } from './TeamPerformances';

interface Props {
  landing: SupervisorLanding;
  /** The chosen team's id, or empty. */
  team: string;
}

export function SupervisorMonth({ landing, team }: Props) {
  const { priorityAlerts, sessionCompletionRate, injuryOverview, teamPerformance, aiPlans } = landing;
  // What a phone shows at first is drawn first.
  const showsAll = useDeferredValue(true, false);
  return (
    <>
      <Sessions landing={landing} team={team} />
      {priorityAlerts.length > 0 && <PriorityAlerts alerts={priorityAlerts} />}
      {showsAll && (
        <>
          <Comparison comparison={landing.comparison} />
          {sessionCompletionRate.length > 0 && <SessionCompletions teams={sessionCompletionRate} />}
          {injuryOverview.length > 0 && <InjuryOverviews teams={injuryOverview} />}
          {teamPerformance.length > 0 && <TeamPerformances teams={teamPerformance} />}
          {aiPlans.length > 0 && <AiPlans teams={aiPlans} />}
          <Achievements count={landing.achievementsCount} />
        </>
      )}
    </>
  );
}
