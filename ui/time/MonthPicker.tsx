/*
 * A compact button that opens a list of months, each with its year, and reports the one that is
 * tapped. Only whether the list is open is kept here; the chosen month belongs to the owner. The
 * list is shared by all pickers, and the current value is looked up in it to mark its row.
 */
import { use, useState } from 'react';
import { Pressable } from 'react-native';

import { filterYears } from '@/core/dates/dateValues';
import { MONTH_KEYS, monthKey } from '@/core/dates/months';
import type { MonthOfYear } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { DropdownAnchor } from '@/ui/form/select/DropdownAnchor';
import { OptionList } from '@/ui/form/select/OptionList';
import { OptionRow } from '@/ui/form/select/OptionRow';
import { InFilterLine } from '@/ui/module/FilterLine';

interface Props {
  value: MonthOfYear;
  onChange: (value: MonthOfYear) => void;
}

/**
 * Built once, when the module loads, with the months of one year following those of another in the
 * order of `filterYears`. The years come as text and are made numbers here so that they can equal
 * `value.year`; index 0 becomes month 1.
 */
const MONTHS = filterYears().flatMap((year) =>
  MONTH_KEYS.map((key, index) => ({ key, month: index + 1, year: Number(year) })),
);

/** A month with its year in one small control, where the line has more to hold. */
export function MonthPicker({ value, onChange }: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  // Inside a filter line the button takes the pill shape, with a minimum height of 44 instead of
  // 48.
  const isInLine = use(InFilterLine);
  // Compares the fields, because `value` is a different object from the list's entry. A month
  // outside the list gives -1: `MONTHS[-1]` is undefined and no row is marked, yet the button
  // still names the month, as it reads `value` itself.
  const place = MONTHS.findIndex(({ month, year }) => month === value.month && year === value.year);
  // One key serves two texts: the `dashboard.month` one on the button, and the `dates.months` one
  // for screen readers, which the rows use too.
  const key = monthKey(value.month);
  const trigger = (
    <Pressable
      onPress={() => setOpen(!open)}
      accessibilityRole="button"
      accessibilityLabel={`${t(`dates.months.${key}`)} ${value.year}`}
      aria-expanded={open}
      style={({ pressed }) => [
        styles.control,
        isInLine && styles.pill,
        open && styles.open,
        pressed && styles.pressed,
      ]}
    >
      <Text size="small" weight="extrabold">
        {`${t(`dashboard.month.${key}`)} ${value.year}`}
      </Text>
      <Icon name={open ? 'expand_less' : 'expand_more'} size={18} color={colors.mutedAlt} />
    </Pressable>
  );
  return (
    <DropdownAnchor open={open} onRequestClose={() => setOpen(false)} trigger={trigger}>
      <OptionList options={MONTHS} selected={place}>
        {(one, last) => (
          <OptionRow
            label={`${t(`dates.months.${one.key}`)} ${one.year}`}
            selected={one === MONTHS[place]}
            last={last}
            onPress={() => {
              setOpen(false);
              // Copies only month and year, so the list's `key` doesn't end up in the owner's
              // value.
              onChange({ month: one.month, year: one.year });
            }}
          />
        )}
      </OptionList>
    </DropdownAnchor>
  );
}

const styles = themedStyleSheet((palette) => ({
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 48,
    paddingStart: 12,
    paddingEnd: 7,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  pill: { minHeight: 44, borderRadius: radius.pill },
  open: { borderColor: palette.brandInk },
  pressed: { opacity: 0.72 },
}));
