import { View } from 'react-native';

import type { MonthOfYear } from '@/core/dates/months';
import { useToday } from '@/core/dates/useToday';
import { monthWeeks } from '@/core/dates/weeks';
import { spoken } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { heardAs, Legend, scale, Text, WeekGrid } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { ActivityKind, SportActivityCalendar } from './activity';

interface Props extends MonthOfYear, Pick<SportActivityCalendar, 'days' | 'totals'> {
  kinds: readonly ActivityKind[];
}

/** A dot in each day for each kind of activity, and under them what the dots mean. */
export function ActivityMonth({ month, year, days, totals, kinds }: Props) {
  const { t } = useTranslation();
  const today = useToday();
  return (
    <View>
      <WeekGrid weeks={monthWeeks(month, year)}>
        {({ date, day }) => (
          <ActivityDay
            date={date}
            day={day}
            isToday={date === today}
            counts={days[date] ?? {}}
            kinds={kinds}
          />
        )}
      </WeekGrid>
      <Legend
        style={{ marginTop: 10 }}
        entries={kinds.map((kind) => ({
          label: `${t(`sports.overview.kind.${kind}`)} (${totals[kind] ?? 0})`,
          color: kindColor(kind),
        }))}
      />
    </View>
  );
}

interface DayProps {
  date: string;
  day: number;
  isToday: boolean;
  counts: SportActivityCalendar['totals'];
  kinds: readonly ActivityKind[];
}

function ActivityDay({ date, day, isToday, counts, kinds }: DayProps) {
  const { t } = useTranslation();
  const active = kinds.filter((kind) => (counts[kind] ?? 0) > 0);
  const summary = spoken(active.map((kind) => `${counts[kind]} ${t(`sports.overview.kind.${kind}`)}`));
  const busy = active.length > 0;
  return (
    <View
      {...heardAs(
        busy
          ? t('sports.overview.a11y.dayWithActivity', { date: longDate(date), summary })
          : t('sports.overview.a11y.dayEmpty', { date: longDate(date) }),
      )}
      style={styles.cell}
    >
      <View style={[styles.face, busy && styles.busy, isToday && styles.today]}>
        <Text
          size="small"
          weight={isToday ? 'extrabold' : busy ? 'bold' : 'medium'}
          color={isToday ? colors.brandInk : busy ? colors.ink : colors.muted}
        >
          {day}
        </Text>
        <View style={styles.dots}>
          {active.map((kind) => (
            <Dot key={kind} kind={kind} />
          ))}
        </View>
      </View>
    </View>
  );
}

const Dot = ({ kind }: { kind: ActivityKind }) => (
  <View style={[styles.dot, { backgroundColor: kindColor(kind) }]} />
);

function kindColor(kind: ActivityKind): string {
  switch (kind) {
    case 'championship':
      return colors.gold;
    case 'camp':
    case 'ATTENDED':
      return colors.green;
    case 'training_plan':
      return colors.orange;
    case 'ABSENT':
      return colors.red;
    case 'UPCOMING':
      return colors.blue;
    default:
      return colors.brandInk;
  }
}

const styles = themedStyleSheet((palette) => ({
  cell: { flex: 1, height: scale(36) },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    margin: 1.5,
    borderRadius: radius.sm,
  },
  busy: { backgroundColor: palette.tintNavy },
  today: { backgroundColor: palette.tintGold },
  dots: { flexDirection: 'row', gap: 2, height: 5 },
  dot: { width: 5, height: 5, borderRadius: 3 },
}));
