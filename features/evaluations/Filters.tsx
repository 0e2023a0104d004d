import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FilterCard, FilterPicker } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

interface FiltersProps<Choice extends object> {
  choice: Choice;
  /** What the list opens with. Only what differs from it is counted. */
  usual: Choice;
  onChange: (choice: Choice) => void;
  /** Filters that needn't be unfolded. */
  beside?: ReactNode;
  children: ReactNode;
}

/** The folded filters of a list. */
export function Filters<Choice extends object>({
  choice,
  usual,
  onChange,
  beside,
  children,
}: FiltersProps<Choice>) {
  const { t } = useTranslation();
  const names = Object.keys({ ...usual, ...choice }) as (keyof Choice)[];
  return (
    <FilterCard
      title={t('coachEvaluations.filters.title')}
      count={names.filter((name) => choice[name] !== usual[name]).length}
      onClear={() => onChange(usual)}
      beside={beside}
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

const styles = themedStyleSheet(() => ({
  pickers: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
}));
