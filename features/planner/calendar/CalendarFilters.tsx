import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FilterPicker, optionLabels } from '@/shell/uiKit';
import type { QueryState } from '@/shell/uiKit';

import { useGetAllCoachesLookup } from '../hooks';
import type { CalendarFilter } from './choice';

interface Props {
  choice: CalendarFilter;
  onChange: (choice: CalendarFilter) => void;
  /** Those of the events that there are. */
  sports: readonly string[];
  /** How the events were read. */
  query: QueryState;
}

export function CalendarFilters({ choice, onChange, sports, query }: Props) {
  const { t } = useTranslation();
  const coaches = useGetAllCoachesLookup();
  // The chosen sport stays to be seen in a month without it.
  const names = new Set([...sports, choice.sport ?? ''].filter(Boolean));
  return (
    <View style={styles.filters}>
      <FilterPicker
        boxed
        label={t('planner.coach')}
        allLabel={t('planner.allCoaches')}
        value={choice.coachId}
        options={optionLabels(coaches.data ?? [], (coach) => coach).options.map(({ id, name }) => ({
          id,
          label: name,
        }))}
        query={coaches}
        onChange={(coachId) => onChange({ ...choice, coachId })}
      />
      <FilterPicker
        boxed
        label={t('planner.sportsLabel')}
        allLabel={t('planner.allSports')}
        value={choice.sport}
        options={[...names].map((name) => ({ id: name, label: name }))}
        query={query}
        onChange={(sport) => onChange({ ...choice, sport })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ filters: { flexDirection: 'row', gap: 10 } });
