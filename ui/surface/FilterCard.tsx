import type { ReactNode } from 'react';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet, withAlpha } from '@/theme';

import { Card } from './Card';
import { IconChip } from './IconChip';

interface Props {
  title: string;
  /** How many filters are set. */
  count: number;
  onClear: () => void;
  toggleA11yLabel?: string;
  clearA11yLabel?: string;
  defaultOpen?: boolean;
  children?: ReactNode;
}

/** The folded panel of a list's filters. */
export function FilterCard({
  title,
  count,
  onClear,
  toggleA11yLabel,
  clearA11yLabel,
  defaultOpen = false,
  children,
}: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(defaultOpen);
  return (
    <Card padding={0} style={open && styles.open}>
      <Pressable
        onPress={() => setOpen(!open)}
        accessibilityRole="button"
        aria-expanded={open}
        {...hint(toggleA11yLabel)}
        style={styles.header}
      >
        <IconChip
          name="filter_list"
          size={30}
          rounded={9}
          background={withAlpha(colors.navy, 0.1)}
          color={colors.brandInk}
        />
        <Text weight="extrabold" size="small" style={styles.title}>
          {title}
        </Text>
        {count > 0 && (
          <View style={styles.badge}>
            <Text weight="extrabold" size="micro" color={colors.onBrand}>
              {count}
            </Text>
          </View>
        )}
        <Icon name={open ? 'expand_less' : 'expand_more'} size={20} color={colors.mutedAlt} />
      </Pressable>
      {open && (
        <View style={styles.panel}>
          {children}
          {count > 0 && (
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
  );
}

const styles = themedStyleSheet((palette) => ({
  open: { zIndex: 1000, elevation: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 54,
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  title: { flex: 1 },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.navy,
  },
  panel: { gap: 12, paddingHorizontal: 14, paddingBottom: 14 },
  clear: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5, minHeight: 44 },
  pressed: { opacity: 0.7 },
}));
