/*
 * Draws a heading row with an icon in front, the title, and a count at the end if there is one,
 * over a thin line that parts it from what follows.
 */
import { View } from 'react-native';

import { colors, radius, spacing, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Count } from '@/ui/module/SectionHead';
import { IconChip } from '@/ui/surface/IconChip';

/** A heading inside the body of a sheet. */
export function OverlaySection({ icon, title, count }: { icon: IconName; title: string; count?: number }) {
  // The count is compared with undefined, not tested for truth: a count of 0 is still shown.
  return (
    <View style={styles.section}>
      <IconChip
        name={icon}
        size={28}
        rounded={radius.sm}
        color={colors.brandInk}
        background={colors.tintNavy}
      />
      <Text weight="extrabold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {count !== undefined && <Count>{count}</Count>}
    </View>
  );
}

/**
 * The title takes all the room left, which pushes the count to the end.
 */
const styles = themedStyleSheet((palette) => ({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: spacing.xl,
    marginBottom: spacing.xs,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  title: { flex: 1 },
}));
