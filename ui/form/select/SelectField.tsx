import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { FormField } from '../field/FormField';
import { DropdownAnchor } from './DropdownAnchor';
import { MissingOptions, optionsState } from './MissingOptions';
import { SelectTrigger } from './SelectTrigger';

interface Props {
  label: string;
  required: boolean;
  showLabel?: boolean;
  hint?: string;
  error?: string;
  open: boolean;
  onOpenChange: (open: boolean) => void;
  searchable?: boolean;
  /** Of the control and its panel. */
  style?: StyleProp<ViewStyle>;
  /** Null until something is chosen. */
  value: string | null;
  placeholder: string;
  /** Drawn in place of the value. */
  face?: ReactNode;
  count?: number;
  disabled?: boolean;
  /** Where the options come from. The panel tells when they are still coming, and offers to try again. */
  query?: QueryState;
  /** There are no options. */
  none?: boolean;
  /** What the panel shows. */
  children: ReactNode;
}

/** What all selects are made of: a label, a closed face, and a panel at it. */
export function SelectField({
  label,
  required,
  showLabel = true,
  hint,
  error,
  onOpenChange,
  searchable,
  style,
  face,
  query,
  none = false,
  children,
  ...trigger
}: Props) {
  const open = trigger.open && !trigger.disabled;
  const { t } = useTranslation();
  const state = optionsState(query);
  const failure = state === 'failed' && !trigger.disabled ? t('errors.loadFailedTitle') : undefined;
  // Without options a field that must be filled in keeps the form from being saved.
  const fault = error || (required && failure) || undefined;
  return (
    <FormField label={showLabel ? label : undefined} required={required} hint={failure ?? hint} error={fault}>
      {({ words }) => (
        <DropdownAnchor
          open={open}
          searchable={searchable}
          onRequestClose={() => onOpenChange(false)}
          style={style}
          trigger={
            <SelectTrigger
              {...trigger}
              open={open}
              onPress={() => onOpenChange(!open)}
              accessibilityLabel={label}
              invalid={!!fault}
              busy={state === 'coming' && !trigger.disabled}
              words={words}
            >
              {face}
            </SelectTrigger>
          }
        >
          {/* A part of them may have been read. */}
          {(state === 'there' || (state === 'failed' && !none)) && children}
          <MissingOptions query={query} />
        </DropdownAnchor>
      )}
    </FormField>
  );
}
