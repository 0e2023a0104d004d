import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/base/Text';
import { colors, radius, themedStyleSheet } from '@/theme';

import { DropdownAnchor } from './DropdownAnchor';
import { DropdownSearch } from './DropdownSearch';
import { FieldLabel } from './FieldLabel';
import { toggled, useMatches } from './matches';
import { OptionList } from './OptionList';
import { OptionEmpty, OptionRow } from './OptionRow';
import type { NamedOption } from './options';
import { SelectAllRow } from './SelectAllRow';
import { SelectTrigger } from './SelectTrigger';

interface Props<Id extends string | number> {
  label: string;
  placeholder: string;
  options: readonly NamedOption<Id>[];
  values: readonly Id[];
  onChange: (values: Id[]) => void;
  loading?: boolean;
  disabled?: boolean;
  disabledHint?: string;
  required?: boolean;
}

/** Several records by their ids. */
export function MultiSelectSearch<Id extends string | number>(props: Props<Id>) {
  const {
    label,
    placeholder,
    values,
    loading = false,
    disabled = false,
    disabledHint,
    required = false,
  } = props;
  const { t } = useTranslation();
  const [opened, setOpened] = useState(false);
  const [search, setSearch] = useState('');
  const open = opened && !disabled;
  const chosen = !disabled && values.length > 0;
  const face = disabled
    ? (disabledHint ?? placeholder)
    : chosen
      ? t('qrcodes.countSelected', { count: values.length })
      : placeholder;

  return (
    <View>
      <FieldLabel required={required}>{label}</FieldLabel>
      <DropdownAnchor
        open={open}
        searchable
        onRequestClose={() => setOpened(false)}
        trigger={
          <SelectTrigger
            value={face}
            placeholder={placeholder}
            open={open}
            onPress={() => setOpened(!opened)}
            accessibilityLabel={label}
            disabled={disabled}
            busy={loading}
          >
            <Text
              weight={chosen ? 'semibold' : 'regular'}
              color={chosen ? colors.ink : colors.faint}
              numberOfLines={1}
              style={styles.face}
            >
              {face}
            </Text>
            {chosen && (
              <Text size={11.5} weight="extrabold" color={colors.onBrand} style={styles.count}>
                {values.length}
              </Text>
            )}
          </SelectTrigger>
        }
      >
        <DropdownSearch
          value={search}
          onChangeText={setSearch}
          autoFocus={false}
          accessibilityLabel={t('qrcodes.searchNamed', { label })}
        />
        {loading ? (
          <ActivityIndicator color={colors.brandInk} style={styles.loading} />
        ) : (
          <Records {...props} search={search} />
        )}
      </DropdownAnchor>
    </View>
  );
}

function Records<Id extends string | number>({
  options,
  values,
  onChange,
  search,
}: Props<Id> & { search: string }) {
  const { t } = useTranslation();
  const matches = useMatches(options, search, (option) => option.name);
  const chosen = new Set(values);
  const allChosen = options.length > 0 && values.length === options.length;
  return (
    <>
      {options.length > 0 && (
        <SelectAllRow
          label={t('qrcodes.selectAll')}
          checked={allChosen}
          onPress={() => onChange(allChosen ? [] : options.map((option) => option.id))}
        />
      )}
      {matches.length === 0 ? (
        <OptionEmpty>{t('qrcodes.noMatches')}</OptionEmpty>
      ) : (
        <OptionList options={matches}>
          {(option, last) => (
            <OptionRow
              mode="checkbox"
              label={option.name}
              selected={chosen.has(option.id)}
              last={last}
              onPress={() => onChange(toggled(values, option.id))}
            />
          )}
        </OptionList>
      )}
    </>
  );
}

const styles = themedStyleSheet((colors) => ({
  face: { flex: 1 },
  count: {
    minWidth: 24,
    paddingVertical: 3,
    paddingHorizontal: 7,
    borderRadius: radius.pill,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: colors.navy,
  },
  loading: { paddingVertical: 18 },
}));
