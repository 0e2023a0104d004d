import type { ComponentProps } from 'react';

import { FormField } from '@/ui/form/FormField';
import { FormMultiSelect } from '@/ui/form/FormMultiSelect';
import { ErrorState } from '@/ui/state/ErrorState';
import type { QueryState } from '@/ui/state/QueryBoundary';

interface Props extends ComponentProps<typeof FormMultiSelect> {
  /** Where the options come from. */
  read: QueryState;
}

/** A list to choose from, or a retry where it couldn't be read. What stands in the other fields stays. */
export function AudienceField({ read, ...field }: Props) {
  if (!read.isError) return <FormMultiSelect {...field} required selectAll />;
  return (
    <FormField label={field.label} empty>
      {() => <ErrorState error={read.error} onRetry={read.refetch} compact />}
    </FormField>
  );
}
