import type { QueryState } from '@/ui/state/QueryBoundary';

import { FormMultiSelect } from './FormMultiSelect';
import { useNameless } from './MissingOptions';
import { optionLabels } from './optionLabels';
import { useGone } from './useGone';

interface Choice {
  id: string;
  name: string;
}

interface Props<Row extends Choice> {
  label: string;
  placeholder: string;
  emptyLabel?: string;
  required?: boolean;
  disabled?: boolean;
  error?: string;
  /** Offers a search and a tick for all. */
  long?: boolean;
  records: readonly Row[];
  /** Where the records come from. */
  query?: QueryState;
  /** What tells a record from its namesakes. */
  detailOf?: (record: Row) => string;
  chosen: readonly string[];
  /** What the record says of those that it holds: they may have left the list since. */
  stored?: readonly Choice[];
  onChange: (chosen: (Row | Choice)[]) => void;
}

/** Several records out of a list, chosen by name and known by id. */
export function RecordsSelect<Row extends Choice>({
  records,
  detailOf,
  chosen,
  stored,
  onChange,
  long,
  ...field
}: Props<Row>) {
  const nameless = useNameless(field.query);
  const gone = useGone({
    offered: records,
    query: field.query,
    chosen,
    stored,
    keep: (ids) => onChange(ids.flatMap((id) => records.find((record) => record.id === id) ?? [])),
  });
  const choices = optionLabels<Row | Choice, string>([...records, ...gone], (record) => ({
    id: record.id,
    name: record.name,
    // Whoever has gone is known by name alone.
    detail: detailOf?.(record as Row),
  }));
  return (
    <FormMultiSelect
      {...field}
      selectAll={long}
      searchable={long}
      options={choices.labels}
      values={[...new Set(chosen.flatMap((id) => choices.labelOf(id) ?? nameless ?? []))]}
      onChange={(labels) => onChange(labels.flatMap((label) => choices.recordOf(label) ?? []))}
    />
  );
}
