import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';
import { ControlChip } from '@/ui/form/ControlChip';
import { FieldButton } from '@/ui/form/FieldButton';
import { FieldLabel } from '@/ui/form/FieldLabel';

import { DatePickerModal } from './DatePickerModal';
import type { IsoDate } from './dateValues';

export interface DateFieldProps {
  value: IsoDate;
  onChange: (date: IsoDate) => void;
  label?: string;
  /** Only marks the label. */
  required?: boolean;
  placeholder?: string;
  accessibilityLabel?: string;
  minDate?: IsoDate;
  maxDate?: IsoDate;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function DateField({
  value,
  onChange,
  label,
  required = true,
  placeholder,
  accessibilityLabel,
  minDate,
  maxDate,
  compact = false,
  style,
}: DateFieldProps) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const hint = placeholder ?? t('dates.placeholder');
  const field = accessibilityLabel ?? label ?? hint;

  return (
    <View style={style}>
      {label ? <FieldLabel required={required}>{label}</FieldLabel> : null}
      <FieldButton
        accessibilityLabel={t('dates.openCalendar', { field })}
        spoken={value || t('dates.noDate')}
        onPress={() => {
          Keyboard.dismiss();
          setOpen(true);
        }}
        focused={open}
        compact={compact}
        mark={<ControlChip icon="calendar_today" tone="gold" size={compact ? 26 : 30} />}
      >
        <Text
          size={compact ? 13 : 14}
          weight={value ? 'medium' : 'regular'}
          color={value ? colors.ink : colors.faint}
          numberOfLines={1}
          style={styles.value}
        >
          {value || hint}
        </Text>
      </FieldButton>
      {open && (
        <DatePickerModal
          visible
          value={value}
          title={label ?? field}
          minDate={minDate}
          maxDate={maxDate}
          onClose={() => setOpen(false)}
          onSelect={(date) => {
            onChange(date);
            setOpen(false);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ value: { flex: 1 } });
