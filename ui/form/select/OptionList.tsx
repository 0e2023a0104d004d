import type { FlashListRef } from '@shopify/flash-list';
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ROW_HEIGHT } from './OptionRow';

interface Props<T> {
  options: readonly T[];
  /** Where the list begins when it opens. */
  selected?: number;
  /** What the options were found by: a new search begins at their top. */
  search?: string;
  maxHeight?: number;
  /** Hears which option stands at the top. */
  onView?: (first: number) => void;
  children: (option: T, last: boolean) => ReactElement;
}

/** Up to here every row is drawn; a longer list draws only what is seen. */
const SHORT = 40;
/** Whoever sees half a row knows that there are more. */
const LIST_HEIGHT = 5.5 * ROW_HEIGHT;

/** How many rows can be seen at once. */
export const IN_VIEW = 7;

const telling =
  (count: number, onView: (first: number) => void) =>
  ({ nativeEvent: { contentOffset, contentSize } }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onView(Math.max(Math.floor((contentOffset.y / contentSize.height) * count), 0));

/** The scrolling rows of a panel. */
export function OptionList<T>(props: Props<T>) {
  return props.options.length > SHORT ? <LongList {...props} /> : <ShortList {...props} />;
}

function ShortList<T>({
  options,
  selected = 0,
  search,
  maxHeight = LIST_HEIGHT,
  onView,
  children,
}: Props<T>) {
  const list = useRef<ScrollView>(null);
  const begun = useRef(false);
  // Its room changes with the field, which grows and shrinks with what is chosen.
  const begin = () => {
    if (!begun.current) list.current?.scrollTo({ y: (selected - 2) * ROW_HEIGHT, animated: false });
    begun.current = true;
  };
  useEffect(() => {
    if (search) list.current?.scrollTo({ y: 0, animated: false });
  }, [search]);
  return (
    <ScrollView
      ref={list}
      style={[styles.short, { maxHeight }]}
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      onLayout={begin}
      onScroll={onView && telling(options.length, onView)}
      scrollEventThrottle={100}
    >
      {options.map((option, index) => (
        <View key={index}>{children(option, index === options.length - 1)}</View>
      ))}
    </ScrollView>
  );
}

/** Virtualised: only the options in view are drawn. */
function LongList<T>({ options, selected = 0, search, maxHeight = LIST_HEIGHT, onView, children }: Props<T>) {
  const list = useRef<FlashListRef<T>>(null);
  useEffect(() => {
    if (search) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);
  return (
    <View style={[styles.long, { height: maxHeight }]}>
      <FlashList
        ref={list}
        data={options}
        renderItem={({ item, index }) => children(item, index === options.length - 1)}
        initialScrollIndex={Math.max(selected - 2, 0)}
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        onScroll={onView && telling(options.length, onView)}
        scrollEventThrottle={100}
      />
    </View>
  );
}

const styles = StyleSheet.create({ short: { flexGrow: 0 }, long: { flexShrink: 1 } });
