import { useTranslation } from '@/i18n/useTranslation';
import { longMoment } from '@/i18n/writtenMoment';
import { MetaLine } from '@/shell/uiKit';

import { ProfessionalInfoCard } from './overview/ProfessionalInfoCard';
import { QualificationsCard } from './overview/QualificationsCard';
import { TeamsCard } from './overview/TeamsCard';
import type { PersonaDetails } from './records';

/** What somebody does for the club, and has learned for it. */
export function OverviewTab({ profile }: { profile: PersonaDetails }) {
  const { t } = useTranslation();
  const lastLogin = longMoment(profile.lastLogin, t('form.comma')) || '—';
  return (
    <>
      <ProfessionalInfoCard profile={profile} />
      <QualificationsCard profile={profile} />
      <TeamsCard teams={profile.assignedTeams} />
      <MetaLine icon="schedule" text={t('members.profile.lastLoginAt', { date: lastLogin })} />
    </>
  );
}
