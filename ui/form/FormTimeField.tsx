import type { StyleProp, ViewStyle } from 'react-native';

import type { TimeOfDay } from '@/core/dates/timeValues';
import { formatTime12, isValidTime } from '@/core/dates/timeValues';
import { useTranslation } from '@/i18n/useTranslation';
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
  ...field
}: Props) {
  const { t } = useTranslation();
  const placeholder = field.placeholder ?? t('time.placeholder');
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
      error={error || (value && !isValidTime(value) ? t('common.timeInvalid') : undefined)}
    >
      {(close) => (
        <TimePickerModal
          visible
          value={value}
          title={field.label ?? accessibilityLabel ?? placeholder}
          allowedTimes={allowedTimes}
          onClose={close}
          onSelect={(time) => {
            onChange(time);
            close();
          }}
        />
      )}
    </PickedField>
  );
}
