import type { ViewProps } from 'react-native';
import { View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';

interface Props extends ViewProps {
  lifted?: boolean;
  bordered?: boolean;
  padding?: number;
}

export function Card({ lifted = false, bordered = true, padding = 16, style, ...rest }: Props) {
  return (
    <View
      {...rest}
      style={[styles.card, lifted && styles.lifted, bordered && styles.bordered, { padding }, style]}
    />
  );
}

const styles = themedStyleSheet((colors, shadows) => ({
  card: { backgroundColor: colors.surface, borderRadius: radius.xxl, ...shadows.card },
  lifted: shadows.lifted,
  bordered: { borderWidth: 1, borderColor: colors.borderSoft },
}));
