import { Text } from '@/shell/uiKit';
import { colors } from '@/theme';

/** How many there are, at the end of a list's heading. */
export const Total = ({ children }: { children: string }) => (
  <Text size="small" weight="bold" color={colors.muted}>
    {children}
  </Text>
);
