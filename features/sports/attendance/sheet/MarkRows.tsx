import { useDeferredValue } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import type { AttendanceSheetDay, AttendanceSheetRow } from '../records/sheet';
import { DAY_WIDTH, NAME_WIDTH, ROW_HEIGHT } from './gridSizes';
import { MarkRow } from './MarkRow';
import type { OnMark } from './MarkRow';
import type { Sideways } from './useSideways';

/** As many as a phone shows at first; the others follow a moment later. */
const FIRST_ROWS = 14;

interface Props {
  days: readonly AttendanceSheetDay[];
  players: readonly AttendanceSheetRow[];
  focused: string | undefined;
  sideways: Sideways;
  onMark: OnMark;
}

/** Names at the side, and the marks that scroll beside them. */
export function MarkRows({ days, players, focused, sideways, onMark }: Props) {
  const { scroller, onScroll, from, to } = sideways;
  const drawn = useDeferredValue(players.length, FIRST_ROWS);
  const shownDays = days.slice(from, to);
  return (
    <View style={styles.sheet}>
      <View style={styles.names}>
        {players.map(({ id, name }, index) => (
          <View key={id} style={[styles.name, index % 2 === 1 && styles.second]}>
            <Text size={13} weight="bold" numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
      </View>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ width: days.length * DAY_WIDTH }}
      >
        <View style={styles.rows}>
          {players.slice(0, drawn).map((player, index) => (
            <View
              key={player.id}
              style={[styles.row, { paddingStart: from * DAY_WIDTH }, index % 2 === 1 && styles.second]}
            >
              <MarkRow player={player} days={shownDays} focused={focused} onMark={onMark} />
            </View>
          ))}
        </View>
      </Animated.ScrollView>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  sheet: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: palette.border,
    backgroundColor: palette.surface,
  },
  names: { width: NAME_WIDTH, borderEndWidth: 1, borderColor: palette.border },
  name: { height: ROW_HEIGHT, justifyContent: 'center', paddingStart: 18, paddingEnd: 8 },
  rows: { flex: 1 },
  row: { height: ROW_HEIGHT },
  second: { backgroundColor: palette.canvasAlt },
}));
