import { useState } from 'react';
import type { ComponentProps } from 'react';

import { ErrorState } from '@/ui/state/ErrorState';

import type { NamedOption } from './options';
import { SearchPicker } from './SearchPicker';

interface Props extends Omit<
  ComponentProps<typeof SearchPicker<NamedOption<string>>>,
  'open' | 'onOpenChange' | 'valueName' | 'selectedId' | 'onPick' | 'loading'
> {
  value: NamedOption<string> | null;
  onChange: (person: NamedOption<string>) => void;
  /** Where the people come from. */
  query: { isFetching: boolean; isLoadingError: boolean; error: unknown; refetch: () => unknown };
}

/** Somebody to choose out of many, by typing. */
export function PersonField({ value, onChange, query, ...picker }: Props) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <SearchPicker
        {...picker}
        open={open}
        onOpenChange={setOpen}
        valueName={value?.name ?? ''}
        selectedId={value?.id}
        loading={query.isFetching}
        onPick={onChange}
      />
      {query.isLoadingError && <ErrorState compact error={query.error} onRetry={query.refetch} />}
    </>
  );
}
