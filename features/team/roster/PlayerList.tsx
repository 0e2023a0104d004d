import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import type { TeamPerson } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, ListTools, PagedList, useLocalPages, useListView, useMatches } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';

import { ROSTER_PAGE_SIZE } from '../constants';
import { PersonCard } from '../parts/PersonCard';

interface Props {
  roster: UseQueryResult<TeamPerson[]>;
  onMenu?: (player: TeamPerson) => void;
  /** What brings people into the team. */
  children: ReactNode;
}

export function PlayerList({ roster, onMenu, children }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const view = useListView({ search: '' });
  const { search } = view.asked;
  const players = roster.data ?? [];
  const count = players.length;
  const found = useMatches(players, search, ({ name }) => name);
  return (
    <>
      <ListTools
        search={{
          placeholder: t('sports.teamDetail.searchPlayers'),
          value: search,
          onChange: (text) => view.narrow({ search: text }),
        }}
      >
        {children}
      </ListTools>
      <PagedList
        compact
        list={useLocalPages(found, roster, view, ROSTER_PAGE_SIZE)}
        title={count > 0 ? t('sports.teamDetail.rosterCount', { count }) : t('sports.teamDetail.roster')}
        loadingLabel={t('athletes.loadingPlayers')}
        errorTitle={t('athletes.loadPlayersError')}
        empty={
          <EmptyState
            compact
            icon="person_search"
            title={t(count === 0 ? 'sports.teamDetail.noPlayers' : 'sports.teamDetail.noPlayersMatch')}
          />
        }
      >
        {(player) => (
          <PersonCard
            p={player}
            onOpen={wayTo('/player-detail', player)}
            onMenu={onMenu && !player.noId ? () => onMenu(player) : undefined}
          />
        )}
      </PagedList>
    </>
  );
}
