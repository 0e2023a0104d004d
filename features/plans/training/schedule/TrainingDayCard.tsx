import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { SessionExercise, TrainingDay } from '../records/schedule';
import { formatMinutes } from '../words';
import { DayHead } from './DayHead';

export function TrainingDayCard({ day }: { day: TrainingDay }) {
  const { t } = useTranslation();
  const about = inOneLine([day.phase, ...day.focus]);
  return (
    <View style={styles.day}>
      <DayHead
        date={longDate(day.date)}
        length={day.duration > 0 ? formatMinutes(day.duration, t) : undefined}
      />
      {about !== '' && (
        <Text size="small" color={colors.muted}>
          {about}
        </Text>
      )}
      {day.sessions.map(({ name, exercises }, index) => (
        <View key={index} style={styles.session}>
          <Text size="small" weight="extrabold" color={colors.brandInk}>
            {name}
          </Text>
          {exercises.map((exercise, place) => (
            <View key={place} style={styles.exercise}>
              <Text size="small" style={styles.name}>
                {exercise.name}
              </Text>
              <Text size="small" weight="bold" color={colors.muted}>
                {amountOf(exercise, t)}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const amountOf = ({ sets, reps, duration }: SessionExercise, t: Translate): string =>
  sets > 0 && reps ? t('trainingPlanner.plan.setsReps', { sets, reps }) : formatMinutes(duration, t);

const styles = themedStyleSheet((palette) => ({
  day: { gap: 7, padding: 12, borderRadius: radius.lg, backgroundColor: palette.canvasAlt },
  session: { gap: 5, marginTop: 2 },
  exercise: { flexDirection: 'row', gap: 10 },
  name: { flex: 1 },
}));
