import { filterYears } from '@/core/dates/dateValues';
import { MONTH_KEYS } from '@/core/dates/months';
import { useSportDetails, useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FilterCard } from '@/shell/uiKit';

import { ALL, ALL_MATCHES } from './filter';
import type { MatchChoice } from './filter';
import { MATCH_TYPES } from './records/match';
import { typeWord } from './shared/words';

interface Props {
  value: MatchChoice;
  onChange: (value: MatchChoice) => void;
  /** The calendar has a month of its own. */
  withMonth: boolean;
}

export function MatchFilters(props: Props) {
  const { t } = useTranslation();
  const { sportId, teamId, type, year, month } = props.value;
  const used = [sportId, teamId, type, ...(props.withMonth ? [year, month] : [])];
  return (
    <FilterCard
      title={t('matches.filters')}
      count={used.filter(Boolean).length}
      onClear={() => props.onChange(ALL_MATCHES)}
    >
      <Fields {...props} />
    </FilterCard>
  );
}

/** Their lists are read when the panel is opened. */
function Fields({ value, onChange, withMonth }: Props) {
  const { t } = useTranslation();
  const sportId = value.sportId === ALL ? '' : value.sportId;
  const sports = useSports();
  const teams = useSportDetails(sportId);
  const field = (name: keyof MatchChoice, label: string, all: string) => ({
    label,
    placeholder: all,
    required: false,
    value: String(value[name]),
    // Chosen, though it has left the list since: it filters all the same.
    storedName: '—',
    onChange: (chosen: string) => onChange({ ...value, [name]: chosen }),
  });
  const withAll = <Choice extends { id: string; name: string }>(all: string, choices: readonly Choice[]) => [
    { id: ALL, name: all },
    ...choices,
  ];
  const [allSports, allTeams, allTypes] = [
    t('matches.allSports'),
    t('matches.allTeams'),
    t('matches.allTypes'),
  ];
  return (
    <>
      <ChoiceSelect
        {...field('sportId', t('matches.sport'), allSports)}
        choices={withAll(allSports, (sports.data ?? []).map(sportChoice))}
        query={sports}
        onChange={(chosen) => onChange({ ...value, sportId: chosen, teamId: '' })}
      />
      <ChoiceSelect
        {...field('teamId', t('matches.team'), allTeams)}
        choices={withAll(allTeams, teams.data ?? [])}
        query={teams}
      />
      {withMonth && (
        <FieldPair>
          <ChoiceSelect
            {...field('year', t('matches.year'), t('matches.allYears'))}
            choices={withAll(
              t('matches.allYears'),
              filterYears().map((year) => ({ id: year, name: year })),
            )}
          />
          <ChoiceSelect
            {...field('month', t('matches.month'), t('matches.allMonths'))}
            choices={withAll(
              t('matches.allMonths'),
              MONTH_KEYS.map((key, index) => ({ id: String(index + 1), name: t(`matches.months.${key}`) })),
            )}
          />
        </FieldPair>
      )}
      <ChoiceSelect
        {...field('type', t('matches.matchType'), allTypes)}
        choices={withAll(
          allTypes,
          MATCH_TYPES.map((type) => ({ id: type, name: typeWord(type, t) })),
        )}
      />
    </>
  );
}
