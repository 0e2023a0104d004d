import { View } from 'react-native';

import { formatSpan, formatTime } from '@/core/dates/timeValues';
import { spoken } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { isBookable, stateLook } from '../look/states';
import { Unit } from '../look/Unit';
import type { SlotState } from '../records/availability';
import { DAY_PARTS, dayPartOf } from './picking';
import type { DayPart } from './picking';

export interface Hour {
  from: string;
  to: string;
  state: SlotState;
  /** How it stands, in words. */
  note: string;
}

interface Props<Row extends Hour> {
  hours: readonly Row[];
  busy: boolean;
  onPick: (hour: Row) => void;
}

const ICONS = { morning: 'wb_twilight', afternoon: 'light_mode', evening: 'dark_mode' } as const;

/** The hours of a day, by its parts. */
export function Hours<Row extends Hour>({ hours, busy, onPick }: Props<Row>) {
  return DAY_PARTS.map((part) => {
    const own = hours.filter(({ from }) => dayPartOf(from) === part);
    if (own.length === 0) return null;
    return (
      <View key={part} style={styles.part}>
        <DayPartHeading
          part={part}
          free={own.filter(({ state }) => isBookable(state)).length}
          total={own.length}
        />
        <View style={styles.chips}>
          {own.map((hour) => (
            <TimeChip key={hour.from + hour.to} {...hour} busy={busy} onPress={() => onPick(hour)} />
          ))}
        </View>
      </View>
    );
  });
}

function DayPartHeading({ part, free, total }: { part: DayPart; free: number; total: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.heading}>
      <Icon name={ICONS[part]} size={14} color={colors.muted} />
      <Text size="micro" weight="bold" tracking={0.8} color={colors.muted}>
        {t(`facilities.dayPart.${part}`).toUpperCase()}
      </Text>
      <View style={styles.rule} />
      <Text size="caption" weight="bold" color={free > 0 ? colors.greenDeep : colors.muted}>
        {t('facilities.freeOf', { free, total })}
      </Text>
    </View>
  );
}

function TimeChip({ from, to, state, note, busy, onPress }: Hour & { busy: boolean; onPress: () => void }) {
  const { accent, glyph, struck } = stateLook(state);
  return (
    <Unit
      state={state}
      label={spoken([formatSpan(from, to), note])}
      busy={busy}
      onPress={onPress}
      style={styles.chip}
    >
      <View style={styles.time}>
        {glyph && <Icon name={glyph} size={12} color={accent} />}
        <Text weight="extrabold" color={accent} style={struck && styles.struck}>
          {formatTime(from)}
        </Text>
      </View>
      <Text size="micro" align="center" color={colors.muted}>
        {note}
      </Text>
    </Unit>
  );
}

const styles = themedStyleSheet((palette) => ({
  part: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rule: { flex: 1, height: 1, backgroundColor: palette.borderSoft },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { flexBasis: '23%', minWidth: 66, paddingVertical: 8, paddingHorizontal: 4 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  struck: { textDecorationLine: 'line-through' },
}));
