import type { ComponentProps } from 'react';

import { ChoiceSelect } from './ChoiceSelect';

interface Props<Id extends string> extends Pick<
  ComponentProps<typeof ChoiceSelect<Id>>,
  'label' | 'choices' | 'query'
> {
  /** The first choice, which takes the filter away. */
  allLabel: string;
  /** Undefined for all. */
  value: Id | undefined;
  onChange: (value: Id | undefined) => void;
}

/** One filter of a `FilterPanel`, its name above it. Two that share a row stand in a `FieldPair`. */
export const FilterSelect = <Id extends string>({
  allLabel,
  choices,
  value = '' as Id,
  onChange,
  ...field
}: Props<Id>) => (
  <ChoiceSelect<Id | ''>
    {...field}
    required={false}
    placeholder={allLabel}
    choices={[{ id: '', name: allLabel }, ...choices]}
    value={value}
    // Chosen, though it has left the list since: it filters all the same.
    storedName="—"
    onChange={(id) => onChange(id || undefined)}
  />
);
