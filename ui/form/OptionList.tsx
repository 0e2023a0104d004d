import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DROPDOWN_MAX_HEIGHT } from './placeDropdown';

interface Props<T> {
  options: readonly T[];
  /** Scrolled to when the list opens. */
  selected?: number;
  maxHeight?: number;
  children: (option: T, last: boolean) => ReactElement;
}

/** Up to here every row is drawn; a longer list draws only what is seen. */
const SHORT = 40;
const ROW = 44;

/** The scrolling rows of a panel. */
export function OptionList<T>(props: Props<T>) {
  return props.options.length > SHORT ? <LongList {...props} /> : <ShortList {...props} />;
}

function ShortList<T>({ options, selected = 0, maxHeight = DROPDOWN_MAX_HEIGHT, children }: Props<T>) {
  const scroller = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={scroller}
      style={[styles.short, { maxHeight }]}
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      onLayout={() => scroller.current?.scrollTo({ y: (selected - 2) * ROW, animated: false })}
    >
      {options.map((option, index) => (
        <View key={index}>{children(option, index === options.length - 1)}</View>
      ))}
    </ScrollView>
  );
}

function LongList<T>({ options, selected = 0, maxHeight = DROPDOWN_MAX_HEIGHT, children }: Props<T>) {
  return (
    <View style={[styles.long, { height: maxHeight }]}>
      <FlashList
        data={options}
        renderItem={({ item, index }) => children(item, index === options.length - 1)}
        initialScrollIndex={Math.max(selected - 2, 0)}
        drawDistance={3 * ROW}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
      />
    </View>
  );
}

const styles = StyleSheet.create({ short: { flexGrow: 0 }, long: { flexShrink: 1 } });
