import type { ComponentProps, ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, endless, ListTools, PagedList } from '@/shell/uiKit';

import { chosenIn, isNarrowed, teamsIn } from './choice';
import type { KeptChoice } from './choice';
import { useMedicalReports } from './hooks';
import { InjuryFilters } from './InjuryFilters';
import type { MedicalReportRow } from './records/player';
import { ReportCard } from './ReportCard';
import { useReadToEnd } from './useReadToEnd';

interface Props {
  kept: KeptChoice;
  onOpen: (player: MedicalReportRow) => void;
  action: ComponentProps<typeof ListTools>['action'];
  /** Beside the filters: what can be done with the list as a whole. */
  aside: ReactNode;
  /** The report on the whole club. Whoever looks for a player wants to see whom they find. */
  children: ReactNode;
}

/** The players with what they have been through. */
export function PlayerReports({ kept, onOpen, action, aside, children }: Props) {
  const { t } = useTranslation();
  const { choice, choose } = kept;
  const query = useMedicalReports({ search: choice.search.trim(), severity: choice.severity });
  // What the server can't filter by is counted only when all have been read.
  const isChosenHere = Boolean(choice.sport || choice.team || choice.state);
  useReadToEnd(query, isChosenHere);
  const list = endless(query);
  const rows = chosenIn(list.rows, choice).filter(
    ({ hasOpenInjury }) => choice.state === '' || hasOpenInjury === (choice.state === 'open'),
  );
  const count = isChosenHere ? rows.length : list.total;
  return (
    <>
      <ListTools
        search={{
          placeholder: t('medical.searchPlayersByName'),
          value: choice.search,
          onChange: (search) => choose({ ...choice, search }),
        }}
        action={action}
      >
        <InjuryFilters
          {...kept}
          beside={aside}
          list={query}
          teams={teamsIn(list.rows, choice.sport)}
          state={{
            label: t('medical.filter.recovery'),
            allLabel: t('medical.allRecovery'),
            options: [
              { id: 'open', label: t('medical.filter.unrecovered') },
              { id: 'done', label: t('medical.filter.recovered') },
            ],
          }}
        />
      </ListTools>
      {!isNarrowed(choice) && children}
      <PagedList
        title={count === undefined ? undefined : t('medical.playerReports', { count })}
        list={{ ...list, rows }}
        loadingLabel={t('common.loading')}
        errorTitle={t('medical.empty.loadReportsFailed')}
        empty={
          <EmptyState
            icon="healing"
            title={t('medical.empty.noRecords')}
            hint={t(isNarrowed(choice) ? 'medical.empty.noPlayersMatch' : 'medical.empty.noRecordsYet')}
          />
        }
      >
        {(player) => <ReportCard player={player} onOpen={onOpen} />}
      </PagedList>
    </>
  );
}
