import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FieldPair, FormSection, FormTextInput, IconButton, PrimaryAction, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { NEW_EXERCISE } from './manualFields';
import type { ExerciseFields } from './manualFields';

interface Props {
  exercises: readonly ExerciseFields[];
  onChange: (exercises: readonly ExerciseFields[]) => void;
}

/** What is trained in the main part, one after the other. */
export function ExerciseRows({ exercises, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormSection icon="fitness_center" title={t('trainingPlanner.form.exercisesSection')} />
      <View style={styles.rows}>
        {exercises.map((exercise, index) => (
          <View key={index} style={styles.row}>
            <View style={styles.head}>
              <Text size="caption" weight="extrabold" color={colors.brandInk} style={styles.title}>
                {t('trainingPlanner.form.exerciseN', { number: index + 1 }).toUpperCase()}
              </Text>
              {exercises.length > 1 && (
                <IconButton
                  icon="close"
                  size={32}
                  label={t('trainingPlanner.form.removeExercise')}
                  color={colors.red}
                  onPress={() => onChange(exercises.filter((_other, place) => place !== index))}
                />
              )}
            </View>
            <Exercise
              exercise={exercise}
              onChange={(changes) =>
                onChange(
                  exercises.map((other, place) => (place === index ? { ...other, ...changes } : other)),
                )
              }
            />
          </View>
        ))}
        <PrimaryAction
          tone="ghost"
          icon="add"
          label={t('trainingPlanner.form.addExercise')}
          onPress={() => onChange([...exercises, NEW_EXERCISE])}
        />
      </View>
    </>
  );
}

interface ExerciseProps {
  exercise: ExerciseFields;
  onChange: (changes: Partial<ExerciseFields>) => void;
}

function Exercise({ exercise, onChange }: ExerciseProps) {
  const { t } = useTranslation();
  return (
    <>
      <FormTextInput
        label={t('trainingPlanner.form.exerciseName')}
        placeholder={t('trainingPlanner.form.exerciseNamePlaceholder')}
        value={exercise.exercise}
        onChangeText={(text) => onChange({ exercise: text })}
      />
      <FieldPair>
        <FormTextInput
          label={t('trainingPlanner.form.loadIntensity')}
          placeholder={t('trainingPlanner.form.loadIntensityPlaceholder')}
          value={exercise.load_intensity}
          onChangeText={(text) => onChange({ load_intensity: text })}
        />
        <FormTextInput
          label={t('trainingPlanner.form.repetitions')}
          placeholder="3x10"
          value={exercise.repetitions}
          onChangeText={(text) => onChange({ repetitions: text })}
        />
      </FieldPair>
      <FormTextInput
        label={t('trainingPlanner.form.restPeriod')}
        placeholder="60s"
        value={exercise.rest_period}
        onChangeText={(text) => onChange({ rest_period: text })}
      />
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  rows: { gap: 12, marginTop: 14 },
  row: {
    padding: 13,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.xl,
    backgroundColor: palette.canvasAlt,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  title: { flex: 1 },
}));
