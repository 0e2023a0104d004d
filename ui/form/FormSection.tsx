import { View } from 'react-native';

import { colors, spacing, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { IconChip } from '@/ui/surface/IconChip';

interface Props {
  icon: IconName;
  title: string;
  subtitle?: string;
}

/** A heading that divides a long form. */
export function FormSection({ icon, title, subtitle }: Props) {
  return (
    <View style={styles.section}>
      <IconChip name={icon} size={30} rounded={9} color={colors.brandInk} background={colors.tintNavy} />
      <View style={styles.words}>
        <Text weight="extrabold" accessibilityRole="header">
          {title}
        </Text>
        {!!subtitle && (
          <Text size="caption" weight="semibold" color={colors.muted}>
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((colors) => ({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: spacing.xl,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSoft,
  },
  words: { flex: 1, gap: 1 },
}));
