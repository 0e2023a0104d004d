import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, endless, PagedList, SearchBar, Text } from '@/shell/uiKit';

import { chosenIn, teamsIn } from './choice';
import type { KeptChoice } from './choice';
import { useMedicalReports } from './hooks';
import { InjuryFilters } from './InjuryFilters';
import type { MedicalReportRow } from './records';
import { ReportCard } from './ReportCard';

interface Props {
  kept: KeptChoice;
  onOpen: (player: MedicalReportRow) => void;
}

/** The players with what they have been through. */
export function PlayerReports({ kept, onOpen }: Props) {
  const { t } = useTranslation();
  const { choice, choose } = kept;
  const list = endless(useMedicalReports({ search: choice.search.trim(), severity: choice.severity }));
  const rows = chosenIn(list.rows, choice).filter(
    ({ hasOpenInjury }) => choice.state === '' || hasOpenInjury === (choice.state === 'open'),
  );
  return (
    <>
      <SearchBar
        placeholder={t('medical.searchPlayersByName')}
        value={choice.search}
        onChangeText={(search) => choose({ ...choice, search })}
      />
      <InjuryFilters
        {...kept}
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
      {list.total !== undefined && (
        <Text weight="extrabold" accessibilityRole="header">
          {t('medical.playerReports', { count: rows.length })}
        </Text>
      )}
      <PagedList
        list={{ ...list, rows }}
        loadingLabel={t('common.loading')}
        errorTitle={t('medical.empty.loadReportsFailed')}
        empty={
          <EmptyState
            icon="healing"
            title={t('medical.empty.noRecords')}
            hint={t(choice.search ? 'medical.empty.noPlayersMatch' : 'medical.empty.noRecordsYet')}
          />
        }
      >
        {(player) => <ReportCard player={player} onOpen={onOpen} />}
      </PagedList>
    </>
  );
}
