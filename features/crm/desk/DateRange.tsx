import { DATA_START_ISO } from '@/core/dates/dateValues';
import { DateField, FieldPair, FilterPanel } from '@/shell/uiKit';

type Range = Record<'from_date' | 'to_date', string>;

interface Props {
  fromLabel: string;
  toLabel: string;
  range: Range;
  onChange: (changes: Partial<Range>) => void;
}

/** Narrows a list to the records of some days; either end may stay open. */
export function DateRange({ fromLabel, toLabel, range, onChange }: Props) {
  const { from_date, to_date } = range;
  return (
    <FilterPanel>
      <FieldPair>
        <DateField
          required={false}
          label={fromLabel}
          minDate={DATA_START_ISO}
          value={from_date}
          onChange={(date) => onChange({ from_date: date, ...(to_date < date && { to_date: '' }) })}
        />
        <DateField
          required={false}
          label={toLabel}
          minDate={from_date || DATA_START_ISO}
          value={to_date}
          onChange={(date) => onChange({ to_date: date })}
        />
      </FieldPair>
    </FilterPanel>
  );
}
