/*
 * Lets somebody pick one text, with the parent holding the value and only the open state kept
 * here. Value and options meet by their text alone. A value that isn't among the options therefore
 * still shows in the field, while no row is marked.
 */
import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { OptionList } from './OptionList';
import { OptionEmpty, OptionRow } from './OptionRow';
import { SelectField } from './SelectField';

interface Props {
  label: string;
  /**
   * Null and an empty text both mean that nothing is chosen.
   */
  value: string | null;
  onChange: (value: string) => void;
  /**
   * Should differ from each other: equal texts would all be marked, and onChange couldn't tell
   * which was tapped.
   */
  options: readonly string[];
  placeholder?: string;
  /**
   * True when left out, unlike in the multi-selects.
   */
  required?: boolean;
  disabled?: boolean;
  hint?: string;
  emptyLabel?: string;
  /** Where the options come from. */
  query?: QueryState;
}

/** One text out of a short list. */
export function FormSelect({
  label,
  value,
  onChange,
  options,
  required = true,
  disabled = false,
  ...field
}: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  return (
    <SelectField
      label={label}
      required={required}
      open={open}
      onOpenChange={setOpen}
      value={value || null}
      placeholder={field.placeholder ?? t('form.selectOption')}
      disabled={disabled}
      hint={field.hint}
      query={field.query}
      none={options.length === 0}
    >
      {options.length === 0 ? (
        <OptionEmpty>{field.emptyLabel ?? t('form.noOptions')}</OptionEmpty>
      ) : (
        <OptionList options={options} selected={options.indexOf(value ?? '')}>
          {(option, last) => (
            <OptionRow
              label={option}
              selected={option === value}
              last={last}
              onPress={() => {
                // A tap on the chosen option closes and reports as well; whoever minds compares
                // first, as ChoiceSelect does.
                setOpen(false);
                onChange(option);
              }}
            />
          )}
        </OptionList>
      )}
    </SelectField>
  );
}
