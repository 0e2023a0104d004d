import type { ComponentProps } from 'react';

import { FormSelect } from './FormSelect';
import { useNameless } from './MissingOptions';
import { optionLabels } from './optionLabels';

interface Choice<Id extends string> {
  id: Id;
  name: string;
  /** Tells namesakes apart. */
  detail?: string;
}

interface Props<Id extends string> extends Omit<
  ComponentProps<typeof FormSelect>,
  'options' | 'value' | 'onChange'
> {
  choices: readonly Choice<Id>[];
  /** Empty until one is chosen. */
  value: Id | '';
  onChange: (id: Id) => void;
  /** The name of a stored value that is no choice any more. */
  storedName?: string;
}

/** One record out of a short list. */
export function ChoiceSelect<Id extends string>({
  choices,
  value,
  onChange,
  storedName,
  ...field
}: Props<Id>) {
  const nameless = useNameless(field.query);
  const { labels, labelOf, recordOf } = optionLabels(choices, (choice) => choice);
  return (
    <FormSelect
      {...field}
      options={labels}
      value={value === '' ? null : (labelOf(value) ?? storedName ?? nameless ?? null)}
      onChange={(label) => {
        const choice = recordOf(label);
        if (choice) onChange(choice.id);
      }}
    />
  );
}
