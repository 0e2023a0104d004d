import type { ReactNode } from 'react';
import { View } from 'react-native';

import { MONTH_KEYS } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterCard, FilterPicker } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

interface FiltersProps<Choice extends object> {
  choice: Choice;
  /** What the list opens with. Only what differs from it is counted. */
  usual: Choice;
  onChange: (choice: Choice) => void;
  children: ReactNode;
}

/** The folded filters of a list. */
export function Filters<Choice extends object>({ choice, usual, onChange, children }: FiltersProps<Choice>) {
  const { t } = useTranslation();
  const names = Object.keys({ ...usual, ...choice }) as (keyof Choice)[];
  return (
    <FilterCard
      title={t('coachEvaluations.filters.title')}
      count={names.filter((name) => choice[name] !== usual[name]).length}
      onClear={() => onChange(usual)}
    >
      <Pickers>{children}</Pickers>
    </FilterCard>
  );
}

/** Two filters beside each other, and two more below. */
export const Pickers = ({ children }: { children: ReactNode }) => (
  <View style={styles.pickers}>{children}</View>
);

interface WordFilterProps<Word extends string> {
  label: string;
  allLabel: string;
  words: readonly Word[];
  labelOf: (word: Word) => string;
  value: Word | undefined;
  onChange: (word: Word | undefined) => void;
}

/** One of a few words that the server knows. */
export const WordFilter = <Word extends string>({
  words,
  labelOf,
  value,
  onChange,
  ...texts
}: WordFilterProps<Word>) => (
  <FilterPicker
    {...texts}
    options={words.map((word) => ({ id: word, label: labelOf(word) }))}
    value={value ?? null}
    onChange={(word) => onChange(word ?? undefined)}
  />
);

export const thisYear = () => new Date().getFullYear();

/** This year and the four before it. */
export const selectableYears = (now = thisYear()) => [0, 1, 2, 3, 4].map((back) => now - back);

interface YearProps {
  value: number | undefined;
  onChange: (year: number | undefined) => void;
}

export function YearFilter({ value, onChange }: YearProps) {
  const { t } = useTranslation();
  return (
    <FilterPicker
      label={t('coachEvaluations.filters.year')}
      allLabel={t('coachEvaluations.filters.allYears')}
      options={selectableYears().map((year) => ({ id: year, label: String(year) }))}
      value={value ?? null}
      onChange={(year) => onChange(year ?? undefined)}
    />
  );
}

interface MonthProps {
  value: number | undefined;
  onChange: (month: number | undefined) => void;
}

export function MonthFilter({ value, onChange }: MonthProps) {
  const { t } = useTranslation();
  return (
    <FilterPicker
      label={t('coachEvaluations.filters.month')}
      allLabel={t('coachEvaluations.filters.allMonths')}
      options={MONTH_KEYS.map((key, index) => ({ id: index + 1, label: t(`dates.months.${key}`) }))}
      value={value ?? null}
      onChange={(month) => onChange(month ?? undefined)}
    />
  );
}

const styles = themedStyleSheet(() => ({
  pickers: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
}));
