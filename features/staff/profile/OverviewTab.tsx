import { locale } from '@/i18n/locale';
import { formatDateTime } from '@/core/dates/dateValues';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine } from '@/shell/uiKit';

import { ProfessionalInfoCard } from './overview/ProfessionalInfoCard';
import { QualificationsCard } from './overview/QualificationsCard';
import { TeamsCard } from './overview/TeamsCard';
import type { PersonaDetails } from './records';

/** What somebody does for the club, and has learned for it. */
export function OverviewTab({ profile }: { profile: PersonaDetails }) {
  const { t } = useTranslation();
  const lastLogin = formatDateTime(profile.lastLogin, locale(), t('form.comma')) || '—';
  return (
    <>
      <ProfessionalInfoCard profile={profile} />
      <QualificationsCard profile={profile} />
      <TeamsCard teams={profile.assignedTeams} />
      <MetaLine icon="schedule" text={t('members.profile.lastLoginAt', { date: lastLogin })} />
    </>
  );
}
