import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, endless, ListTools, PagedList, useReadToEnd } from '@/shell/uiKit';

import { chosenIn, isNarrowed, teamsIn } from './choice';
import type { KeptChoice } from './choice';
import { useMedicalReports } from './hooks';
import { InjuryFilters } from './InjuryFilters';
import type { MedicalReportRow } from './records/player';
import { ReportCard } from './ReportCard';

interface Props {
  kept: KeptChoice;
  onOpen: (player: MedicalReportRow) => void;
}

/** The players with what they have been through. */
export function PlayerReports({ kept, onOpen }: Props) {
  const { t } = useTranslation();
  const { choice, choose } = kept;
  const query = useMedicalReports({ search: choice.search.trim(), severity: choice.severity });
  // What the server can't filter by is looked for in the whole list.
  useReadToEnd(query, Boolean(choice.sport || choice.team || choice.state));
  const list = endless(query);
  const rows = chosenIn(list.rows, choice).filter(
    ({ hasOpenInjury }) => choice.state === '' || hasOpenInjury === (choice.state === 'open'),
  );
  return (
    <>
      <ListTools
        search={{
          placeholder: t('medical.searchPlayersByName'),
          value: choice.search,
          onChange: (search) => choose({ ...choice, search }),
        }}
      >
        <InjuryFilters
          {...kept}
          severityFirst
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
      <PagedList
        title={query.data && t('medical.playerReports', { count: rows.length })}
        list={{ ...list, rows }}
        more={{ label: t('medical.loadMore'), accessibilityLabel: t('medical.a11y.loadMorePlayers') }}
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
