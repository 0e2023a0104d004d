import { useTranslation } from '@/i18n/useTranslation';

import { useEditorPlace } from '../parts/EditableRows';
import { ProfileCard } from '../parts/ProfileCard';
import type { PersonaDetails } from '../records';
import { EducationRows } from './EducationRows';
import { NamedRows } from './NamedRows';

export function QualificationsCard({ profile }: { profile: PersonaDetails }) {
  const { t } = useTranslation();
  const { education, certifications, qualifications } = profile;
  const editor = useEditorPlace();
  const filled = [education, certifications, qualifications].filter(({ length }) => length > 0);
  return (
    <ProfileCard
      icon="school"
      title={t('members.profile.qualifications')}
      meta={t('members.profile.filledOfThree', { count: filled.length })}
    >
      <EducationRows profile={profile} />
      <NamedRows owner={profile} list="courses" rows={certifications} editor={editor} />
      <NamedRows owner={profile} list="qualifications" rows={qualifications} editor={editor} />
    </ProfileCard>
  );
}
