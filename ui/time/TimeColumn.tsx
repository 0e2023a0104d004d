/*
 * A labelled, scrolling list of choices in which one is selected. The owner holds the value and
 * gets the key of a tapped cell. Once the content has been measured, the list scrolls a single
 * time to the selected cell; after that its position belongs to the user.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { spoken } from '@/i18n/inOneLine';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { opensDialog } from '@/ui/base/keyboardFocus';
import { Text } from '@/ui/base/Text';

export interface ColumnProps<Key extends string | number> {
  label: string;
  items: { key: Key; label: string }[];
  value: Key;
  onChange: (key: Key) => void;
  /** The keyboard begins in it. */
  first?: boolean;
  flex?: number;
}

/**
 * Used by both the styles and the scroll arithmetic, which stay in step only through these
 * constants: a new cell begins every 44 + 4 = 48.
 */
const CELL = 44;
const GAP = 4;
/** A cell is cut at the footer: there are more. */
const MOST_HEIGHT = 216;

/** One column of a picker. It opens with the selected cell in view. */
export function Column<Key extends string | number>({
  label,
  items,
  value,
  onChange,
  first = false,
  flex = 1,
}: ColumnProps<Key>) {
  const list = useRef<ScrollView>(null);
  // A ref and not state, since setting it needs no new render.
  const placed = useRef(false);

  const showSelected = () => {
    // The content size changes again when the number of items does, for example when another hour
    // offers fewer minutes. Without this check the list would then jump away from where the user
    // had scrolled.
    if (placed.current) return;
    placed.current = true;
    const index = items.findIndex((item) => item.key === value);
    // Leaves two cells visible above the selected one: index 6 scrolls to (6 - 2) × 48 = 192.
    // Indexes 0 and 1, and the -1 of a value that isn't in the list, come out negative and are
    // held at 0.
    list.current?.scrollTo({ y: Math.max(0, (index - 2) * (CELL + GAP)), animated: false });
  };

  // The indicator shows from five items on. Four need 4 × 44 + 3 × 4 + 14 = 202 and fit in the 216
  // allowed; five need 250 and have to scroll.
  return (
    <View style={{ flex }}>
      <Text
        align="center"
        size="micro"
        weight="extrabold"
        tracking={0.9}
        color={colors.muted}
        style={styles.heading}
      >
        {label.toUpperCase()}
      </Text>
      <ScrollView
        ref={list}
        onContentSizeChange={showSelected}
        showsVerticalScrollIndicator={items.length > 4}
        bounces={false}
        overScrollMode="never"
        style={styles.list}
        contentContainerStyle={styles.cells}
      >
        {items.map((item) => {
          // If no item has the value's key, no cell is marked and none takes the keyboard, even in
          // the first column.
          const selected = item.key === value;
          return (
            <Pressable
              key={item.key}
              ref={first && selected ? opensDialog : undefined}
              onPress={() => onChange(item.key)}
              accessibilityRole="button"
              accessibilityLabel={spoken([item.label, label])}
              {...chosenState(selected)}
              style={({ pressed }) => [styles.cell, selected ? styles.selected : pressed && styles.pressed]}
            >
              <Text
                size="title"
                weight={selected ? 'extrabold' : 'medium'}
                color={selected ? colors.onBrand : colors.ink}
              >
                {item.label}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  heading: { marginBottom: 8 },
  // Room for the ring of the keyboard.
  list: { flexGrow: 0, flexShrink: 1, maxHeight: MOST_HEIGHT, marginHorizontal: -4 },
  cells: { gap: GAP, paddingHorizontal: 4, paddingBottom: 14 },
  cell: { alignItems: 'center', justifyContent: 'center', height: CELL, borderRadius: radius.md },
  selected: { backgroundColor: palette.navy },
  pressed: { backgroundColor: palette.tintNeutral },
}));
