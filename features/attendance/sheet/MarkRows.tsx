import { memo } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { AttendanceSheetDay } from '@/data/attendance/records/sheet';
import { PlayerName } from '@/features/athletes/shared/people/PlayerName';
import { themedStyleSheet } from '@/theme';

import { DAY_WIDTH, NAME_WIDTH, ROW_HEIGHT } from './gridSizes';
import { MarkRow } from './MarkRow';
import type { OnMark, SheetPlayer } from './MarkRow';
import type { Sideways } from './useSideways';

/** As many as a phone shows at first. */
const FIRST_ROWS = 6;

interface Props {
  days: readonly AttendanceSheetDay[];
  players: readonly SheetPlayer[];
  focused: string | undefined;
  sideways: Sideways;
  onMark: OnMark;
}

/** Names at the side, and the marks that scroll beside them. */
export function MarkRows({ days, players, focused, sideways, onMark }: Props) {
  const { scroller, onScroll, from, to, whole } = sideways;
  const shownDays = days.slice(from, to);
  const rows = whole ? players : players.slice(0, FIRST_ROWS);
  const focusedAt = days.findIndex(({ iso }) => iso === focused);
  return (
    <View style={[styles.sheet, { height: players.length * ROW_HEIGHT }]}>
      <View style={styles.names}>
        {rows.map((player, index) => (
          <Name key={player.id} player={player} second={index % 2 === 1} />
        ))}
      </View>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        <View style={{ width: days.length * DAY_WIDTH }}>
          {rows.map((player, index) => (
            <MarkRow
              key={player.id}
              player={player}
              days={shownDays}
              before={from * DAY_WIDTH}
              second={index % 2 === 1}
              onMark={onMark}
            />
          ))}
          {focusedAt >= 0 && <View style={[styles.focused, { start: focusedAt * DAY_WIDTH }]} />}
        </View>
      </Animated.ScrollView>
    </View>
  );
}

const Name = memo(function Name({ player, second }: { player: SheetPlayer; second: boolean }) {
  return (
    <View style={[styles.name, second && styles.second]}>
      <PlayerName player={player} size="small" weight="bold" />
    </View>
  );
});

const styles = themedStyleSheet((palette) => ({
  sheet: { flexDirection: 'row', backgroundColor: palette.surface },
  names: { width: NAME_WIDTH, borderEndWidth: 1, borderColor: palette.border },
  name: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingStart: 18, paddingEnd: 8 },
  second: { backgroundColor: palette.canvasAlt },
  focused: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: DAY_WIDTH,
    borderStartWidth: 1,
    borderEndWidth: 1,
    borderColor: palette.gold,
    pointerEvents: 'none',
  },
}));
