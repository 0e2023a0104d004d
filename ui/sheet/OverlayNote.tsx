import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

/** A line that explains, in a soft box. */
export function OverlayNote({ icon, children }: { icon?: IconName; children: ReactNode }) {
  return (
    <View style={styles.box}>
      {icon ? <Icon name={icon} size={16} color={colors.mutedAlt} /> : null}
      <Text size="small" color={colors.muted} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  box: {
    flexDirection: 'row',
    gap: 9,
    marginTop: 12,
    padding: 12,
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
  text: { flex: 1, lineHeight: 17 },
}));
