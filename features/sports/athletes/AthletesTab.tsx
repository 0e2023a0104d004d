import { useAthletes } from '@/data/players/hooks';

import { AthleteRow } from './AthleteRow';
import { PeopleList } from './list/PeopleList';
import { usePeoplePages, usePeopleView } from './list/usePeople';

/** Who trains here, with identity and body measures. The whole register is on the phone, so turning pages is instant. */
export function AthletesTab({ shown }: { shown: boolean }) {
  const view = usePeopleView();
  const athletes = useAthletes({ ...view.filter, search: view.search });
  const pages = usePeoplePages(athletes, { page: view.page, size: 10, ahead: Infinity });
  if (!shown) return null;
  return (
    <PeopleList kind="athletes" view={view} pages={pages}>
      {(athlete, color) => <AthleteRow athlete={athlete} color={color} />}
    </PeopleList>
  );
}
