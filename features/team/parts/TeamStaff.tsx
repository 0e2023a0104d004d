import { useModeratorIds } from '@/data/teams/hooks';
import type { TeamPerson } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionHead } from '@/shell/uiKit';

import { StaffCard } from './StaffCard';

export function TeamStaff({ staff }: { staff: readonly TeamPerson[] }) {
  const { t } = useTranslation();
  const moderators = useModeratorIds();
  if (staff.length === 0) return null;
  return (
    <>
      <SectionHead icon="sports" title={t('sports.teamDetail.staffCount', { count: staff.length })} />
      {staff.map((person) => (
        <StaffCard key={person.id} person={person} moderator={!person.noId && moderators.has(person.id)} />
      ))}
    </>
  );
}
