import { memo } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { spoken } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Card, heardAs, hint, RankBadge, Rows, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { cellOf } from './columns';
import type { ColumnGroup } from './columns';
import type { LeaderboardRow } from './records';
import { GroupHead, HeadText } from './TableHead';

interface Props {
  rows: readonly LeaderboardRow[];
  /** What the rows are. */
  subject: string;
  groups: readonly ColumnGroup[];
  onOpen?: (row: LeaderboardRow) => void;
}

/** Names stay at the side while their figures scroll. */
export function LeaderboardTable({ rows, subject, groups, onOpen }: Props) {
  const { t } = useTranslation();
  const headHeight = groups.some(({ label }) => label) ? 58 : 38;
  const keyOf = ({ id, noId }: LeaderboardRow, place: number) => (noId ? `#${place}` : id);
  return (
    <Card padding={0} style={styles.table}>
      <View style={styles.names}>
        <View style={[styles.head, styles.subject, { height: headHeight }]}>
          <View style={styles.rank}>
            <HeadText>{t('rewards.rank')}</HeadText>
          </View>
          <HeadText>{subject}</HeadText>
        </View>
        <Rows rows={rows} keyOf={keyOf}>
          {(row) => <Name row={row} groups={groups} onOpen={onOpen} />}
        </Rows>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View>
          <View style={[styles.head, { height: headHeight }]}>
            {groups.map((group) => (
              <GroupHead key={group.key} group={group} />
            ))}
          </View>
          <Rows rows={rows} keyOf={keyOf}>
            {(row) => <Figures row={row} groups={groups} onOpen={onOpen} />}
          </Rows>
        </View>
      </ScrollView>
    </Card>
  );
}

interface RowProps extends Pick<Props, 'groups' | 'onOpen'> {
  row: LeaderboardRow;
}

/** Who only hears the table gets the figures with the name. */
const Name = memo(function Name({ row, groups, onOpen }: RowProps) {
  const { t } = useTranslation();
  const { rank, name, imageUrl, noId } = row;
  const opens = onOpen && !noId;
  const figures = groups.flatMap(({ label, columns }) =>
    columns.map((column) => [label, column.label, column.text(row)].filter(Boolean).join(' ')),
  );
  return (
    <Pressable
      {...heardAs(spoken([`#${rank} ${name}`, ...figures]))}
      {...(opens && { accessibilityRole: 'button' })}
      disabled={!opens}
      onPress={() => onOpen?.(row)}
      {...hint(opens ? t('rewards.openDetails', { name }) : undefined)}
      style={({ pressed }) => [styles.row, styles.name, pressed && styles.pressed]}
    >
      <View style={styles.rank}>
        <RankBadge strong index={rank - 1} />
      </View>
      <Avatar name={name} uri={imageUrl} size={28} />
      <Text size="small" weight="bold" numberOfLines={2} style={styles.words}>
        {name}
      </Text>
    </Pressable>
  );
});

const Figures = memo(function Figures({ row, groups, onOpen }: RowProps) {
  return (
    <Pressable
      aria-hidden
      tabIndex={-1}
      disabled={!onOpen || row.noId}
      onPress={() => onOpen?.(row)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {groups.map(({ key, columns }) => (
        <View key={key} style={styles.group}>
          {columns.map((column) => (
            <View key={column.key} style={[styles.cell, cellOf(column)]}>
              <Text
                size="small"
                weight={column.words ? 'medium' : 'bold'}
                color={column.key === 'points' ? colors.brandInk : colors.inkSoft}
                numberOfLines={2}
              >
                {column.text(row)}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </Pressable>
  );
});

const styles = themedStyleSheet((palette) => ({
  table: { flexDirection: 'row', overflow: 'hidden' },
  names: { width: 186, borderEndWidth: 1, borderColor: palette.border },
  head: { flexDirection: 'row', alignItems: 'stretch', backgroundColor: palette.canvasAlt },
  subject: { alignItems: 'center', gap: 8, paddingHorizontal: 10 },
  rank: { minWidth: 36, alignItems: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'stretch',
    height: 56,
    borderTopWidth: 1,
    borderColor: palette.borderSoft,
  },
  name: { alignItems: 'center', gap: 8, paddingHorizontal: 10 },
  words: { flex: 1 },
  pressed: { backgroundColor: palette.canvasAlt },
  group: { flexDirection: 'row', borderEndWidth: 1, borderColor: palette.border },
  cell: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
}));
