import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { radius } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { SearchBar } from '@/ui/dashboard/SearchBar';
import { PrimaryAction } from '@/ui/module/PrimaryAction';

interface ListAction {
  icon?: IconName;
  label: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  onPress: () => void;
}

interface Props {
  search?: {
    placeholder: string;
    accessibilityLabel?: string;
    value: string;
    onChange: (text: string) => void;
  };
  /** What is done most often here, for those who may: adding a record. */
  action?: false | ListAction;
  /** What narrows the list: a `FilterLine`, `FilterChips` or a `FilterCard`. */
  children?: ReactNode;
}

/** What finds the records of a list, and adds to them. */
export function ListTools({ search, action, children }: Props) {
  const button = action && (
    <PrimaryAction icon="add" {...action} style={search ? styles.besideSearch : undefined} />
  );
  if (!search) {
    return (
      <View style={[styles.line, styles.even]}>
        <View style={[styles.filters, action && styles.beside]}>{children}</View>
        {button}
      </View>
    );
  }
  return (
    <View style={styles.tools}>
      <View style={[styles.line, styles.wrapping]}>
        <View style={styles.search}>
          <SearchBar
            placeholder={search.placeholder}
            accessibilityLabel={search.accessibilityLabel}
            value={search.value}
            onChangeText={search.onChange}
          />
        </View>
        {button}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tools: { gap: 8 },
  line: { flexDirection: 'row', gap: 8 },
  even: { alignItems: 'center' },
  wrapping: { flexWrap: 'wrap' },
  filters: { flexGrow: 1000, flexShrink: 1, flexBasis: 0 },
  // A line of filters crosses the margin of the screen, but not its neighbour.
  beside: { marginEnd: 18 },
  // Whatever room there is goes to the search. On a narrow phone the button gets a line, and fills it.
  search: { flexGrow: 1000, flexBasis: 150 },
  // With the corners of the field that it stands beside.
  besideSearch: { flexGrow: 1, borderRadius: radius.lg },
});
