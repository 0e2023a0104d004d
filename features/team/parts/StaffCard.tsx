import type { TeamPerson } from '@/data/teams/records';
import { useWayTo } from '@/shell/wayTo';

import { PersonCard } from './PersonCard';

interface Props {
  person: TeamPerson;
  /** Staff are coaches unless they are moderators. */
  moderator: boolean;
}

export function StaffCard({ person, moderator }: Props) {
  const wayTo = useWayTo();
  return (
    <PersonCard
      p={person}
      role={moderator ? 'moderator' : 'coach'}
      onOpen={wayTo('/system-user-detail', person)}
    />
  );
}
