import type { ReactNode } from 'react';
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Platform, ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { UnderHeading } from '@/ui/base/headings';
import { column } from '@/ui/screen/column';

const MARGIN = 16;

interface Props {
  /** What scrolls away with the fields. */
  head: ReactNode;
  children: ReactNode;
}

/** The scrolling fields. When the keyboard takes room from them, the one being filled in scrolls into view. */
export function FormBody({ head, children }: Props) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);

  function revealField() {
    if (Platform.OS === 'web') {
      const field = TextInput.State.currentlyFocusedField() as unknown as HTMLElement | null;
      field?.scrollIntoView({ block: 'nearest' });
      return;
    }
    const field = TextInput.State.currentlyFocusedInput();
    const view = scroller.current?.getNativeScrollRef?.();
    view?.measureInWindow((_x, top, _width, height) => {
      field?.measureInWindow((_fieldX, y, _fieldWidth, fieldHeight) => {
        const hidden = y + fieldHeight + MARGIN - (top + height);
        const roomAbove = y - MARGIN - top;
        if (hidden > 0)
          scroller.current?.scrollTo({ y: offset.current + Math.min(hidden, roomAbove), animated: false });
      });
    });
  }

  return (
    <ScrollView
      ref={scroller}
      style={styles.scroller}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={(event: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = event.nativeEvent.contentOffset.y;
      }}
      onLayout={revealField}
    >
      {head}
      <UnderHeading>
        <View style={styles.fields}>{children}</View>
      </UnderHeading>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 1 },
  fields: { ...column, paddingTop: 6, paddingHorizontal: 20, paddingBottom: 26 },
});
