import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { FieldsParted } from '@/ui/form/field/FieldLabel';

import { Card } from './Card';
import { IconChip } from './IconChip';

interface Props {
  title?: string;
  hint?: string;
  children: ReactNode;
}

/** Choices that stay in view; those that fold away are a `FilterCard`. */
export const FilterPanel = ({ title, hint, children }: Props) => (
  <Card padding={14} style={styles.panel}>
    {title && (
      <View style={styles.head}>
        <IconChip
          name="filter_list"
          size={30}
          rounded={9}
          background={colors.tintNavy}
          color={colors.brandInk}
        />
        <View style={styles.words}>
          <Text size="small" weight="extrabold" accessibilityRole="header">
            {title}
          </Text>
          {hint && (
            <Text size="small" color={colors.muted}>
              {hint}
            </Text>
          )}
        </View>
      </View>
    )}
    <FieldsParted value={true}>{children}</FieldsParted>
  </Card>
);

const styles = themedStyleSheet(() => ({
  panel: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
}));
