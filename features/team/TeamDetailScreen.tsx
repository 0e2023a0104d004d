import { useTeamDetail } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/shell/params';
import { BrandLoader, ErrorState, Page, SegmentedControl } from '@/shell/uiKit';
import { isOurName } from '@/shell/wayTo';

import { ManagementTabs } from './ManagementTabs';
import { TeamOverviewTab } from './overview/TeamOverviewTab';
import { AthletesTab } from './roster/AthletesTab';
import { TeamHeader } from './TeamHeader';
import { usePlace } from './usePlace';

export function TeamDetailScreen() {
  const { t } = useTranslation();
  const { id, name, tab, date, time } = useParams('/team-detail');
  const { data: detail, isLoadingError: failed, error, refetch } = useTeamDetail(id);
  const [{ segment, managed }, go] = usePlace(tab);
  return (
    <Page title={t('sports.teams')} back>
      <TeamHeader team={detail} knownName={!failed && isOurName(name) ? name : ''} />
      <SegmentedControl
        items={[
          { key: 'overview', label: t('sports.teamDetail.tabOverview') },
          { key: 'roster', label: t('sports.teamDetail.tabAthletes') },
          { key: 'management', label: t('sports.teamDetail.tabManagement') },
        ]}
        value={segment}
        onChange={(next) => go({ segment: next })}
      />
      {failed && <ErrorState error={error} onRetry={refetch} compact />}
      {segment === 'roster' ? (
        <AthletesTab teamId={id} sportId={detail?.sportId ?? ''} coaches={detail?.coaches} />
      ) : (
        !detail && !failed && <BrandLoader size={42} />
      )}
      {detail && segment === 'overview' && <TeamOverviewTab detail={detail} />}
      {detail && segment === 'management' && (
        <ManagementTabs
          teamId={id}
          detail={detail}
          chosen={managed}
          onChoose={(next) => go({ managed: next })}
          initialDate={date}
          initialTime={time}
        />
      )}
    </Page>
  );
}
