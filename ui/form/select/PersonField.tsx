import { listed } from '@/i18n/inOneLine';
import { useState } from 'react';
import type { ComponentProps } from 'react';

import type { QueryState } from '@/ui/state/QueryBoundary';

import type { NamedOption } from './options';
import { SearchPicker } from './SearchPicker';

interface Props extends Omit<
  ComponentProps<typeof SearchPicker<NamedOption<string>>>,
  'open' | 'onOpenChange' | 'valueName' | 'selectedId' | 'selectedIds' | 'onPick' | 'query'
> {
  /** Who is chosen; several where the field is `multiple`. */
  value: NamedOption<string> | readonly NamedOption<string>[] | null;
  onChange: (person: NamedOption<string>) => void;
  /** Where the people come from. */
  query: QueryState;
  onOpenChange?: (open: boolean) => void;
}

/** Somebody to choose out of many, by typing. */
export function PersonField({ value, onChange, onOpenChange, ...picker }: Props) {
  const [open, setOpen] = useState(false);
  const chosen = [value ?? []].flat();
  return (
    <SearchPicker
      {...picker}
      open={open}
      onOpenChange={(opens) => {
        setOpen(opens);
        onOpenChange?.(opens);
      }}
      valueName={chosen.length === 1 ? (chosen[0]?.name ?? '') : listed(chosen.map(({ name }) => name))}
      selectedId={chosen[0]?.id}
      selectedIds={chosen.map(({ id }) => id)}
      // What belongs to somebody stays when they are only confirmed; one of several leaves by a second tap.
      onPick={(person) => (picker.multiple || person.id !== chosen[0]?.id) && onChange(person)}
    />
  );
}
