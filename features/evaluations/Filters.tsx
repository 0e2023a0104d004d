import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { FilterPanel, FilterSelect, SearchBar } from '@/shell/uiKit';

interface FiltersProps {
  search?: { placeholder: string; value: string; onChangeText: (text: string) => void };
  children: ReactNode;
}

/** What narrows a tab, always in view. */
export function Filters({ search, children }: FiltersProps) {
  const { t } = useTranslation();
  return (
    <FilterPanel title={t('coachEvaluations.filters.title')}>
      {search && <SearchBar {...search} />}
      {children}
    </FilterPanel>
  );
}

interface WordFilterProps<Word extends string> {
  label: string;
  allLabel: string;
  words: readonly Word[];
  labelOf: (word: Word) => string;
  value: Word | undefined;
  onChange: (word: Word | undefined) => void;
}

/** One of a few words that the server knows. */
export const WordFilter = <Word extends string>({ words, labelOf, ...filter }: WordFilterProps<Word>) => (
  <FilterSelect {...filter} choices={words.map((word) => ({ id: word, name: labelOf(word) }))} />
);
