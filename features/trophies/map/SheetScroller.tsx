import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Scroller } from '@/shell/uiKit';

/** What a sheet of the map holds: it leaves some of the map to be seen. */
export const SheetScroller = ({ children }: { children: ReactNode }) => (
  <Scroller
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.scroller}
    contentContainerStyle={styles.content}
  >
    {children}
  </Scroller>
);

const styles = StyleSheet.create({
  // Wide enough for the shadows of its cards.
  scroller: { flexShrink: 1, maxHeight: 500, marginHorizontal: -20 },
  content: { gap: 10, paddingVertical: 12, paddingHorizontal: 20 },
});
