/*
 * Puts filter fields in a card under a heading that may also fold them away. Whether it is open is
 * up to the caller: a tap on the heading just calls onToggle, and the new state comes back as a
 * prop.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, IconChip, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  hint?: string;
  /**
   * Left out, the panel is open, which suits one that can't be folded.
   */
  open?: boolean;
  /** Lets the panel be folded. */
  onToggle?: () => void;
  children: ReactNode;
}

/**
 * Folding unmounts the children, so any state they keep themselves is lost; choices that must
 * survive belong to the caller.
 */
export function FilterPanel({ hint, open = true, onToggle, children }: Props) {
  const { t } = useTranslation();
  // Shared by both forms of the panel. The title is a header just where nothing can be pressed, as
  // otherwise the whole head is announced as one button.
  const head = (
    <View style={styles.head}>
      <IconChip name="filter_list" background={colors.tintNavy} color={colors.brandInk} />
      <View style={styles.words}>
        <Text weight="extrabold" accessibilityRole={onToggle ? undefined : 'header'}>
          {t('attendanceTabs.filters')}
        </Text>
        {!!hint && (
          <Text size="small" color={colors.muted}>
            {hint}
          </Text>
        )}
      </View>
      {onToggle && <Icon name={open ? 'expand_less' : 'expand_more'} size={22} color={colors.mutedAlt} />}
    </View>
  );
  return (
    <Card>
      {onToggle ? (
        <Pressable
          onPress={onToggle}
          accessibilityRole="button"
          accessibilityLabel={[t('attendanceTabs.filters'), hint].filter(Boolean).join(', ')}
          aria-expanded={open}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {head}
        </Pressable>
      ) : (
        head
      )}
      {open && children}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  words: { flex: 1, gap: 2 },
  pressed: { opacity: 0.7 },
}));
