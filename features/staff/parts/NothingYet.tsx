import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  title: string;
  hint?: string;
}

/** Stands in a card whose list is empty. */
export const NothingYet = ({ title, hint }: Props) => (
  <View style={{ gap: 2 }}>
    <Text weight="bold">{title}</Text>
    {hint && (
      <Text size="small" color={colors.muted}>
        {hint}
      </Text>
    )}
  </View>
);
