import { View } from 'react-native';

import { toIsoDate } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import type { MonthOfYear } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text, toneColors } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

/** Why the marks of a session can't be changed: its month is over, or it is still to come. */
export type Lock = 'closed' | 'upcoming';

/** In the night its evening is still marked, and what has begun after midnight. */
export function lockOf(
  date: IsoDate,
  { month, year }: MonthOfYear,
  evening: IsoDate,
  today: IsoDate,
): Lock | undefined {
  if (toIsoDate(year, month - 1, 1).slice(0, 7) < evening.slice(0, 7)) return 'closed';
  return date > today ? 'upcoming' : undefined;
}

export function LockNotice({ lock }: { lock: Lock }) {
  const { t } = useTranslation();
  const { color, background } = toneColors('warning');
  return (
    <View style={[styles.notice, { backgroundColor: background }]}>
      <Icon name={lock === 'closed' ? 'lock' : 'schedule'} size={18} color={color} />
      <Text size="small" weight="semibold" color={color} style={styles.text}>
        {t(
          lock === 'closed' ? 'sports.teamDetail.pastMonthNotice' : 'sports.teamDetail.upcomingSessionNotice',
        )}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: radius.lg },
  text: { flex: 1, lineHeight: 18 },
}));
