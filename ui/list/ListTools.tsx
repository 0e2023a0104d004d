import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { radius } from '@/theme';
import { SearchBar } from '@/ui/dashboard/SearchBar';
import { PrimaryAction } from '@/ui/module/PrimaryAction';

interface Props {
  search: { placeholder: string; value: string; onChange: (text: string) => void };
  /** Adds a record, for those who may. */
  action?: false | Pick<ComponentProps<typeof PrimaryAction>, 'label' | 'accessibilityLabel' | 'onPress'>;
  /** What narrows the list: a `FilterLine`, `FilterChips` or a `FilterCard`. */
  children?: ReactNode;
}

/** What finds the records of a list, and adds to them. */
export const ListTools = ({ search: { placeholder, value, onChange }, action, children }: Props) => (
  <View style={styles.tools}>
    <View style={styles.line}>
      <View style={styles.search}>
        <SearchBar placeholder={placeholder} value={value} onChangeText={onChange} />
      </View>
      {action && <PrimaryAction {...action} icon="add" style={styles.action} />}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  tools: { gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // Whatever room there is goes to the search. On a narrow phone the button gets a line, and fills it.
  search: { flexGrow: 1000, flexBasis: 150 },
  // With the corners of the field that it stands beside.
  action: { flexGrow: 1, borderRadius: radius.lg },
});
