import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors } from '@/theme';

export const PageHead = ({ title, hint }: { title: string; hint: string }) => (
  <View style={{ gap: 2 }}>
    <Text accessibilityRole="header" size="heading" weight="extrabold">
      {title}
    </Text>
    <Text size="small" color={colors.muted}>
      {hint}
    </Text>
  </View>
);
