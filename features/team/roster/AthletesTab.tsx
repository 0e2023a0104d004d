import { useCanAccessFeature } from '@/core/access/hooks';
import { useOpened } from '@/data/shared/useOpened';
import { useTeamPlayers } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionHead } from '@/shell/uiKit';

import { TeamStaff } from '../parts/TeamStaff';
import type { AthletesTabProps } from '../tabs';
import { Assigning } from './Assigning';
import { PlayerActions } from './PlayerActions';
import { PlayerList } from './PlayerList';

/** The people of a team, and who joins and leaves it. */
export function AthletesTab(props: AthletesTabProps) {
  const { t } = useTranslation();
  const { teamId, coaches = [] } = props;
  const roster = useTeamPlayers(teamId);
  const count = roster.data?.length ?? 0;
  const mayManage = useCanAccessFeature('sports.managePlayerStatus');
  const mayUnassign = useCanAccessFeature('sports.unassignPlayers');
  const mayChange = mayManage || mayUnassign;
  const [chosen, choose] = useOpened(roster.data);
  return (
    <>
      <SectionHead
        icon="groups"
        title={count > 0 ? t('sports.teamDetail.rosterCount', { count }) : t('sports.teamDetail.roster')}
      />
      <Assigning {...props} players={roster.data} />
      <PlayerList roster={roster} onMenu={mayChange ? choose : undefined} />
      <TeamStaff staff={coaches} />
      {mayChange && (
        <PlayerActions
          teamId={teamId}
          player={chosen}
          onClose={() => choose(undefined)}
          mayManage={mayManage}
          mayUnassign={mayUnassign}
        />
      )}
    </>
  );
}
