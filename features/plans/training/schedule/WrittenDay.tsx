import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { longDate } from '@/i18n/writtenDate';
import { Card, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { ScheduleDay } from '../records/schedule';
import { DayHead } from './DayHead';

/** A day of a plan that was written by hand, with its exercises. */
export function WrittenDay({ day: { day, sessions } }: { day: ScheduleDay }) {
  return (
    <Card padding={13} style={styles.day}>
      <DayHead date={longDate(day)} />
      {sessions.map(({ exercise, loadIntensity, repetitions, restPeriod }, index) => (
        <View key={index} style={styles.exercise}>
          <Text size="small" weight="bold" style={styles.name}>
            {exercise}
          </Text>
          <Text size="small" color={colors.muted} align="end" style={styles.load}>
            {inOneLine([loadIntensity, repetitions, restPeriod])}
          </Text>
        </View>
      ))}
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  day: { gap: 9 },
  exercise: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 9,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  name: { flex: 1 },
  load: { maxWidth: '50%' },
}));
