/*
 * Draws a field for a time of day that is chosen in a modal. PickedField holds whether the modal
 * is open and passes that in with `close`; the time itself stays with the owner. `after` works
 * twice: it narrows the times on offer, and it marks a value that is already too early.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { TimeOfDay } from '@/core/dates/timeValues';
import { formatTime12, isValidTime } from '@/core/dates/timeValues';
import { useTranslation } from '@/i18n/useTranslation';
import { timesAfter } from '@/ui/time/timeChoice';
import { TimePickerModal } from '@/ui/time/TimePickerModal';

import { PickedField } from './PickedField';

interface Props {
  label?: string;
  value: TimeOfDay;
  onChange: (value: TimeOfDay) => void;
  placeholder?: string;
  required?: boolean;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  error?: string;
  allowedTimes?: readonly TimeOfDay[];
  /** The time that this one must follow: only later ones are offered. */
  after?: TimeOfDay;
  hint?: string;
}

export function FormTimeField({
  value,
  onChange,
  required = true,
  compact = false,
  accessibilityLabel,
  error,
  allowedTimes,
  after,
  ...field
}: Props) {
  const { t } = useTranslation();
  const placeholder = field.placeholder ?? t('time.placeholder');
  // Checks the value that is there, which may have become wrong because `after` moved. The form of
  // the time is tested first, so only a valid one is compared. An empty value is no fault here,
  // and one equal to `after` is, because of `<=`. The owner's `error` goes before the result.
  const fault = () => {
    if (value && !isValidTime(value)) return t('common.timeInvalid');
    return value && after && value <= after
      ? t('form.chooseLater', { time: formatTime12(after) })
      : undefined;
  };
  return (
    <PickedField
      {...field}
      required={required}
      compact={compact}
      icon="schedule"
      value={formatTime12(value)}
      placeholder={placeholder}
      accessibilityLabel={accessibilityLabel ?? field.label ?? placeholder}
      spoken={value ? formatTime12(value) : t('time.noTime')}
      error={error || fault()}
    >
      {(open, close) => (
        <TimePickerModal
          visible={open}
          value={value}
          title={field.label ?? accessibilityLabel ?? placeholder}
          allowedTimes={after ? timesAfter(after, allowedTimes) : allowedTimes}
          onClose={close}
          onSelect={(time) => {
            // The modal is closed from here, once the owner has the time.
            onChange(time);
            close();
          }}
        />
      )}
    </PickedField>
  );
}
