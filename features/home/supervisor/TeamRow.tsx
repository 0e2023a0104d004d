import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { useWayTo } from '@/shell/wayTo';

import { LandingRow } from '../landing/LandingRow';

interface Props {
  team: { teamId: string; teamName: string };
  start?: ReactNode;
  detail?: string;
  end?: ReactNode;
  children?: ReactNode;
}

/** Leads to the page of its team. */
export function TeamRow({ team: { teamId, teamName }, ...row }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingRow
      title={teamName}
      onPress={wayTo('/team-detail', { id: teamId, name: teamName })}
      a11yLabel={t('dashboard.a11y.openTeam', { name: teamName })}
      {...row}
    />
  );
}
