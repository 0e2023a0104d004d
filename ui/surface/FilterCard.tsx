import type { ReactNode } from 'react';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { FilterLine } from '@/ui/module/FilterLine';
import { InSight } from '@/ui/screen/InSight';

import { Card } from './Card';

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
  const ink = isSet ? colors.accentInk : colors.inkSoft;
  return (
    <>
      <FilterLine>
        <Pressable
          onPress={() => (onToggle ?? setOwn)(!open)}
          accessibilityRole="button"
          aria-expanded={open}
          {...hint(toggleA11yLabel)}
          style={({ pressed }) => [styles.button, isSet && styles.set, pressed && styles.pressed]}
        >
          <Icon name="filter_list" size={18} color={ink} />
          <Text weight="bold" size="small" color={ink}>
            {title}
          </Text>
          {isSet && (
            <View style={styles.badge}>
              <Text weight="extrabold" size="micro" color={colors.onBrand}>
                {count}
              </Text>
            </View>
          )}
          <Icon name={open ? 'expand_less' : 'expand_more'} size={18} color={ink} />
        </Pressable>
        {beside}
      </FilterLine>
      {open && (
        <InSight>
          <Card padding={14} style={styles.panel}>
            {children}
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

const styles = themedStyleSheet((palette) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 44,
    paddingHorizontal: 13,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  set: { borderColor: palette.gold, backgroundColor: palette.tintGold },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.navy,
  },
  // The labels of its fields bring room of their own.
  panel: { gap: 12, paddingTop: 4 },
  clear: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5, minHeight: 44 },
  pressed: { opacity: 0.7 },
}));
