import { Text } from '@/shell/uiKit';

/** What a screen's records come to. The title stands above, in the page's frame. */
export const PageHead = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" size="heading" weight="extrabold">
    {children}
  </Text>
);
