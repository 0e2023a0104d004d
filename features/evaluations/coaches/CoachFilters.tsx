import type { ComponentProps } from 'react';

import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FieldPair, FilterSelect } from '@/shell/uiKit';

import { Filters, WordFilter } from '../Filters';
import { MonthFilter, YearFilter } from '../PeriodFilters';
import { SCORE_BANDS } from './scoreBands';
import type { ScoreBand } from './scoreBands';

export interface CoachChoice {
  /** Its id. */
  sport?: string;
  band?: ScoreBand;
  year?: number;
  month?: number;
}

interface Props {
  search: ComponentProps<typeof Filters>['search'];
  choice: CoachChoice;
  onChange: (changes: CoachChoice) => void;
}

export function CoachFilters({ search, choice, onChange: change }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  return (
    <Filters search={search}>
      <FieldPair>
        <YearFilter value={choice.year} onChange={(year) => change({ year })} />
        <MonthFilter value={choice.month} onChange={(month) => change({ year: choice.year, month })} />
      </FieldPair>
      <FieldPair>
        <FilterSelect
          label={t('coachEvaluations.coaches.sport')}
          allLabel={t('coachEvaluations.coaches.allSports')}
          choices={(sports.data ?? []).map(sportChoice)}
          query={sports}
          value={choice.sport}
          onChange={(sport) => change({ sport })}
        />
        <WordFilter
          label={t('coachEvaluations.coaches.band')}
          allLabel={t('coachEvaluations.coaches.allBands')}
          words={Object.keys(SCORE_BANDS) as ScoreBand[]}
          labelOf={(name) => t(`coachEvaluations.coaches.bands.${name}`)}
          value={choice.band}
          onChange={(band) => change({ band })}
        />
      </FieldPair>
    </Filters>
  );
}
