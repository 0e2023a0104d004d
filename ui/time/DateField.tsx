/*
 * A form field for one ISO date that opens a calendar to change it. The parent owns the value: it
 * comes in as `value`, and a pick goes out through `onChange` before the calendar closes. The
 * field adds an error of its own when the value lies before `notBefore`, but an error from the
 * parent takes precedence.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { isIsoWithin } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { PickedField } from '@/ui/form/field/PickedField';

import { DatePickerModal } from './DatePickerModal';

export interface DateFieldProps {
  value: IsoDate;
  onChange: (date: IsoDate) => void;
  label?: string;
  required?: boolean;
  placeholder?: string;
  accessibilityLabel?: string;
  minDate?: IsoDate;
  maxDate?: IsoDate;
  /** The day that this one can't lie before: only it and later ones are offered. */
  notBefore?: IsoDate;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  hint?: string;
  error?: string;
}

export function DateField({
  value,
  onChange,
  label,
  required = true,
  accessibilityLabel,
  minDate,
  maxDate,
  notBefore,
  compact = false,
  error,
  ...field
}: DateFieldProps) {
  const { t } = useTranslation();
  // `placeholder` also travels in the spread of `field`; the explicit prop comes after that
  // spread, so this fallback wins.
  const placeholder = field.placeholder ?? t('dates.placeholder');
  const name = accessibilityLabel ?? label ?? placeholder;
  // An empty value is not early, so an untouched field shows no error. The message can appear
  // without a pick, when `notBefore` moves past the value.
  const isEarly = value !== '' && !isIsoWithin(value, notBefore);
  return (
    <PickedField
      {...field}
      label={label}
      required={required}
      compact={compact}
      icon="calendar_today"
      value={value}
      placeholder={placeholder}
      accessibilityLabel={t('dates.openCalendar', { field: name })}
      spoken={value || t('dates.noDate')}
      error={error || (isEarly ? t('form.chooseNotBefore', { date: longDate(notBefore ?? '') }) : undefined)}
    >
      {(open, close) => (
        <DatePickerModal
          visible={open}
          value={value}
          title={label ?? name}
          minDate={notBefore || minDate}
          maxDate={maxDate}
          onClose={close}
          onSelect={(date) => {
            // Clearing takes this path too, with "" as the date.
            onChange(date);
            close();
          }}
        />
      )}
    </PickedField>
  );
}
