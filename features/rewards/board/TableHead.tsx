import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { cellOf } from './columns';
import type { ColumnGroup } from './columns';

/** The heads of a table's columns, under those of their groups. */
export const GroupHead = ({ group: { label, columns } }: { group: ColumnGroup }) => (
  <View style={styles.group}>
    {label && (
      <View style={styles.groupName}>
        <HeadText>{label}</HeadText>
      </View>
    )}
    <View style={styles.cells}>
      {columns.map((column) => (
        <View key={column.key} style={[styles.cell, cellOf(column)]}>
          {column.dot && <View style={[styles.dot, { backgroundColor: column.dot }]} />}
          <HeadText>{column.label}</HeadText>
        </View>
      ))}
    </View>
  </View>
);

export const HeadText = ({ children }: { children: string }) => (
  <Text size="micro" weight="extrabold" color={colors.inkSoft} numberOfLines={2}>
    {children.toUpperCase()}
  </Text>
);

const styles = themedStyleSheet((palette) => ({
  group: { borderEndWidth: 1, borderColor: palette.border },
  groupName: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 24,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  cells: { flex: 1, flexDirection: 'row' },
  cell: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
}));
