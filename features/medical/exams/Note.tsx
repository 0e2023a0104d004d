import { Text } from '@/shell/uiKit';
import { colors } from '@/theme';

/** Under a heading or a field: what it counts, or how far it reaches. */
export const Note = ({ children }: { children: string }) => (
  <Text size="caption" color={colors.muted}>
    {children}
  </Text>
);
