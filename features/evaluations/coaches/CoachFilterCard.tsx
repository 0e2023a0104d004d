import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterPicker, optionLabels } from '@/shell/uiKit';

import { Filters, WordFilter } from '../Filters';
import { MonthFilter, YearFilter } from '../PeriodFilters';
import { thisYear } from '../years';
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
  choice: CoachChoice;
  onChange: (choice: CoachChoice) => void;
}

export function CoachFilterCard({ choice, onChange }: Props) {
  const { t } = useTranslation();
  const { band, year, month } = choice;
  return (
    <Filters choice={choice} usual={{ year: thisYear() }} onChange={onChange}>
      <YearFilter value={year} onChange={(one) => onChange({ ...choice, year: one })} />
      <MonthFilter value={month} onChange={(one) => onChange({ ...choice, month: one })} />
      <SportFilter value={choice.sport} onChange={(sport) => onChange({ ...choice, sport })} />
      <WordFilter
        label={t('coachEvaluations.coaches.band')}
        allLabel={t('coachEvaluations.coaches.allBands')}
        words={Object.keys(SCORE_BANDS) as ScoreBand[]}
        labelOf={(name) => t(`coachEvaluations.coaches.bands.${name}`)}
        value={band}
        onChange={(one) => onChange({ ...choice, band: one })}
      />
    </Filters>
  );
}

interface SportFilterProps {
  value: string | undefined;
  onChange: (sport: string | undefined) => void;
}

/** The sports are read when the panel is opened. */
function SportFilter({ value = '', onChange }: SportFilterProps) {
  const { t } = useTranslation();
  const sports = useSports();
  const { options } = optionLabels(sports.data ?? [], sportChoice);
  return (
    <FilterPicker
      label={t('coachEvaluations.coaches.sport')}
      allLabel={t('coachEvaluations.coaches.allSports')}
      options={options.map(({ id, name }) => ({ id, label: name }))}
      query={sports}
      value={value || null}
      onChange={(sport) => onChange(sport ?? undefined)}
    />
  );
}
