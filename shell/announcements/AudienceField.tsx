import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { FieldLine, FormField } from '@/ui/form/FormField';
import { FormMultiSelect } from '@/ui/form/FormMultiSelect';
import { ErrorState } from '@/ui/state/ErrorState';
import type { QueryState } from '@/ui/state/QueryBoundary';

interface Props extends ComponentProps<typeof FormMultiSelect> {
  /** Where the options come from. */
  read: QueryState;
  hint?: string;
}

/** A list to choose from, or a retry where it couldn't be read. What stands in the other fields stays. */
export function AudienceField({ read, hint, ...field }: Props) {
  if (!read.isError) {
    return (
      <View>
        <FormMultiSelect {...field} required selectAll />
        <FieldLine hint={hint} />
      </View>
    );
  }
  return (
    <FormField label={field.label} required>
      {() => <ErrorState error={read.error} onRetry={read.refetch} compact />}
    </FormField>
  );
}
