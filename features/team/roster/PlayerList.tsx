import type { UseQueryResult } from '@tanstack/react-query';

import type { TeamPerson } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, PagedList, SearchBar, useLocalPages, useListView, useMatches } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';

import { ROSTER_PAGE_SIZE } from '../constants';
import { PersonCard } from '../parts/PersonCard';

interface Props {
  roster: UseQueryResult<TeamPerson[]>;
  onMenu?: (player: TeamPerson) => void;
}

export function PlayerList({ roster, onMenu }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const view = useListView({ search: '' });
  const { search } = view.asked;
  const players = roster.data ?? [];
  const found = useMatches(players, search, ({ name }) => name);
  return (
    <>
      <SearchBar
        placeholder={t('sports.teamDetail.searchPlayers')}
        value={search}
        onChangeText={(text) => view.narrow({ search: text })}
      />
      <PagedList
        compact
        list={useLocalPages(found, roster, view, ROSTER_PAGE_SIZE)}
        loadingLabel={t('athletes.loadingPlayers')}
        errorTitle={t('athletes.loadPlayersError')}
        empty={
          <EmptyState
            compact
            icon="person_search"
            title={t(
              players.length === 0 ? 'sports.teamDetail.noPlayers' : 'sports.teamDetail.noPlayersMatch',
            )}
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
