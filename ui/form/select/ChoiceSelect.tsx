import type { ComponentProps } from 'react';

import { FormSelect } from './FormSelect';
import { useNameless } from './MissingOptions';
import { optionLabels } from './optionLabels';
import { SearchSelect } from './SearchSelect';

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
  /** Offers a search. */
  long?: boolean;
  /** Empty until one is chosen. */
  value: Id | '';
  onChange: (id: Id) => void;
  /** The name of a stored value that is no choice any more. */
  storedName?: string;
  /** A stored name that no choice bears. It shows until one is chosen. */
  unlisted?: string;
}

/** One record out of a list. */
export function ChoiceSelect<Id extends string>({
  choices,
  value,
  onChange,
  storedName,
  unlisted = '',
  long = false,
  ...field
}: Props<Id>) {
  const nameless = useNameless(field.query);
  const Select = long ? SearchSelect : FormSelect;
  const { labels, labelOf, recordOf } = optionLabels(choices, (choice) => choice);
  return (
    <Select
      {...field}
      options={labels}
      value={value === '' ? unlisted : (labelOf(value) ?? storedName ?? nameless ?? null)}
      onChange={(label) => {
        const choice = recordOf(label);
        // A tap on the chosen sport mustn't empty the teams that belong to it.
        if (choice && choice.id !== value) onChange(choice.id);
      }}
    />
  );
}
