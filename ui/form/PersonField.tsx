import { useState } from 'react';
import type { ComponentProps } from 'react';

import { ErrorState } from '@/ui/state/ErrorState';

import type { NamedOption } from './options';
import { SearchPicker } from './SearchPicker';

interface Props extends Omit<
  ComponentProps<typeof SearchPicker<NamedOption<string>>>,
  'open' | 'onOpenChange' | 'valueName' | 'selectedId' | 'selectedIds' | 'onPick' | 'loading'
> {
  /** Who is chosen; several where the field is `multiple`. */
  value: NamedOption<string> | readonly NamedOption<string>[] | null;
  onChange: (person: NamedOption<string>) => void;
  /** Where the people come from. */
  query: { isFetching: boolean; isLoadingError: boolean; error: unknown; refetch: () => unknown };
}

/** Somebody to choose out of many, by typing. */
export function PersonField({ value, onChange, query, ...picker }: Props) {
  const [open, setOpen] = useState(false);
  const chosen = [value ?? []].flat();
  return (
    <>
      <SearchPicker
        {...picker}
        open={open}
        onOpenChange={setOpen}
        valueName={chosen.map(({ name }) => name).join(', ')}
        selectedId={chosen[0]?.id}
        selectedIds={chosen.map(({ id }) => id)}
        loading={query.isFetching}
        onPick={onChange}
      />
      {query.isLoadingError && <ErrorState compact error={query.error} onRetry={query.refetch} />}
    </>
  );
}
