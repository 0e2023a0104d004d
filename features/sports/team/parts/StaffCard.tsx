import type { TeamPerson } from '@/data/teams/records';
import { wayTo } from '@/shell/wayTo';

import { PersonCard } from './PersonCard';

interface Props {
  person: TeamPerson;
  /** Staff are coaches unless they are moderators. */
  moderator: boolean;
  canOpen: boolean;
}

export function StaffCard({ person, moderator, canOpen }: Props) {
  const known = canOpen && !person.noId;
  return (
    <PersonCard
      p={person}
      role={moderator ? 'moderator' : 'coach'}
      onOpen={known ? wayTo('/system-user-detail', { id: person.id }) : undefined}
    />
  );
}
