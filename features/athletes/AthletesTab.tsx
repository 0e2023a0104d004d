import { useAthletes } from '@/data/players/hooks';
import { usePagesAhead } from '@/shell/uiKit';

import { AthleteRow } from './AthleteRow';
import { PeopleList } from './list/PeopleList';
import { usePeopleView } from './list/usePeopleView';

/**
 * Who trains here, with identity and body measures. The whole register comes to the phone, so turning pages is instant;
 * not for those who look at the players, whose line may be a bad one.
 */
export function AthletesTab({ shown }: { shown: boolean }) {
  const view = usePeopleView();
  const athletes = useAthletes({ ...view.asked.filter, search: view.asked.search }, !shown);
  const list = usePagesAhead(athletes, view, { size: 10, ahead: Infinity });
  if (!shown) return null;
  return (
    <PeopleList kind="athletes" view={view} list={list}>
      {(athlete, color) => <AthleteRow athlete={athlete} color={color} />}
    </PeopleList>
  );
}
