import type { ReactNode } from 'react';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { FieldsParted } from '@/ui/form/field/FieldLabel';
import { FilterLine } from '@/ui/module/FilterLine';
import { InSight } from '@/ui/screen/InSight';

import { Card } from './Card';
import { Chip } from './Chip';

interface Props {
  title: string;
  /** How many filters are set. */
  count?: number;
  onClear?: () => void;
  toggleA11yLabel?: string;
  clearA11yLabel?: string;
  defaultOpen?: boolean;
  /** For an owner who folds it too. */
  open?: boolean;
  onToggle?: (open: boolean) => void;
  /** What narrows the list without being unfolded: pickers and chips in the same line. */
  beside?: ReactNode;
  children?: ReactNode;
}

/** The filters of a list that need room: folded behind one button of the filter line. */
export function FilterCard({
  title,
  count = 0,
  onClear,
  toggleA11yLabel,
  clearA11yLabel,
  defaultOpen = false,
  open: held,
  onToggle,
  beside,
  children,
}: Props) {
  const { t } = useTranslation();
  const [own, setOwn] = useState(defaultOpen);
  const open = held ?? own;
  const isSet = count > 0;
  return (
    <>
      <FilterLine>
        <Chip
          icon="filter_list"
          label={title}
          chosen={isSet}
          count={isSet ? count : undefined}
          endIcon={open ? 'expand_less' : 'expand_more'}
          onPress={() => (onToggle ?? setOwn)(!open)}
          aria-expanded={open}
          {...hint(toggleA11yLabel)}
        />
        {beside}
      </FilterLine>
      {open && (
        <InSight>
          <Card padding={14} style={styles.panel}>
            <FieldsParted value={true}>{children}</FieldsParted>
            {isSet && (
              <Pressable
                onPress={onClear}
                accessibilityRole="button"
                accessibilityLabel={clearA11yLabel ?? t('common.clear')}
                style={({ pressed }) => [styles.clear, pressed && styles.pressed]}
              >
                <Icon name="close" size={15} color={colors.brandInk} />
                <Text weight="extrabold" size="small" color={colors.brandInk}>
                  {t('common.clear')}
                </Text>
              </Pressable>
            )}
          </Card>
        </InSight>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 14 },
  clear: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5, minHeight: 44 },
  pressed: { opacity: 0.7 },
});
