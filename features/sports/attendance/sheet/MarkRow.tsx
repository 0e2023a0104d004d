/*
 * Draws one player's attendance marks, a cell for each day, and reports a tapped mark to the
 * caller. The row looks up each mark by the day's iso date and hands it to a Mark, which chooses
 * letter, colours and whether it can be pressed. Both are memoised, so unchanged props must keep
 * their identity for a redraw to be skipped.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import type { AttendanceMark, AttendanceSheetDay, AttendanceSheetRow } from '../records/sheet';
import { DAY_WIDTH } from './gridSizes';

export type OnMark = (mark: AttendanceMark) => void;

interface Props {
  player: AttendanceSheetRow;
  days: readonly AttendanceSheetDay[];
  /**
   * The iso date of the day to outline, if there is one.
   */
  focused: string | undefined;
  /**
   * Must be the same function from render to render, or every row draws again.
   */
  onMark: OnMark;
}

/** A tap changes one row; the others keep what they have drawn. */
export const MarkRow = memo(function MarkRow({ player, days, focused, onMark }: Props) {
  return (
    <View style={styles.row}>
      {days.map(({ iso, label }) => (
        <View key={iso} style={[styles.cell, iso === focused && styles.focused]}>
          <Mark mark={player.marks[iso]} of={`${player.name} ${label}`} onMark={onMark} />
        </View>
      ))}
    </View>
  );
});

interface MarkProps {
  mark: AttendanceMark | undefined;
  /** The player and the day. */
  of: string;
  onMark: OnMark;
}

const Mark = memo(function Mark({ mark, of, onMark }: MarkProps) {
  const { t } = useTranslation();
  const { status, recordId } = mark ?? { status: '', recordId: '' };
  // Any status but P and A shows the dash and is read out as not marked.
  const known = status === 'P' || status === 'A' ? looks[status] : undefined;
  const face = (
    <View style={[styles.face, recordId !== '' && styles.open, known && styles[status as 'P' | 'A']]}>
      <Text align="center" size={13} weight="extrabold" color={known ? colors[known.ink] : colors.faint}>
        {known ? t(known.letter) : '—'}
      </Text>
    </View>
  );
  // Without a record there is nothing to change, so the face stays plain and can't be pressed,
  // even if it has a status.
  if (!mark || !recordId) return face;
  return (
    <Pressable
      onPress={() => onMark(mark)}
      accessibilityRole="button"
      accessibilityLabel={`${of}, ${t(known ? known.word : 'attendanceTabs.notMarked')}`}
      style={styles.touch}
    >
      {face}
    </Pressable>
  );
});

const looks = {
  P: { letter: 'attendanceTabs.presentMark', word: 'attendanceTabs.present', ink: 'greenDeep' },
  A: { letter: 'attendanceTabs.absentMark', word: 'attendanceTabs.absent', ink: 'red' },
} as const;

/**
 * A focused cell swaps 1 of its side padding for a border, 2 + 1 = 3 as in the others, so its face
 * keeps its width. P and A come after open in the style list, and their borderWidth of 0 removes
 * the outline.
 */
const styles = themedStyleSheet((palette) => ({
  row: { flex: 1, flexDirection: 'row' },
  cell: { width: DAY_WIDTH, paddingHorizontal: 3, justifyContent: 'center' },
  focused: {
    paddingHorizontal: 2,
    borderStartWidth: 1,
    borderEndWidth: 1,
    borderColor: palette.gold,
  },
  touch: { flex: 1, justifyContent: 'center' },
  face: { height: 38, justifyContent: 'center', borderRadius: radius.md },
  open: { borderWidth: 1, borderColor: palette.borderSoft },
  P: { borderWidth: 0, backgroundColor: palette.tintGreen },
  A: { borderWidth: 0, backgroundColor: palette.tintRed },
}));
