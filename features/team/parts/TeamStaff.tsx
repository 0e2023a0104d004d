import { useModeratorIds } from '@/data/teams/hooks';
import type { TeamPerson } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ListHead } from '@/shell/uiKit';

import { StaffCard } from './StaffCard';

export function TeamStaff({ staff }: { staff: readonly TeamPerson[] }) {
  const { t } = useTranslation();
  const moderators = useModeratorIds();
  if (staff.length === 0) return null;
  return (
    <>
      <ListHead title={t('sports.teamDetail.staffCount', { count: staff.length })} />
      {staff.map((person) => (
        <StaffCard key={person.id} person={person} moderator={!person.noId && moderators.has(person.id)} />
      ))}
    </>
  );
}
