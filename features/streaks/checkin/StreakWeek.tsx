import { View } from 'react-native';

import type { LoyaltyStreak } from '@/data/loyalty/streak';
import { useTranslation } from '@/i18n/useTranslation';
import { heardAs, Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Flame } from '../look/Flame';
import { StreakCard } from '../look/StreakCard';

type Day = LoyaltyStreak['week'][number];

const COMING: Day[] = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'].map((weekday) => ({
  date: weekday,
  weekday,
  checkedIn: false,
  isFuture: true,
}));

type Look = 'kept' | 'grace' | 'missed' | 'future';

export function lookOf({ checkedIn, isFuture }: Day, state: LoyaltyStreak['state']): Look {
  if (checkedIn) return 'kept';
  if (isFuture) return 'future';
  return state === 'active' ? 'grace' : 'missed';
}

/** This week's check-ins. */
export function StreakWeek({ streak: { week, state } }: { streak: LoyaltyStreak }) {
  const { t } = useTranslation();
  return (
    <StreakCard style={styles.card}>
      <Text accessibilityRole="header" size="caption" weight="bold" tracking={0.9} color={colors.muted}>
        {t('streaks.dashboard.thisWeek').toUpperCase()}
      </Text>
      <View style={styles.days}>
        {(week.length ? week : COMING).map((day) => (
          <WeekDay key={day.date || day.weekday} weekday={day.weekday} look={lookOf(day, state)} />
        ))}
      </View>
    </StreakCard>
  );
}

function WeekDay({ weekday, look }: { weekday: string; look: Look }) {
  const { t } = useTranslation();
  const inks = { kept: colors.ink, grace: colors.accentInk, missed: colors.muted, future: colors.muted };
  // One that is sent written out is shown so.
  const written = t.code('dates.days', weekday, { defaultValue: weekday });
  const name = t.code('dates.weekdaysShort', weekday, { defaultValue: written });
  return (
    <View {...heardAs(`${name}: ${t(`streaks.week.${look}`)}`)} style={styles.day}>
      <Text size="micro" weight="bold" color={inks[look]} numberOfLines={1} adjustsFontSizeToFit>
        {name.toUpperCase()}
      </Text>
      <View style={[styles.mark, styles[look]]}>
        {look === 'kept' && <Flame width={21} />}
        {look === 'grace' && <Icon name="warning" size={19} color={colors.accentInk} />}
        {look === 'missed' && <Icon name="close" size={19} color={colors.red} />}
        {look === 'future' && <Icon name="remove" size={19} color={colors.faint} />}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 12 },
  days: { flexDirection: 'row', justifyContent: 'space-between' },
  day: { flexShrink: 1, alignItems: 'center', gap: 6 },
  mark: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 17 },
  kept: {},
  grace: { borderWidth: 1, borderColor: palette.gold, backgroundColor: palette.tintGold },
  missed: { backgroundColor: palette.tintRed },
  future: { backgroundColor: palette.canvasAlt },
}));
