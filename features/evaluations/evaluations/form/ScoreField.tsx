import { Pressable, View } from 'react-native';

import type { EvaluationCriterion } from '@/data/evaluations/criteria';
import { formatScore, SCORE_SCALE, scoreTone } from '@/features/evaluations/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import {
  chosenState,
  FieldLabel,
  heardAs,
  IconButton,
  Pill,
  Text,
  toneColors,
  useIsNarrow,
} from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  criterion: EvaluationCriterion;
  value: number | null;
  /** Null takes the score away. */
  onChange: (value: number | null) => void;
}

/** One tap for each score. */
export function ScoreField({ criterion, value, onChange }: Props) {
  const { t } = useTranslation();
  const { label, weightPercent, min, max } = criterion;
  const steps = Array.from({ length: Math.max(1, Math.round(max - min)) + 1 }, (_, index) => min + index);
  // More in one line would be too narrow for a thumb.
  const lines = Math.ceil(steps.length / (useIsNarrow() ? 5 : 6));
  const width = `${100 / Math.ceil(steps.length / lines)}%` as const;
  const share = value === null ? null : ((value - min) / (max - min || 1)) * SCORE_SCALE;
  const { color, background } = toneColors(scoreTone(share));
  return (
    <View style={styles.field}>
      <View style={styles.head}>
        <FieldLabel flush required={false}>
          {label}
        </FieldLabel>
        <Pill
          label={t('coachEvaluations.form.weight', { percent: weightPercent })}
          color={colors.accentInk}
          background={colors.tintGold}
          style={{ alignSelf: 'center' }}
        />
        <View style={styles.space} />
        {value !== null && (
          <IconButton
            icon="close"
            label={`${label} — ${t('common.clear')}`}
            onPress={() => onChange(null)}
            color={colors.mutedAlt}
            size={28}
          />
        )}
      </View>
      <View style={styles.scale}>
        <View
          {...heardAs(`${label}: ${formatScore(value)} / ${max}`)}
          style={[styles.readout, { backgroundColor: background }]}
        >
          <Text size="heading" weight="extrabold" color={color} numberOfLines={1} adjustsFontSizeToFit>
            {formatScore(value)}
          </Text>
        </View>
        <View style={styles.steps}>
          {steps.map((step) => {
            const chosen = step === value;
            return (
              <Pressable
                key={step}
                onPress={() => onChange(step)}
                accessibilityRole="button"
                accessibilityLabel={`${label}: ${step}`}
                {...chosenState(chosen)}
                style={({ pressed }) => [{ width }, styles.step, pressed && styles.pressed]}
              >
                <View style={[styles.face, chosen && { borderColor: color, backgroundColor: background }]}>
                  <Text
                    align="center"
                    weight={chosen ? 'extrabold' : 'semibold'}
                    color={chosen ? color : colors.inkSoft}
                  >
                    {step}
                  </Text>
                  <View
                    style={[
                      styles.bar,
                      value !== null && step <= value && step > min && { backgroundColor: colors.gold },
                    ]}
                  />
                </View>
              </Pressable>
            );
          })}
        </View>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  field: { marginTop: 16, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  space: { flex: 1 },
  scale: { flexDirection: 'row', gap: 8 },
  readout: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    marginVertical: 1.5,
    paddingHorizontal: 4,
    borderRadius: radius.md,
  },
  steps: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginEnd: -1.5 },
  // The room between them belongs to the buttons.
  step: { minHeight: 48, padding: 1.5, borderRadius: radius.sm, outlineOffset: -2 },
  face: {
    flex: 1,
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.sm,
    backgroundColor: palette.surface,
  },
  bar: { height: 4, marginHorizontal: 4, borderRadius: 2, backgroundColor: palette.border },
  pressed: { opacity: 0.7 },
}));
