/*
 * Folds the filters of a list under a head that shows their title and how many are set. Whether it
 * is open is kept here, while the filters and their count belong to the caller. A count above 0
 * brings the badge and, in the open panel, a button that calls onClear; both go once the caller
 * passes 0. The children are mounted only while the panel is open, so state they hold themselves
 * is lost when it folds.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { FieldsParted } from '@/ui/form/field/FieldLabel';
import { InSight } from '@/ui/screen/InSight';

import { Card } from './Card';
import { IconChip } from './IconChip';

interface Props {
  title: string;
  /** How many filters are set. */
  count?: number;
  /**
   * Goes with `count`: the button appears by the count alone.
   */
  onClear?: () => void;
  toggleA11yLabel?: string;
  /**
   * Replaces only what is heard of the button; the text drawn on it stays the same.
   */
  clearA11yLabel?: string;
  /**
   * Read at the first render. A later change neither opens nor folds the panel.
   */
  defaultOpen?: boolean;
  children?: ReactNode;
}

/** The folded panel of a list's filters. */
export function FilterCard({
  title,
  count = 0,
  onClear,
  toggleA11yLabel,
  clearA11yLabel,
  defaultOpen = false,
  children,
}: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(defaultOpen);
  // A boolean, because `count && …` would leave a bare 0 among the children, and React Native
  // takes no number outside a Text.
  const isSet = count > 0;
  return (
    <InSight open={open}>
      <Card padding={0}>
        <Pressable
          onPress={() => setOpen(!open)}
          accessibilityRole="button"
          aria-expanded={open}
          {...hint(toggleA11yLabel)}
          style={styles.head}
        >
          <IconChip
            name="filter_list"
            size={30}
            rounded={9}
            background={colors.tintNavy}
            color={colors.brandInk}
          />
          <Text size="small" weight="extrabold" style={styles.title}>
            {title}
          </Text>
          {isSet && (
            <View style={styles.badge}>
              <Text size="micro" weight="extrabold" color={colors.onBrand}>
                {count}
              </Text>
            </View>
          )}
          <Icon name={open ? 'expand_less' : 'expand_more'} size={20} color={colors.mutedAlt} />
        </Pressable>
        {open && (
          <View style={styles.panel}>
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
          </View>
        )}
      </Card>
    </InSight>
  );
}

/**
 * The card has no padding of its own, so head and panel each bring theirs and the head can be
 * pressed right to the edges. The clear button is 44 high to be easy to hit, though its icon is
 * only 15.
 */
const styles = themedStyleSheet((palette) => ({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 14,
    borderRadius: radius.xxl,
  },
  title: { flex: 1 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: palette.navy,
  },
  panel: { gap: 14, paddingHorizontal: 14, paddingBottom: 14 },
  clear: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5, minHeight: 44 },
  pressed: { opacity: 0.7 },
}));
