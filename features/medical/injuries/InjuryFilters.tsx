import { View } from 'react-native';

import { useSports } from '@/data/sports/hooks';
import { severityName } from '@/features/medical/shared/injuryTones';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterCard, FilterPicker } from '@/shell/uiKit';
import type { FilterOption, QueryState } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { ALL_INJURIES } from './choice';
import type { KeptChoice } from './choice';
import { useInjuryLookup } from './hooks';

interface Props extends KeptChoice {
  /** Those of the rows that have been read. */
  teams: readonly string[];
  /** The steps of the recovery that the list tells apart. */
  state: { label: string; allLabel: string; options: readonly FilterOption<string>[]; query?: QueryState };
  severityFirst?: boolean;
}

export function InjuryFilters(props: Props) {
  const { t } = useTranslation();
  const { choice, choose } = props;
  const { search, ...filters } = choice;
  return (
    <FilterCard
      title={t('medical.filter.title')}
      count={Object.values(filters).filter(Boolean).length}
      onClear={() => choose({ ...ALL_INJURIES, search })}
    >
      <Pickers {...props} />
    </FilterCard>
  );
}

/** Their lists are read when the panel is opened. */
function Pickers({ choice, choose, teams, state, severityFirst = false }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const severities = useInjuryLookup('injury_severity');
  const picker = (name: 'sport' | 'team' | 'severity' | 'state', more = {}) => ({
    boxed: true,
    value: choice[name] || null,
    onChange: (value: string | null) => choose({ ...choice, ...more, [name]: value ?? '' }),
  });
  const step = <FilterPicker {...picker('state')} {...state} />;
  return (
    <View style={styles.pickers}>
      <FilterPicker
        {...picker('sport', { team: '' })}
        label={t('medical.filter.sports')}
        allLabel={t('medical.allSports')}
        options={byName((sports.data ?? []).map(({ name }) => name))}
        query={sports}
      />
      <FilterPicker
        {...picker('team')}
        label={t('medical.filter.teams')}
        allLabel={t('medical.allTeams')}
        // The chosen one stays to be seen when a search has nobody of it.
        options={byName([...teams, choice.team])}
      />
      {!severityFirst && step}
      <FilterPicker
        {...picker('severity')}
        label={t('medical.filter.severity')}
        allLabel={t('medical.allSeverities')}
        options={byName(
          (severities.data ?? []).map(({ name }) => name),
          (name) => severityName(name, t),
        )}
        query={severities}
      />
      {severityFirst && step}
    </View>
  );
}

/** The filters go by names, so namesakes are one option. */
export const byName = (names: readonly string[], labelOf = (name: string) => name): FilterOption<string>[] =>
  [...new Set(names)].filter(Boolean).map((name) => ({ id: name, label: labelOf(name) }));

const styles = themedStyleSheet(() => ({
  pickers: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
}));
